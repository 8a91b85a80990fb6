import type {
  AddressChangeStatus,
  Contract,
  CustomerRequest,
  DueDateInfo,
  InventoryProduct,
  PaymentMean,
  PaymentMethodRecord,
  Protocol,
  RepairStatus,
  UserInfo,
  WifiNetwork,
} from '../../src/core/store/records.ts';

/**
 * What the company knows. Whatever follows from it (days overdue, flags, alerts, blocks) is worked
 * out for each answer and kept nowhere, so that all answers agree at any time.
 */
export type Customer = {
  user: Omit<UserInfo, 'unpaidPaymentFlag'>;
  accounts: Account[];
  /** Products that this app does not manage yet. */
  otherProducts: InventoryProduct[];
  hasLegacy: boolean;
  hasFibre: boolean;
  /** The company could not deliver to the e-mail address. */
  mailReturned: boolean;
  /** Of the documents with which the customer proved who he is. */
  analysis?: { analysisResult: string; receivedDate?: string };
  chat?: Conversation;
  /** A new address that waits for the code that was sent to it. */
  emailChange?: { email: string; code: string };
  /** Of the change that was saved on the password page. */
  passwordProtocol?: Protocol;
  pushTokens: Set<string>;
};

/** One fibre contract: the fields that are sent as they stand, and what the others follow from. */
export type Account = Pick<
  Contract,
  | 'gpon'
  | 'title'
  | 'addressFull'
  | 'addressId'
  | 'paymentId'
  | 'billInfo'
  | 'status'
  | 'billingType'
  | 'price'
  | 'isProvisioning'
  | 'changePlanEligibility'
  | 'blockType'
  | 'statusDACC'
> & {
  products: NonNullable<Contract['products']>;
  paymentMethod: PaymentMethodRecord;
  /** This contract comes without its payment method; only the endpoint for it tells. */
  keepsPaymentMethodBack: boolean;
  dueDates: Pick<DueDateInfo, 'useNewDueDateFormat' | 'typeMessageFlag'> & { next: Date };
  /** The newest comes first. */
  bills: Bill[];
  orders: Order[];
  /** The newest comes first. */
  requests: ServiceRequest[];
  networks: WifiNetwork[];
  unlockedAt?: Date;
  /** Its plan, products, bills, means of payment or networks are not those of the beginning. */
  hasChanged?: boolean;
  visits?: Visits;
};

export type Bill = {
  /** The due date of the month that the bill is for; names the bill. */
  month: Date;
  due: Date;
  price: number;
  means: PaymentMean;
  paidOn?: Date;
  /** The card or the bank refused the charge: it will be tried again, or not. */
  refused?: 'for now' | 'for good';
  /** Each further billet for a bill has new codes; the old ones are void. */
  billet?: { due: Date; issue: number };
  isBilletBeingMade?: boolean;
};

export type Order = {
  kind: 'payment' | 'plan' | 'addon' | 'cancellation' | 'address';
  number: string;
  /** An order that is only open blocks nothing. */
  isProcessing: boolean;
  protocol?: Protocol;
  complete?: () => void;
  /** Add-ons that were ordered for a card, which has not paid yet. */
  awaitsCard?: boolean;
};

export type ServiceRequest = Pick<
  CustomerRequest,
  'requestTheme' | 'reason' | 'subReason' | 'showSubReason' | 'status' | 'description'
> & {
  protocol: string;
  opened: Date;
  closed?: Date;
  /** Of a repair or a change of address, oldest first. */
  steps?: { status: RepairStatus | AddressChangeStatus; at: Date; visit?: [Date, Date] }[];
};

/** How things stand with the technicians who serve a contract. */
type Visits = {
  isTechnicianOnWay?: boolean;
  /** No visit of a repair may be booked, moved or cancelled. */
  isBlocked?: boolean;
  areAllPeriodsTaken?: boolean;
  /** Until when the periods last offered can be booked. */
  offerEnds?: Date;
  /** The repair that they were offered for. A new one is among the requests once it is confirmed. */
  offeredFor?: ServiceRequest;
};

export type Conversation = {
  protocol: string;
  /** How many stand in line, this customer included; 0 = an agent is there. */
  place: number;
  agent: 'answering' | 'typing' | 'silent' | 'gone';
  inbox: { sender: 'agent' | 'automatic'; text: string }[];
};
