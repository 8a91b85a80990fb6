/** The results of a change of bank data, as "FeedbackChangePaymentDacc" takes them. */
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
