import { z } from 'zod';

import { requestOf } from '../company/answers.ts';
import { type Endpoints, forCustomer, gpon, refuse } from '../endpoint.ts';

export const repairs = {
  'POST /customer-care/customerRequests/history': forCustomer({
    body: z.strictObject({ cdContrato: gpon }),
    answer({ world, customer, body }) {
      const account = customer.accounts.find((other) => other.gpon === body.cdContrato);
      if (!account) return refuse('body.cdContrato: no contract of the customer');
      const now = world.now();
      const customerRequests = account.requests.map((request) => requestOf(request, now));
      return { crStatus: '0000', customerRequests };
    },
  }),
} satisfies Endpoints;
