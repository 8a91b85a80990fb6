import type {
  AddonCancelReason,
  ContractProduct,
  OfferDetailTexts,
  PlanOfferCatalog,
  PlanOfferResource,
} from '@/core/store/records';
import type { FeedbackV2RouteParams } from '@/ui/results/DynamicFeedbackV2BaseConfig';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import type { AddonKind, CustomerStatus } from '../customerStatus';
import type { CancelReason, CancelSubReason } from '../fibreCancelServices';

export type CancelConfirmationParams = {
  type: CustomerStatus | AddonKind;
  /** The fine of the loyalty period, "R$ 120,00". */
  penaltyValue?: string;
  /** Of add-ons only. */
  isListReasons?: AddonCancelReason[];
  productName?: string;
  productDetail?: ContractProduct;
  dueDateInfo?: { dueDate?: string };
};

/** What the customer was told at the beginning; the result repeats it. */
export type CancellationProductInfo = {
  /** The contract's title. */
  name?: string;
  type: CustomerStatus;
  /** The day of the month on which the bills fall due. */
  dom?: string;
  cancelFee?: string;
};

/** What every step hands on to the next, from the contact data to the request. */
export type Gathered = {
  infos?: CancellationProductInfo;
  phone?: string;
  secondPhone?: string;
  email?: string;
};

type EachGathered = { [Field in keyof Required<Gathered>]: Gathered[Field] };

export const gatheredOf = ({ infos, phone, secondPhone, email }: Gathered = {}): EachGathered => ({
  infos,
  phone,
  secondPhone,
  email,
});

/** All that the request needs. */
export type Cancellation = Gathered & {
  subReason?: CancelSubReason;
  hasMulct?: boolean;
  /** The flow under which the result is reported. */
  currentFlow?: string;
};

export type EnumCancelationFeedbackOption =
  | 'RETENTION'
  | 'NO_RETENTION'
  | 'OFFER_PROPOSAL'
  | 'OFFER_HELP'
  | 'ASK_FOR_TECHNICAL_SUPPORT'
  | 'SELECT_CONTRACT_CANCEL'
  | 'ADDRESS_CHANGE';

export type RetentionParams = Cancellation & {
  offers?: PlanOfferCatalog;
  /** The title of the chosen reason. */
  reason?: string;
  /** The customer comes from the help screen: nothing has been gathered yet. */
  type?: 'CallSpecialistScreen';
};

type EnumCancelVerificationOptions = 'CANCEL_PRODUCT' | 'RETENTION' | 'DEFAULT';

export type CancelResultType =
  | CustomerStatus
  | 'GAVE_UP_CANCELLATION_CUSTOMER'
  | 'AN_ERROR_OCCURRED'
  | 'CANCELATION_IN_PROGRESS'
  | 'SUCCESS';

type Tags = { tagName?: string; tagFlow?: string };

export type CancelResultParams = Tags & {
  type?: CancelResultType;
  keyValues?: KeyValueRow[];
  productInfo?: CancellationProductInfo;
};

type Begun = (Pick<Gathered, 'infos'> & Tags) | undefined;

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    CancelProduct: Inside;
    CancelProductConfirmation: CancelConfirmationParams;
    CancelWithoutFiberConnectionFeedback: Begun;
    AllowedToContinueCancellationFeedback: Begun;
    CancelationNotAllowedFeedback: undefined;
    PhoneContactCancel: Begun;
    CancelVerificationLoading:
      | (Gathered &
          Tags & {
            option?: EnumCancelVerificationOptions;
            loadingTitle?: string;
            loadingDescription?: string;
          })
      | undefined;
    CancelationFeedback:
      | FeedbackV2RouteParams<EnumCancelationFeedbackOption, RetentionParams>
      | undefined;
    CancelProductRetention: Gathered &
      Tags & { infoData?: PlanOfferResource; offerDetailTexts?: OfferDetailTexts };
    CancelReasonScreen: Gathered &
      Tags & { reasons?: CancelReason[]; subReasons?: CancelSubReason[] };
    CancelProductFeedback: CancelResultParams | undefined;
  }
}
