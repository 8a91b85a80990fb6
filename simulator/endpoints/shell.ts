import { alertsOf } from '../company/alerts.ts';
import { type Endpoints, forCustomer } from '../endpoint.ts';

export const shell = {
  'GET /up-cross-down/userInfo/alerts': forCustomer({
    answer: ({ world, customer }) => ({ blockMessages: alertsOf(customer, world.now()) }),
  }),
} satisfies Endpoints;
