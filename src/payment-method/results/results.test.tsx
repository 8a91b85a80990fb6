import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';
import { findFaultyResults, type Visit } from '@/test/resultVisits';

import type { World } from '../../../simulator/world.ts';
import { daccRegistrationFeedbackConfig } from './daccNotices';
import { config as daccRequests } from './daccRequests';
import { config as daccResults } from './daccResults';
import { fixedResults } from './fixedResults';
import { config as methodResults } from './methodResults';

const protocol = { number: '20261226000123', date: '26/12/2026', time: '10:42' };

/** Every result, with all that a caller can pass or with as little as possible. */
const visits = (hasAll: boolean): Visit[] => [
  ...Object.keys(fixedResults).map((name) => ({
    path: ['ChangePaymentMethodStack', name],
    params: hasAll ? { protocol, response: { protocol }, bankName: 'Banco do Brasil' } : undefined,
  })),
  ...Object.keys(methodResults).map((type) => ({
    path: ['FeedbackChangePaymentMethod'],
    params: { type, userInfo: hasAll ? store.getState().contract.contract : undefined },
  })),
  ...Object.keys(daccResults).map((type) => ({
    path: ['ChangePaymentMethodStack', 'FeedbackChangePaymentDacc'],
    params: { type, ...(hasAll && { protocol }) },
  })),
  ...Object.keys(daccRequests).map((type) => ({
    path: ['DaccRequestHistoryDetails'],
    params: { type, ...(hasAll && { bank: 'Caixa', ag: '0123', cc: '00123456789-4' }) },
  })),
  ...Object.keys(daccRegistrationFeedbackConfig).map((type) => ({
    path: ['DaccRegistrationFeedBack'],
    params: { type, contractId: store.getState().contract.contract?.gpon },
  })),
];

test('a business customer can read and leave every result', async () => {
  await openApp({ customer: 'padaria' });
  expect(await findFaultyResults(visits(true))).toEqual({});
});

test('so can a private one without bills, when the caller knows next to nothing', async () => {
  const withoutBills = (world: World) => {
    for (const account of world.customer('maria').accounts) account.bills = [];
  };
  await openApp({ customer: 'maria', before: withoutBills });
  expect(store.getState().contract.contract?.paymentInfo).toEqual([]);
  expect(await findFaultyResults(visits(false))).toEqual({});
});
