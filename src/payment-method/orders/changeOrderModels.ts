import { BillingType } from '../billingType';

/** "Adimplente": the bills are up to date; "inadimplente": one is overdue. */
export const CustomerPaymentMethodStatus = {
  PRE_PAID_COMPLIANT_CUSTOMER: 'PRE_PAGO_ADIMPLENTE',
  PRE_PAID_DELINQUENT_CUSTOMER: 'PRE_PAGO_INADIMPLENTE',
  POST_PAID_COMPLIANT_CUSTOMER: 'POS_PAGO_ADIMPLENTE',
  POST_PAID_DELINQUENT_CUSTOMER: 'POS_PAGO_INADIMPLENTE',
  UNKNOWN: 'Desconhecido',
} as const;
export type CustomerPaymentMethodStatus =
  (typeof CustomerPaymentMethodStatus)[keyof typeof CustomerPaymentMethodStatus];

const statuses = CustomerPaymentMethodStatus;

/** How the customer stands when the payment mean is to change. */
export class CustomerPaymentMethodStatusModel {
  readonly type: CustomerPaymentMethodStatus;
  /** Null: not known. */
  readonly isMonthlyBillPaid?: boolean | null;
  /** The day of the first charge with the new mean, as text. */
  readonly newDom?: string;

  constructor(type?: string | null, isMonthlyBillPaid?: boolean | null, newDom?: string) {
    this.type = CustomerPaymentMethodStatusModel.mapToCustomerPaymentMethodStatus(type);
    this.isMonthlyBillPaid = isMonthlyBillPaid;
    this.newDom = newDom;
  }

  static getInstance(type?: string | null, isMonthlyBillPaid?: boolean | null, newDom?: string) {
    return new CustomerPaymentMethodStatusModel(type, isMonthlyBillPaid, newDom);
  }

  static mapToCustomerPaymentMethodStatus(value?: string | null): CustomerPaymentMethodStatus {
    return Object.values(statuses).find((status) => status === value) ?? statuses.UNKNOWN;
  }

  isPrePaidCompliant() {
    return this.type === statuses.PRE_PAID_COMPLIANT_CUSTOMER;
  }

  isPrePaidDelinquent() {
    return this.type === statuses.PRE_PAID_DELINQUENT_CUSTOMER;
  }

  isPostPaidCompliant() {
    return this.type === statuses.POST_PAID_COMPLIANT_CUSTOMER;
  }

  isPostPaidDelinquent() {
    return this.type === statuses.POST_PAID_DELINQUENT_CUSTOMER;
  }

  isPrePaid() {
    return this.isPrePaidCompliant() || this.isPrePaidDelinquent();
  }

  isPostPaid() {
    return this.isPostPaidCompliant() || this.isPostPaidDelinquent();
  }

  isUnknown() {
    return this.type === statuses.UNKNOWN;
  }

  isCompliant() {
    return this.isPostPaidCompliant() || this.isPrePaidCompliant();
  }

  isDelinquent() {
    return this.isPostPaidDelinquent() || this.isPrePaidDelinquent();
  }

  /** No answer when nothing was said about this month's bill; "not known" counts as unpaid. */
  hasPendingInvoice() {
    return this.isMonthlyBillPaid === undefined ? undefined : this.isMonthlyBillPaid !== true;
  }

  getNewInvoiceDueAfterDomPlus5Days() {
    return this.newDom;
  }

  isPostPaidCompliantWithPendingInvoice() {
    return this.isPostPaidCompliant() && this.hasPendingInvoice() === true;
  }
}

export type CustomerStanding = {
  billingType?: string;
  isCompliant?: boolean;
  isMonthlyBillPaid?: boolean | null;
  newDom?: string;
};

const standings: Record<string, Record<'compliant' | 'delinquent', CustomerPaymentMethodStatus>> = {
  [BillingType.PRE_PAID]: {
    compliant: statuses.PRE_PAID_COMPLIANT_CUSTOMER,
    delinquent: statuses.PRE_PAID_DELINQUENT_CUSTOMER,
  },
  [BillingType.POST_PAID]: {
    compliant: statuses.POST_PAID_COMPLIANT_CUSTOMER,
    delinquent: statuses.POST_PAID_DELINQUENT_CUSTOMER,
  },
};

export function toCustomerPaymentMethodStatusModel({
  billingType = '',
  isCompliant,
  isMonthlyBillPaid,
  newDom,
}: CustomerStanding) {
  const type = standings[billingType]?.[isCompliant === true ? 'compliant' : 'delinquent'];
  return new CustomerPaymentMethodStatusModel(type, isMonthlyBillPaid, newDom);
}

/** Whether the customer may switch to a mean. Without an answer all three are missing, which counts as a refusal. */
export class CheckCanSwitchPaymentMethodModel {
  readonly eligible?: boolean;
  readonly reason?: string;
  /** The day of the first charge with the new mean, as text. */
  readonly newDom?: string;

  constructor(eligible?: boolean, reason?: string, newDom?: string) {
    this.eligible = eligible;
    this.reason = reason;
    this.newDom = newDom;
  }
}

/** How the opening of a change order ended. */
export const PaymentOpenChangeOrderCodes = {
  SUCCESS: '0000',
  ALREADY_ASKED: '9997',
  OPEN_OFFER_CHANGE: '9991',
  ADDON: '9990',
  CANCELLATION: '9989',
  UNKNOWN: 'Unknown',
} as const;
export type PaymentOpenChangeOrderCodes =
  (typeof PaymentOpenChangeOrderCodes)[keyof typeof PaymentOpenChangeOrderCodes];

/** The number of a change order goes back to the backend as it came. */
export type OrderNumber = string | number;

export class PaymentOpenChangeOrderModel {
  readonly code: PaymentOpenChangeOrderCodes;
  readonly orderNumber?: OrderNumber;

  constructor(code?: string | null, orderNumber?: OrderNumber) {
    this.orderNumber = orderNumber;
    this.code = PaymentOpenChangeOrderModel.mapToPaymentOpenChangeOrderCodes(code);
  }

  static getInstance(code?: string | null, orderNumber?: OrderNumber) {
    return new PaymentOpenChangeOrderModel(code, orderNumber);
  }

  static mapToPaymentOpenChangeOrderCodes(value?: string | null): PaymentOpenChangeOrderCodes {
    const codes = PaymentOpenChangeOrderCodes;
    return Object.values(codes).find((code) => code === value) ?? codes.UNKNOWN;
  }
}
