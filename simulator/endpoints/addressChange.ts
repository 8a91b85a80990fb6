import { z } from 'zod';

import { isBlocked } from '../company/orders.ts';
import { type Endpoints, forCustomer, gpon, refuse } from '../endpoint.ts';

export const addressChange = {
  'GET /up-cross-down/incompatibleOrders/validate': forCustomer({
    headers: z.looseObject({
      ordertype: z.enum([
        'mudancaendereco',
        'inclusaoaddon',
        'altpagamento',
        'desbloqueio',
        'migracao',
      ]),
      contractid: gpon,
    }),
    answer({ customer, headers }) {
      const account = customer.accounts.find((other) => other.gpon === headers.contractid);
      if (!account) return refuse('headers.contractid: no contract of the customer');
      return { blocked: isBlocked(account, headers.ordertype) };
    },
  }),
} satisfies Endpoints;
