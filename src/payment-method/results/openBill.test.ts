import type { Invoice } from '@/core/store/records';

import { noticeOf, type OpenBillNotice } from './openBill';

const billet = { paymentMethod: 'billet', barCode: '8467' } as const;
const debit = { paymentMethod: 'dacc' } as const;

test.each<[string, Partial<Invoice>, OpenBillNotice, OpenBillNotice | undefined]>([
  ['a billet to pay', { ...billet, isBilletValid: true }, 'generateBillet', 'showBillet'],
  ['a debit to come', { ...debit, isBilletValid: true }, 'generateBillet', undefined],
  ['a late billet', { ...billet, isOverdued: true }, 'generateBillet', 'generateBillet'],
  ['a late debit', { ...debit, isOverdued: true }, 'generateBillet', 'generateBillet'],
  [
    'a late bill with its new billet',
    { ...billet, isOverdued: true, isBilletValid: true },
    'generateBillet',
    undefined,
  ],
  [
    'a late billet that banks still take',
    { ...billet, isOverdued: true, isBilletValid: true, bankSlipDue: '20/12/2026' },
    'generateBillet',
    'generateBillet',
  ],
  [
    'a late bill, before a card',
    { ...billet, isOverdued: true },
    'mayChargeAgain',
    'mayChargeAgain',
  ],
])('%s is reminded of by what can be done', (_, bill, overdueNotice, expected) =>
  expect(noticeOf(bill as Invoice, bill.isOverdued, overdueNotice)).toBe(expected),
);
