import { z } from 'zod';

import { configNames } from '../src/core/config/configNames.ts';
import type { Protocol } from '../src/core/store/records.ts';
import { createCustomer, type CustomerName, customerNames } from './company/customers.ts';
import { clock, fullDate } from './company/dates.ts';
import type { Account, Customer, ServiceRequest } from './company/model.ts';
import { handle } from './handle.ts';
import { ScriptedAnswers } from './scripted.ts';
import { Sessions } from './sessions.ts';

export const worldOptions = z.strictObject({
  /** Who the authorisation page signs in without asking; null: it asks. */
  customer: z.enum(customerNames).nullable().default('ana'),
  /** Remote settings by key; all others are the app's own. */
  switches: z
    .partialRecord(
      z.enum(Object.values(configNames)),
      z.union([z.string(), z.boolean(), z.number()]).transform(String),
    )
    .default({}),
  /** The moment that the world takes for the present one; its clock runs on from there. */
  now: z.union([z.string(), z.number(), z.date()]).pipe(z.coerce.date()).optional(),
});
export type WorldOptions = z.input<typeof worldOptions>;

export type Received = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** 0 = nothing was sent. */
  status: number;
  at: string;
  /** Why the request breaks the contract. */
  refused?: string;
  /** What the company has sent by e-mail in answer. */
  code?: string;
};

/** One simulated company: its customers, their sessions and what has happened to them. */
export class World {
  readonly signsIn: CustomerName | null;
  readonly switches: Record<string, string>;
  readonly received: Received[] = [];
  readonly scripted = new ScriptedAnswers();
  readonly sessions = new Sessions();
  /** What a code or token in an address stands for, from one request to the next. */
  readonly issued = new Map<string, unknown>();
  /** Why no conversation can be started. */
  chatClosedFor?: 'OFFICE_HOURS' | 'AGENT';
  private lead: number;
  private readonly known = new Map<CustomerName, Customer>();
  private protocols = 0;

  constructor(options: WorldOptions = {}) {
    const { customer, switches, now } = worldOptions.parse(options);
    this.signsIn = customer;
    this.switches = switches;
    this.lead = now ? now.getTime() - Date.now() : 0;
  }

  now = () => new Date(Date.now() + this.lead);

  /** Days go by in this world alone. */
  pass(days: number) {
    this.lead += days * 86_400_000;
  }

  handle = (request: Request) => handle(this, request);

  customer(name: CustomerName): Customer {
    const customer = this.known.get(name) ?? createCustomer(name, this.now());
    this.known.set(name, customer);
    return customer;
  }

  /** Everybody who has been seen so far, and their contracts. */
  customers = () => [...this.known.values()];
  accounts = () => this.customers().flatMap(({ accounts }) => accounts);

  protocol() {
    const now = this.now();
    const date = fullDate(now);
    const day = date.split('/').reverse().join('');
    this.protocols += 1;
    const number = day + String(this.protocols).padStart(6, '0');
    return { number, date, time: clock(now) } satisfies Protocol;
  }

  /** Whatever a customer asks for appears among the requests of the contract. */
  open(account: Account, reason: ServiceRequest['reason'], facts: Partial<ServiceRequest> = {}) {
    const protocol = this.protocol();
    account.requests.unshift({
      requestTheme: 'Solicitação',
      reason,
      status: 'Em andamento',
      protocol: protocol.number,
      opened: this.now(),
      ...facts,
    });
    return protocol;
  }
}
