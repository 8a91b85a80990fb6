/*
 * Takes in the reports that the app sends about sign-ins, payments and support. The schemas do
 * most of the work: a report of the wrong shape is refused before its answer runs, and a good one
 * mostly gets an empty object. The input context is the exception, as it can open a service
 * request on a contract.
 */
import { z } from 'zod';

import {
  type Endpoints,
  forAnyone,
  forCustomer,
  gpon,
  onlyWith,
  refuse,
  text,
} from '../endpoint.ts';

/**
 * Null and a missing value pass; otherwise exactly 11 digits are needed, so '12345678901' passes
 * and '(12) 345678901' does not.
 */
const phone = z
  .string()
  .regex(/^\d{11}$/, '11 digits')
  .nullish();

/**
 * Unknown keys are tolerated except inside serviceConfiguration. The scope list must hold exactly
 * the one scope, and skipCodeExchange must be true.
 */
const authorisation = z.looseObject({
  clientId: text,
  redirectUrl: text,
  scopes: z.tuple([z.literal('zeltovireo')]),
  serviceConfiguration: z.strictObject({ authorizationEndpoint: text, tokenEndpoint: text }),
  additionalParameters: z.looseObject({ acr_values: text, sessionId: z.uuidv4() }),
  skipCodeExchange: z.literal(true),
  dangerouslyAllowInsecureHttpRequests: z.boolean(),
});

/** Seen by nobody but the log. */
export const tracking = {
  'POST /up-cross-down/login/authLogger': forAnyone({
    body: z.discriminatedUnion('statusCode', [
      z.strictObject({
        statusCode: z.literal(200),
        config: authorisation,
        response: z.looseObject({
          authorizationCode: z.undefined('a secret').optional(),
          codeVerifier: z.undefined('a secret').optional(),
        }),
      }),
      z.strictObject({
        statusCode: z.literal(401),
        config: authorisation,
        error: z.looseObject({}),
        response: z.strictObject({}),
      }),
    ]),
    // By now the schema has refused a success report that still carries the authorisation code or
    // the code verifier.
    answer: () => ({}),
  }),

  'POST /up-cross-down/login/metrics': forCustomer({
    body: z.strictObject({ authType: z.enum(['LOGIN', 'REFRESH_TOKEN']) }),
    answer({ world }) {
      onlyWith(world, 'enable_authentication_metrics_F33404');
      return {};
    },
  }),

  'POST /up-cross-down/track': forCustomer({
    body: z.discriminatedUnion('action', [
      z.strictObject({
        action: z.enum([
          'CHANGE_CREDIT_CARD_INFO',
          'CHANGE_PAY_METHOD_TO_CREDIT_CARD',
          'PURCHASE_ADDON_CC',
        ]),
        result: z.union([z.literal('generic'), z.looseObject({})]),
        success: z.boolean(),
      }),
      z.strictObject({ action: z.literal('CHANGE_USER_PASSWORD'), success: z.boolean() }),
    ]),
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
      // A context without a contract is accepted; one that names a contract the customer does not
      // have is refused.
      if (body.cdContrato && !account) refuse('body.cdContrato: no contract of the customer');
      // A request is opened only for a known contract, when a protocol is wanted and none exists.
      // With generateProtocol true and existingProtocol 'P1', nothing is opened.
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
