/*
 * Moves on what otherwise needs waiting: tokens, days and orders.
 */
import { completeOrders } from '../company/orders.ts';
import type { Topic } from '../topic.ts';

export const time = {
  title: 'Time and sessions',
  events: {
    accessTokensExpire: (world) => world.sessions.expire(false),
    // Unlike the event above, this also makes the refresh tokens useless, so only a new sign-in
    // helps.
    sessionsExpire: (world) => world.sessions.expire(true),
    dayPasses: (world) => world.pass(1),
    ordersAreDone: (world) =>
      world.accounts().forEach((account) => completeOrders(account, world.now())),
  },
} satisfies Topic;
