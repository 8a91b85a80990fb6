// The results of "FeedbackChangePaymentMethod": a change of the payment mean,
export const CHANGE_PAYMENT_METHOD_SUCCESS = 'SuccessChangePaymentMethod';
export const CHANGE_PAYMENT_METHOD_ALREADY_ASKED = 'AlreadyAskedForChangePaymentMethod';
export const CHANGE_PAYMENT_METHOD_FAIL = 'FailedChangePaymentMethod';
export const CHANGE_PAYMENT_METHOD_FAIL_OPEN_OFFER_CHANGE_ORDER =
  'FailedChangePaymentMethodOpenOfferChangeOrder';
export const CHANGE_PAYMENT_METHOD_FAIL_OPEN_ADDON_ORDER =
  'FailedChangePaymentMethodOpenAddonOrder';
export const CHANGE_PAYMENT_METHOD_FAIL_OPEN_CANCELLATION_ORDER =
  'FailedChangePaymentMethodOpenCancellationOrder';
export const CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITH_BILLET = 'FailedChangePaymentMethodWithBillet';
export const CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITHOUT_BILLET =
  'FailedChangePaymentMethodWithoutBillet';
export const GENERIC_CHANGE_PAYMENT_METHOD_FAIL = 'GENERIC_CHANGE_PAYMENT_METHOD_FAIL';
// of the card on file,
export const CHANGE_CREDIT_CARD_SUCCESS = 'SuccessChangeCreditCard';
export const CHANGE_CREDIT_CARD_FAIL = 'FailedChangeCreditCard';
export const CHANGE_CREDIT_CARD_FAIL_DELAYED_WITH_BILLET = 'FailedChangeCreditCardWithBillet';
export const CHANGE_CREDIT_CARD_FAIL_DELAYED_WITHOUT_BILLET = 'FailedChangeCreditCardWithoutBillet';
// of an account for bank debit,
export const BANK_REQUIRES_CONFIRMATION = 'BankRequiresConfirmation';
export const BANK_DOES_NOT_ALLOW_DACC = 'BankDoesNotAllowDacc';
export const DACC_ACCOUNT_NOT_AVAILABLE = 'ChangeDaccCef';
// and requests that the app cannot carry out now.
/** Of a change of the payment mean, in spite of its name. */
export const CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE = 'FailBlockByOrderType';
export const CHANGE_PAYMENT_METHOD_SERVICE_UNAVAILABLE =
  'CHANGE_PAYMENT_METHOD_SERVICE_UNAVAILABLE';
export const CHANGE_MIGRATION_JOURNEY_PREPAID_UP_CUSTOMERS =
  'CHANGE_MIGRATION_JOURNEY_PREPAID_CUSTOMERS';
export const CHANGE_MIGRATION_JOURNEY_PREPAID_DOWN_CUSTOMERS =
  'CHANGE_MIGRATION_JOURNEY_PREPAID_DOWN_CUSTOMERS';
export const CHANGE_MIGRATION_JOURNEY_PREPAID_SIDE_CUSTOMERS =
  'CHANGE_MIGRATION_JOURNEY_PREPAID_SIDE_CUSTOMERS';
export const CHANGE_NEW_CANCELLATION_FLOW_FOR_NEW_PREPAID_CUSTOMERS =
  'CHANGE_NEW_CANCELLATION_FLOW_FOR_NEW_PREPAID_CUSTOMERS';
export const CHANGE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID = 'CHANGE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID';

// The results of "FeedbackChangePaymentDacc": a change of bank data.
export const CHANGE_DACC_SUCCESS = 'ChangeDaccSuccess';
/** Registered, but the bank wants the customer to authorise the debit. */
export const CHANGE_DACC_CONFIRMATION_ERROR = 'ChangeDaccConfirmationError';
export const CHANGE_DACC_FAIL = 'ChangeDaccFail';
export const CHANGE_DACC_FAIL_DELAYED_WITH_BILLET = 'ChangeDaccFailWithBillet';
export const CHANGE_DACC_FAIL_DELAYED_WITHOUT_BILLET = 'ChangeDaccFailWithoutBillet';

type Payer = { unpaidPaymentFlag?: { isOverdued?: boolean; hasDetachedBillet?: boolean } };

/** A failed change says what is to become of an unpaid bill: its billet can be seen, or is still to be made. */
const failureType =
  <Plain, WithBillet, WithoutBillet>(
    plain: Plain,
    withBillet: WithBillet,
    withoutBillet: WithoutBillet,
  ) =>
  ({ unpaidPaymentFlag: flag }: Payer) => {
    if (flag?.isOverdued) return withoutBillet;
    return flag?.hasDetachedBillet ? withBillet : plain;
  };

export const settingFailChangeDACC = failureType(
  CHANGE_DACC_FAIL,
  CHANGE_DACC_FAIL_DELAYED_WITH_BILLET,
  CHANGE_DACC_FAIL_DELAYED_WITHOUT_BILLET,
);
export const settingFailChangeCreditCard = failureType(
  CHANGE_CREDIT_CARD_FAIL,
  CHANGE_CREDIT_CARD_FAIL_DELAYED_WITH_BILLET,
  CHANGE_CREDIT_CARD_FAIL_DELAYED_WITHOUT_BILLET,
);
/** @public Picks among three rows of the result table that no flow opens at present. */
export const settingFailChangePayment = failureType(
  CHANGE_PAYMENT_METHOD_FAIL,
  CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITH_BILLET,
  CHANGE_PAYMENT_METHOD_FAIL_DELAYED_WITHOUT_BILLET,
);
