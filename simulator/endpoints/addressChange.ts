import { z } from 'zod';

import { daysLate } from '../company/bills.ts';
import { isBlocked } from '../company/orders.ts';
import { type Endpoints, forContract, forCustomer, gpon, refuse } from '../endpoint.ts';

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

  'GET /up-cross-down/addressChange/checkAddressChangeEligibility': forContract({
    answer({ world, account }) {
      if (account.bills.some((bill) => daysLate(bill, world.now()) > 0))
        return { isEligible: false, reason: 'HAS_FINANCIAL_BLOCK' };
      if (account.orders.some(({ kind }) => kind === 'address')) return { isEligible: false };
      const hasPhone = account.products.some(({ type }) => type === 'voip');
      return { isEligible: true, reason: hasPhone ? 'HAS_VOIP' : undefined };
    },
  }),
} satisfies Endpoints;
