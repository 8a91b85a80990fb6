import type {
  AddressComplement,
  ContractProduct,
  OfferDetailTexts,
  OfferGroup,
  PlanOffer,
  PlanOfferResource,
} from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import type { PaymentCompliance } from './paymentCompliance';

export type OfferPaymentInfo = PlanOfferResource['paymentInfo'];

/** What the screens hand on to one another, from the offers to the order. */
type Offers = {
  infoData: PlanOfferResource;
  offerDetailTexts?: OfferDetailTexts;
  /** The tab to which the offers lead back; with any other name they lead one screen back. */
  prevScreen?: string;
  /** The offers are those of a new address. */
  fromChangeAddress?: boolean;
  addressId?: string;
  complements?: AddressComplement[];
  tagFlow?: string;
};

export type PlanChangeRequestParams = Offers & {
  /** During a change of address its `type` tells the visit's booking where the speed goes. */
  selectedOffer: PlanOffer & { type?: OfferGroup };
  offerFilter: OfferGroup;
  paymentInfo?: OfferPaymentInfo;
  /** The current bill is an overdue billet. */
  shouldNotifyAboutOpenBill?: boolean;
  /** A post-paid customer with overdue bills asks for more speed. */
  isNonCompliantPostPaid?: boolean;
};

export type PlanChangeFeedbackType =
  | 'PLAN_CHANGE_ERROR'
  | `REQUEST_${'ON_GOING' | 'PAYMENT_CHANGE_ACTIVE' | 'ADDRESS_CHANGE_ACTIVE'}`
  | `REQUEST_${'UP' | 'DOWN' | 'SIDE'}GRADE${'' | '_POSTPAID'}_${'SUCCESS' | 'NO_COMPLIANCE' | 'BLOCKED'}`
  | `RETENTION_SUCCESS${'' | '_POSTPAID'}`
  | `BILLET_${'NO_COMPLIANCE' | 'PAID'}${'' | '_UPGRADE' | '_DOWNGRADE'}`;

/** "BILLET_NO_COMPLIANCE" may lead on to the order, and needs all of its parameters. */
export type PlanChangeFeedbackParams = Partial<PlanChangeRequestParams> & {
  type: PlanChangeFeedbackType;
  keyValues?: KeyValueRow[];
  dueDate?: string;
  /** "DD/MM/YYYY" */
  nextCutOffDate?: string;
};

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    UpDownSellingLoading: {
      /** Straight to the faster plans; else to what can be done with `productDetail`. */
      isUpgrade: boolean;
      prevScreen?: string;
      productDetail?: ContractProduct;
      /** Shows the way out, "Sair". */
      goBackToProductDetailsEnabled?: boolean;
      isCancelationEnabled?: boolean;
      isEnableChangePlan?: boolean;
    };
    SelectBroadBandScreen: Partial<Pick<Offers, 'infoData' | 'offerDetailTexts'>> & {
      productDetail?: ContractProduct;
      compliantPayment?: PaymentCompliance;
      isCancelationEnabled?: boolean;
      tagName?: string;
    };
    UpDownSelling: Offers & {
      offerFilter?: OfferGroup;
      compliantPayment?: PaymentCompliance;
    };
    /** With the `tagFlow` of a cancellation, the offer is one that keeps the customer. */
    UpDownSellingRequests: PlanChangeRequestParams;
    UpDownSellingOfferDetail: Pick<
      PlanChangeRequestParams,
      'selectedOffer' | 'offerDetailTexts' | 'paymentInfo' | 'tagFlow'
    >;
    UpDownSellingFeedback: PlanChangeFeedbackParams;
  }
}
