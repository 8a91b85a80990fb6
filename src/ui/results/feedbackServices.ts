import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { FeedbackFlow } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

type Feedback = {
  /** "ignored": closed without a choice; "incompleteNegative": a complaint that was not written. */
  feeling: 'positive' | 'negative' | 'incompleteNegative' | 'ignored';
  flow?: FeedbackFlow;
  message?: string;
};

export const getLastFeedback = () =>
  get<{ shouldAskNewFeedback?: boolean } | undefined>(URL.FEEDBACK_GET_LAST);

export const sendFeedback = (body: Feedback) => post(URL.FEEDBACK_SEND, { body });
