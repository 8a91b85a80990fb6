import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import type { PaymentMethodRecord } from '../store/records';

export const CHANGE_CREDIT_CARD_INFO = 'CHANGE_CREDIT_CARD_INFO';
export const CHANGE_PAY_METHOD_TO_CREDIT_CARD = 'CHANGE_PAY_METHOD_TO_CREDIT_CARD';
export const PURCHASE_ADDON_CC = 'PURCHASE_ADDON_CC';
export const CHANGE_USER_PASSWORD = 'CHANGE_USER_PASSWORD';

type TrackedAction = {
  action:
    | typeof CHANGE_CREDIT_CARD_INFO
    | typeof CHANGE_PAY_METHOD_TO_CREDIT_CARD
    | typeof PURCHASE_ADDON_CC
    | typeof CHANGE_USER_PASSWORD;
  result?: PaymentMethodRecord | 'generic';
  success: boolean;
};

/** Tells the backend how a step ended that the customer took on a page outside the app. Nobody waits for it. */
export const logDefault = ({ action, result, success }: TrackedAction) =>
  post(ENV_CONSTANTS.URL.TRACK_DEFAULT, { body: { action, result, success } });
