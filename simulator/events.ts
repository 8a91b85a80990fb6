import { z } from 'zod';

import { answerDebit } from './company/bankDebit.ts';
import { completeOrders } from './company/orders.ts';
import type { World } from './world.ts';

/** What happens at the company, at the banks or in time while the app is open. */
const events = {
  accessTokensExpire: (world) => world.sessions.expire(false),
  sessionsExpire: (world) => world.sessions.expire(true),
  dayPasses: (world) => world.pass(1),
  ordersAreDone: (world) => world.accounts().forEach(completeOrders),
  billsArePaid(world) {
    for (const account of world.accounts()) {
      account.blockType = undefined;
      for (const bill of account.bills) bill.paidOn ??= world.now();
    }
  },
  billetsAreMade(world) {
    for (const { bills } of world.accounts())
      for (const bill of bills) bill.isBilletBeingMade = false;
  },
  banksAgree: (world) => world.accounts().forEach((account) => answerDebit(account, 'accepted')),
  banksRefuse: (world) => world.accounts().forEach((account) => answerDebit(account, 'refused')),
} satisfies Record<string, (world: World) => void>;

export type CompanyEvent = keyof typeof events;
export const eventNames = Object.keys(events) as [CompanyEvent, ...CompanyEvent[]];
export const companyEvent = z.strictObject({ event: z.enum(eventNames) });

export const happen = (world: World, event: CompanyEvent) => events[event](world);
