import type { Protocol } from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { texts } from '@/ui/texts/texts';

/** What the company answers about a request to unlock services. */
export const feedbackMapping = {
  INVOICE_ALREADY_UNLOCKED: 'INVOICE_ALREADY_UNLOCKED',
  ORDER_ALREADY_ASKED: 'ORDER_ALREADY_ASKED',
  SUCCESS: 'SUCCESS',
  NO_PAID_INVOICES: 'NO_PAID_INVOICES',
  PAYMENT_ISNT_OVERDUED: 'PAYMENT_ISNT_OVERDUED',
  UNLOCK_ERROR: 'UNLOCK_ERROR',
} as const;
export type UnlockCode = keyof typeof feedbackMapping;

/** The types of `UnblockServicesScreen`: no second request is possible; the customer is to confirm the payment. */
export const EnumUnblockServicesTypes = {
  ORDER_IMPEDIMENT: 'ORDER_IMPEDIMENT',
  ORDER_PENDENT: 'ORDER_PENDENT',
} as const;
export type UnblockServicesType = keyof typeof EnumUnblockServicesTypes;

/** The results of `UnblockServicesFeedback`. Success goes by the code of the company itself. */
export const EnumUnblockServicesFeedbackOption = {
  ORDER_PROGRESS: 'ORDER_PROGRESS',
  ORDER_ERROR: 'ORDER_ERROR',
  ORDER_SUCCESS: 'SUCCESS',
} as const;
export type UnblockServicesOption =
  (typeof EnumUnblockServicesFeedbackOption)[keyof typeof EnumUnblockServicesFeedbackOption];

const options = {
  INVOICE_ALREADY_UNLOCKED: 'ORDER_IMPEDIMENT',
  SUCCESS: 'ORDER_PENDENT',
  ORDER_ALREADY_ASKED: 'ORDER_PROGRESS',
  UNLOCK_ERROR: 'ORDER_ERROR',
} as const satisfies Partial<Record<UnlockCode, UnblockServicesType | UnblockServicesOption>>;

/** Where the answer to "may services be unlocked?" leads; null: nowhere. */
export const getNavigationOption = (code = '') =>
  Object.hasOwn(options, code) ? options[code as keyof typeof options] : null;

/** All three rows stand, also without a value; without a protocol there are none. */
export const getKeyValuesProtocol = (protocol?: Protocol): KeyValueRow[] =>
  protocol
    ? [
        { keyName: texts.getProtocolText(), value: protocol.number },
        { keyName: texts.getDateText(), value: protocol.date },
        { keyName: texts.getHourText(), value: protocol.time },
      ]
    : [];
