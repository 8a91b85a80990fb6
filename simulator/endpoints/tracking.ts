import { z } from 'zod';

import { type Endpoints, forAnyone, forCustomer, gpon, refuse, text } from '../endpoint.ts';

const phone = z
  .string()
  .regex(/^\d{11}$/, '11 digits')
  .nullish();

/** Seen by nobody but the log. */
export const tracking = {
  'POST /up-cross-down/login/authLogger': forAnyone({
    body: z.strictObject({
      statusCode: z.literal([200, 401]),
      config: z.looseObject({
        clientId: text,
        redirectUrl: text,
        scopes: z.tuple([z.literal('zeltovireo')]),
        serviceConfiguration: z.strictObject({ authorizationEndpoint: text, tokenEndpoint: text }),
        additionalParameters: z.looseObject({ acr_values: text, sessionId: z.uuidv4() }),
        skipCodeExchange: z.literal(true),
        dangerouslyAllowInsecureHttpRequests: z.boolean(),
      }),
      error: z.unknown().optional(),
      response: z.looseObject({
        authorizationCode: z.undefined('a secret').optional(),
        codeVerifier: z.undefined('a secret').optional(),
      }),
    }),
    answer: () => ({}),
  }),

  'POST /up-cross-down/login/metrics': forAnyone({
    body: z.strictObject({ authType: z.enum(['LOGIN', 'REFRESH_TOKEN']) }),
    answer: () => ({}),
  }),

  'POST /up-cross-down/track': forCustomer({
    body: z.strictObject({
      action: z.enum([
        'CHANGE_CREDIT_CARD_INFO',
        'CHANGE_PAY_METHOD_TO_CREDIT_CARD',
        'PURCHASE_ADDON_CC',
        'CHANGE_USER_PASSWORD',
      ]),
      result: z.union([z.literal('generic'), z.looseObject({})]).optional(),
      success: z.boolean(),
    }),
    answer: () => ({}),
  }),

  'POST /customer-care/context/inputcontext': forCustomer({
    body: z.strictObject({
      cdContrato: gpon.nullish(),
      context: text.nullish(),
      phoneOne: phone,
      phoneTwo: phone,
      generateProtocol: z.boolean(),
      existingProtocol: text.nullish(),
    }),
    answer({ world, customer, body }) {
      const account = customer.accounts.find((other) => other.gpon === body.cdContrato);
      if (body.cdContrato && !account) refuse('body.cdContrato: no contract of the customer');
      if (account && body.generateProtocol && !body.existingProtocol)
        world.open(account, 'Atendimento');
      return {};
    },
  }),

  'POST /customer-care/fixora/track': forCustomer({
    body: z.strictObject({
      action: z.enum(['CLICK_CALL_REQUEST', 'CLICK_PROBLEM_SOLVED', 'PROBLEM_NOT_SOLVED']),
    }),
    answer: () => ({}),
  }),
} satisfies Endpoints;
