import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useState } from 'react';

import { inFront } from '@/core/navigation/useNewest';
import type { FeedbackFlow } from '@/core/store/records';

import type { SheetRef } from '../sheets/Sheet';
import { getLastFeedback, sendFeedback } from './feedbackServices';

/**
 * The outcomes that customers rate.
 * @public Their list at run time; the result tables name them by the type.
 */
export const FEEDBACK_FLOWS = {
  FIXORA_OPEN_OS: 'FIXORA_OPEN_OS',
  FIXORA_GENERIC_SUCCESS: 'FIXORA_GENERIC_SUCCESS',
  FIXORA_REPAIR_SCHEDULING_OR_RESCHEDULING: 'FIXORA_REPAIR_SCHEDULING_OR_RESCHEDULING',
  FIXORA_REPAIR_WO_SCHEDULING: 'FIXORA_REPAIR_WO_SCHEDULING',
  CHANGE_REG_DATA_EMAIL: 'CHANGE_REG_DATA_EMAIL',
  CHANGE_REG_DATA_PHONE: 'CHANGE_REG_DATA_PHONE',
  CHANGE_REG_DATA_PASSWORD: 'CHANGE_REG_DATA_PASSWORD',
  CHANGE_CREDIT_CARD: 'CHANGE_CREDIT_CARD',
  CHANGE_DACC_ACCOUNT_W_AUTH: 'CHANGE_DACC_ACCOUNT_W_AUTH',
  CHANGE_DACC_ACCOUNT_WO_AUTH: 'CHANGE_DACC_ACCOUNT_WO_AUTH',
  CHANGE_PAY_METHOD_GENERIC: 'CHANGE_PAY_METHOD_GENERIC',
  CHANGE_PAY_METHOD_DACC_W_AUTH: 'CHANGE_PAY_METHOD_DACC_W_AUTH',
  ADDITIONAL_BILLET: 'ADDITIONAL_BILLET',
} as const satisfies { [Flow in FeedbackFlow]: Flow };

/** Lets one sheet go before the next one comes. */
const defaultTimeout = 400;

type Sheet = RefObject<SheetRef | null>;
const ignore = () => {};

/** Asks whether a rating is wanted, sends it, and opens the sheet that follows. */
export function useFeedbackFlow(
  feelingSheet: Sheet,
  thanksSheet: Sheet,
  successSheet: Sheet,
  errorSheet: Sheet,
  flow?: FeedbackFlow,
) {
  const navigation = useContext(NavigationContext);
  const [loading, setLoading] = useState(false);
  /** The customer may have moved on meanwhile: then it waits for his return. */
  const openLater = (sheet: Sheet) => {
    const open = () => sheet.current?.open();
    setTimeout(() => void inFront(navigation).then(open), defaultTimeout);
  };

  async function fetchShouldAskNewFeedback() {
    const shouldAsk = await getLastFeedback().then(
      (answer) => answer?.shouldAskNewFeedback === true,
      () => true,
    );
    if (shouldAsk) openLater(feelingSheet);
  }

  async function sendPositiveFeedback() {
    setLoading(true);
    await sendFeedback({ feeling: 'positive', flow }).catch(ignore);
    setLoading(false);
    openLater(thanksSheet);
  }

  async function sendNegativeFeedback(message: string) {
    if (message === '') {
      await sendFeedback({ feeling: 'incompleteNegative', flow, message }).catch(ignore);
      return;
    }
    setLoading(true);
    const nextSheet = await sendFeedback({ feeling: 'negative', flow, message }).then(
      () => successSheet,
      () => errorSheet,
    );
    setLoading(false);
    openLater(nextSheet);
  }

  const ignoreFeedback = () => sendFeedback({ feeling: 'ignored', flow }).catch(ignore);

  return {
    fetchShouldAskNewFeedback,
    sendPositiveFeedback,
    sendNegativeFeedback,
    ignoreFeedback,
    loading,
    openLater,
  };
}
