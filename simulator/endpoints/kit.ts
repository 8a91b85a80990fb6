import { z } from 'zod';

import { type Endpoints, forCustomer } from '../endpoint.ts';

const flows = z.enum([
  'FIXORA_OPEN_OS',
  'FIXORA_GENERIC_SUCCESS',
  'FIXORA_REPAIR_SCHEDULING_OR_RESCHEDULING',
  'FIXORA_REPAIR_WO_SCHEDULING',
  'CHANGE_REG_DATA_EMAIL',
  'CHANGE_REG_DATA_PHONE',
  'CHANGE_REG_DATA_PASSWORD',
  'CHANGE_CREDIT_CARD',
  'CHANGE_DACC_ACCOUNT_W_AUTH',
  'CHANGE_DACC_ACCOUNT_WO_AUTH',
  'CHANGE_PAY_METHOD_GENERIC',
  'CHANGE_PAY_METHOD_DACC_W_AUTH',
  'ADDITIONAL_BILLET',
]);
const flow = flows.optional();

/** The rating prompt. It is asked for by a scripted answer only: nobody wants it in each journey. */
export const kit = {
  'GET /customer-care/feedback/getLastFeedback': forCustomer({
    answer: () => ({ shouldAskNewFeedback: false }),
  }),

  'POST /customer-care/feedback/sendFeedback': forCustomer({
    body: z.discriminatedUnion('feeling', [
      z.strictObject({
        feeling: z.literal('negative'),
        flow,
        message: z.string().min(50).max(700),
      }),
      z.strictObject({ feeling: z.literal('incompleteNegative'), flow, message: z.literal('') }),
      z.strictObject({ feeling: z.enum(['positive', 'ignored']), flow }),
    ]),
    answer: () => ({}),
  }),
} satisfies Endpoints;
