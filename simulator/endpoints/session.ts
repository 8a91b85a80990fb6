/*
 * Turns an authorisation code into a session, then renews or ends that session and reports what
 * belongs to the customer. Login, refresh and revoke are open to anyone, since they work from a
 * code or a refresh token in the body; the other endpoints require a signed-in customer. Push
 * tokens are added by the notification call and removed again on revoke.
 */
import { z } from 'zod';

import { contractsOf, initialInfoOf, inventoryOf } from '../company/answers.ts';
import { type Endpoints, flag, forAnyone, forCustomer, text } from '../endpoint.ts';
import { TOKEN_SECONDS } from '../sessions.ts';
import { redeem } from './identityProvider.ts';

/**
 * A loose object lets the request's other headers through; only the origin is restricted.
 */
const segment = z.looseObject({ 'x-user-origin': z.enum(['varejo', 'pme']) });

/** Sign-in, its end, and what the app learns about the customer at its start. */
export const session = {
  'POST /up-cross-down/login/token': forAnyone({
    headers: z.looseObject({ 'initial-info-version': z.literal('V2'), sessionid: z.uuidv4() }),
    query: z.strictObject({
      platform: z.enum(['android', 'ios']),
      version: text,
      brand: z.string(),
      device: z.string(),
      tablet: flag,
      appversion: text,
    }),
    body: z.looseObject({
      client_id: text,
      redirect_uri: text,
      grant_type: z.literal('authorization_code'),
      code: text,
      code_verifier: text,
    }),
    answer({ world, body, headers: { sessionid } }) {
      // The header is called sessionid but redeem takes sessionId, so it is passed under that name
      // beside the fields of the body. The session is opened only for the name that comes back.
      const name = redeem(world, { ...body, sessionId: sessionid });
      const now = world.now();
      const { session: opened, accessToken } = world.sessions.open(name, now, sessionid);
      const customer = world.customer(name);
      return {
        access_token: accessToken,
        refresh_token: opened.refreshToken,
        token_type: 'Bearer',
        expires_in: TOKEN_SECONDS,
        scope: 'zeltovireo',
        protocolNumber: world.protocol().number,
        initialInfo: initialInfoOf(customer, now),
        productInventory: inventoryOf(customer),
      };
    },
  }),

  'POST /up-cross-down/login/refresh': forAnyone({
    headers: z.looseObject({
      'content-type': z.string().startsWith('application/x-www-form-urlencoded'),
      authorization: z.undefined('none is sent with a refresh').optional(),
    }),
    body: z.strictObject({ refresh_token: text }),
    answer({ world, body }) {
      const found = world.sessions.byRefreshToken(body.refresh_token);
      // A ready Response is passed on by handle as it is, which is how this answer gets its own
      // status.
      if (!found) return Response.json({ error: 'invalid_grant' }, { status: 401 });
      // Only the access token is replaced. No refresh token is sent, so the client goes on using
      // the one it has.
      return {
        access_token: world.sessions.renew(found, world.now()),
        protocolNumber: world.protocol().number,
      };
    },
  }),

  'POST /up-cross-down/login/revoke': forAnyone({
    body: z.strictObject({ refresh_token: text.optional(), firebaseId: text.nullish() }),
    answer({ world, body }) {
      // A token without a session gets the same empty answer as a known one, so revoking twice is
      // no error.
      const found = world.sessions.byRefreshToken(body.refresh_token ?? '');
      if (found) {
        world.sessions.end(found);
        // The session's name tells whose push token to remove, so without a session none is
        // removed.
        if (body.firebaseId) world.customer(found.name).pushTokens.delete(body.firebaseId);
      }
      return {};
    },
  }),

  'GET /up-cross-down/login/initialInfo': forCustomer({
    headers: segment,
    // The same data as at sign-in, except that the initial info is spread at the top level instead
    // of sitting under initialInfo.
    answer: ({ world, customer }) => ({
      ...initialInfoOf(customer, world.now()),
      productInventory: inventoryOf(customer),
    }),
  }),

  'GET /up-cross-down/login/paymentInfo': forCustomer({
    answer: ({ world, customer }) => ({
      contracts: contractsOf(customer, world.now()),
      versionInfo: { needUpgrade: false },
    }),
  }),

  'GET /up-cross-down/userInfo/paymentinfo': forCustomer({
    // Builds one object keyed by contract, with the payment method as the value; a customer
    // without accounts gets an empty object.
    answer: ({ customer }) =>
      Object.fromEntries(customer.accounts.map(({ gpon, paymentMethod }) => [gpon, paymentMethod])),
  }),

  'POST /up-cross-down/notification': forCustomer({
    body: z.strictObject({ firebaseId: text }),
    answer({ customer, body }) {
      customer.pushTokens.add(body.firebaseId);
      return {};
    },
  }),
} satisfies Endpoints;
