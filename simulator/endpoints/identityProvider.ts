import { createHash, randomUUID } from 'node:crypto';

import { z } from 'zod';

import {
  createCustomer,
  type CustomerName,
  customerNames,
  customers,
} from '../company/customers.ts';
import { type Endpoints, page, refuse, text } from '../endpoint.ts';
import { choice, html, redirect, toApp } from '../pages.ts';
import type { World } from '../world.ts';

/** What an authorisation code stands for; it works once. */
type Grant = Request & { customer: CustomerName; challenge: string };
/** What must be the same when the code comes back. */
type Request = Record<'client_id' | 'redirect_uri' | 'sessionId', string>;

const business = '/secure/zeltofibra/loginemp/form/uri';

const authorisation = z.looseObject({
  client_id: text,
  redirect_uri: z
    .string()
    .regex(/^(portavo:\/\/\S+|https?:\/\/[\w.:-]+\/applink\.html)$/, 'no address of the app'),
  scope: z.literal('zeltovireo'),
  acr_values: z.enum([
    business,
    '/secure/social/auth/zeltofibra/uri',
    '/secure/name/password/zeltofibra/uri',
  ]),
  sessionId: z.uuidv4(),
  response_type: z.literal('code'),
  code_challenge: z.string().regex(/^[\w-]{43}$/, 'no SHA-256 challenge'),
  code_challenge_method: z.literal('S256'),
  state: text,
  /** What was chosen on this page: a customer, or to refuse. */
  choice: z.enum([...customerNames, 'refuse']).optional(),
});

export const identityProvider = {
  'GET /login': page({
    query: authorisation,
    answer({ world, query }) {
      const chosen = query.choice ?? world.signsIn;
      if (chosen === null) return chooser(query, world.now());
      const answer = new URL(query.redirect_uri);
      answer.searchParams.set('state', query.state);
      if (chosen === 'refuse') answer.searchParams.set('error', 'access_denied');
      else answer.searchParams.set('code', grant(world, chosen, query));
      return redirect(answer.href);
    },
  }),

  // Nothing but the scheme: this closes the in-app browser.
  'GET /logout': page({ answer: ({ headers }) => redirect(toApp(headers, 'portavo:/')) }),
} satisfies Endpoints;

function chooser(query: z.infer<typeof authorisation>, now: Date) {
  const address = (value: string) =>
    `/login?${new URLSearchParams({ ...(query as Record<string, string>), choice: value })}`;
  const isBusiness = query.acr_values === business;
  const names = customerNames.filter(
    (name) => createCustomer(name, now).user.isCompany === isBusiness,
  );
  return html(
    'Entrar na Zelto',
    names.map((name) => choice(address(name), name, customers[name].about)).join('') +
      choice(address('refuse'), 'Recusar', 'the provider refuses the sign-in'),
  );
}

function grant(world: World, customer: CustomerName, query: z.infer<typeof authorisation>) {
  const { client_id, redirect_uri, sessionId, code_challenge: challenge } = query;
  const code = randomUUID();
  const given: Grant = { customer, challenge, client_id, redirect_uri, sessionId };
  world.issued.set(code, given);
  return code;
}

type Exchange = Request & Record<'code' | 'code_verifier', string>;

/** The customer for whom the code was given out, if it comes back from whoever asked for it. */
export function redeem(world: World, exchange: Exchange): CustomerName {
  const given = world.issued.get(exchange.code) as Grant | undefined;
  world.issued.delete(exchange.code);
  if (!given) return refuse('body.code: unknown, or used before');
  const challenge = createHash('sha256').update(exchange.code_verifier).digest('base64url');
  if (challenge !== given.challenge) refuse('body.code_verifier: not that of the challenge');
  for (const name of ['client_id', 'redirect_uri', 'sessionId'] as const)
    if (exchange[name] !== given[name]) refuse(`${name}: not that of the code`);
  return given.customer;
}
