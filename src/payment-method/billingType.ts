/** A contract's billing type as the backend writes it. */
export const BillingType = {
  PRE_PAID: 'Pré pago',
  /** The new pre-paid offer, to which the post-paid rules apply. */
  POST_PAID: 'Novo Pré Pago',
  UNKNOWN: 'Desconhecido',
} as const;
export type BillingType = (typeof BillingType)[keyof typeof BillingType];

export class BillingTypeModel {
  readonly type: BillingType;

  constructor(billingType?: string | null) {
    this.type = BillingTypeModel.mapToBillingType(billingType);
  }

  static mapToBillingType(value?: string | null): BillingType {
    return Object.values(BillingType).find((type) => type === value) ?? BillingType.UNKNOWN;
  }

  isPrePaid() {
    return this.type === BillingType.PRE_PAID;
  }

  isPostPaid() {
    return this.type === BillingType.POST_PAID;
  }

  isUnknown() {
    return this.type === BillingType.UNKNOWN;
  }

  getType() {
    return this.type;
  }
}
