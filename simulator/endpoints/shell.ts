/*
 * Answers with the signed-in customer's current alerts, after onlyWith has checked the
 * enable_alert_v2 switch.
 */
import { alertsOf } from '../company/alerts.ts';
import { type Endpoints, forCustomer, onlyWith } from '../endpoint.ts';

export const shell = {
  'GET /up-cross-down/userInfo/alerts': forCustomer({
    answer({ world, customer }) {
      onlyWith(world, 'enable_alert_v2');
      return { blockMessages: alertsOf(customer, world.now()) };
    },
  }),
} satisfies Endpoints;
