import { z } from 'zod';

import type { ConfigName } from '../src/core/config/configNames.ts';
import type { Account, Customer } from './company/model.ts';
import type { Session } from './sessions.ts';
import type { World } from './world.ts';

/** A record is sent as JSON. */
export type Answer = object | Response;

/** What an endpoint accepts; everything else is answered 400. */
type Contract<Body, Query, Headers> = {
  /** Absent: the request has no body. */
  body?: z.ZodType<Body>;
  query?: z.ZodType<Query>;
  headers?: z.ZodType<Headers>;
};

type Call<Body, Query, Headers> = {
  world: World;
  /** What stands in the path in place of the name in braces. */
  param: string;
  body: Body;
  query: Query;
  headers: Headers;
};

/** Who may ask: a page is opened by a browser, all others are asked by the app. */
type Asker = 'browser' | 'anyone' | 'customer' | 'contract';

export type Endpoint = Contract<any, any, any> & { asker: Asker; answer: (call: any) => Answer };

export type Endpoints = Record<`${'GET' | 'POST'} /${string}`, Endpoint>;

const askedBy =
  <More>(asker: Asker) =>
  <Body = undefined, Query = unknown, Headers = Record<string, string>>(
    endpoint: Contract<Body, Query, Headers> & {
      answer: (call: Call<Body, Query, Headers> & More) => Answer;
    },
  ): Endpoint => ({ ...endpoint, asker });

export const page = askedBy<object>('browser');
export const forAnyone = askedBy<object>('anyone');
export const forCustomer = askedBy<{ customer: Customer; session: Session }>('customer');
/** Needs the header "Contract" with a contract of the customer. */
export const forContract = askedBy<{ customer: Customer; session: Session; account: Account }>(
  'contract',
);

/** The request breaks the contract. */
export class Refusal extends Error {
  readonly status: number;

  constructor(reason: string, status = 400) {
    super(reason);
    this.status = status;
  }
}

export function refuse(reason: string): never {
  throw new Refusal(reason);
}

/** The request keeps the contract, but what it speaks of is no longer so. */
export class Conflict extends Error {}

/**
 * The request does not agree with the account. Once that has changed, the app may not have heard
 * of it (an answer was lost, an order was done meanwhile); until then it has no excuse.
 */
export function outdated({ hasChanged }: Account, reason: string): never {
  if (hasChanged) throw new Conflict(reason);
  return refuse(reason);
}

/** The app asks for this only while the remote setting, off by itself, is on. */
export function onlyWith(world: World, setting: ConfigName) {
  if (world.switches[setting] !== 'true') refuse(`not while "${setting}" is off`);
}

export function check<Value>(schema: z.ZodType<Value>, value: unknown, where: string): Value {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  const problems = result.error.issues.map(
    ({ path, message }) => `${[where, ...path].join('.')}: ${message}`,
  );
  return refuse(problems.join('; '));
}

export const text = z.string().min(1);
export const gpon = z.string().regex(/^GP\d{10}$/, 'a gpon');
export const flag = z.enum(['true', 'false']);
export const paymentMean = z.enum(['creditcard', 'billet', 'dacc']);

const deviceName = z.string().regex(/^[a-z0-9_-]+$/, 'a cleaned name');

/** What every request of the app tells about the phone and the customer. */
export const commonHeaders = z.looseObject({
  'user-agent-platform': z.enum(['android', 'ios']),
  'user-agent-version': text,
  'user-agent-brand': deviceName.optional(),
  'user-agent-device': deviceName.optional(),
  'user-agent-tablet': flag,
  'user-agent-app-version': z.string().regex(/^\d+(\.\d+){3}$/, 'version and build'),
  'x-user-origin': z.enum(['varejo', 'pme']).optional(),
  sessionid: z.uuidv4().optional(),
  contract: gpon.optional(),
});
