import { isDeepStrictEqual } from 'node:util';

import { z } from 'zod';

import { banks, requestDebit } from '../company/bankDebit.ts';
import { type Endpoints, forContract, refuse, text } from '../endpoint.ts';

export const bankDebit = {
  'GET /up-cross-down/paymentMethod/banks': forContract({
    headers: z.looseObject({ consulteligibility: z.literal('false') }),
    answer: ({ world }) => ({ allBanks: banks, protocol: world.protocol() }),
  }),

  'GET /up-cross-down/paymentMethod/startChangeDaccInfo': forContract({
    answer: ({ world, account }) => ({
      allBanks: banks,
      protocol: world.protocol(),
      // Until the bank has answered the last request there is no other.
      isEligebleForChange: [undefined, 'errorRefused'].includes(account.statusDACC?.alertType),
    }),
  }),

  'POST /up-cross-down/paymentMethod/changeDaccInfo': forContract({
    body: z.strictObject({
      bank: z.looseObject({ code: text }),
      branch: text,
      account: text,
      digit: text,
      shouldContinue: z.literal(true),
      protocol: z.string().regex(/^\d{14}$/, 'the number of a protocol'),
    }),
    answer({ world, account, body: { bank, protocol, ...debit } }) {
      const known = banks.find(({ code }) => code === bank.code);
      if (!known || !isDeepStrictEqual(bank, known)) return refuse('body.bank: not as it was sent');
      if (!requestDebit(account, { ...debit, code: bank.code }))
        return { error: 'ACCOUNT_NOT_FOUND', daccInfoValid: false };
      world.open(account, 'Contas e pagamentos', { protocol });
      return { daccInfoValid: true, isConfirmationRequired: known.needDoubleValidation };
    },
  }),
} satisfies Endpoints;
