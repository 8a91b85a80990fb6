import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

import type { World } from '../../simulator/world';
import { usePaymentManagement } from './usePaymentManagement';

const path = '/login/paymentInfo';
const selected = () => store.getState().contract.contract;

type Answer = Partial<Parameters<World['scripted']['add']>[0][0]>;

async function managePayments(given: Answer | (() => Answer)) {
  const world = await openApp();
  const answer = typeof given === 'function' ? given() : given;
  world.scripted.add([{ method: 'GET', path, times: 0, ...answer }]);
  const { result } = await renderHook(usePaymentManagement, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const fetch = () => result.current.fetchPaymentManagement();
  const load = () => act(fetch);
  await load();
  return { fetch, load, world, getState: () => result.current.paymentManagementState };
}

test('fresh data replaces the contracts, save the billing types that are known', async () => {
  let before: Partial<Contract> = {};
  const { getState } = await managePayments(() => {
    before = selected()!;
    const renewed = { ...before, billingType: 'Novo Pré Pago', price: 1 };
    const other = { ...store.getState().contract.contracts[1], billingType: undefined };
    return { body: { contracts: [renewed, other, { gpon: 'NEW' }] } };
  });
  expect(getState()).toMatchObject({ loading: false, error: false, empty: false });
  expect(selected()).toEqual({ ...before, price: 1 });
  const types = store.getState().contract.contracts.map(({ billingType }) => billingType);
  expect(types).toEqual([before.billingType, 'Pré pago', undefined]);
});

test.each([
  [
    'another customer',
    { body: { contracts: [{ gpon: 'OTHER' }] } },
    { empty: false, error: false },
  ],
  ['no contracts', { body: { contracts: [] } }, { empty: true, error: false }],
  ['nothing', { body: '' }, { empty: true, error: true, networkCallErrorCount: 1 }],
  ['no answer', { status: 500 }, { empty: false, error: true, networkCallErrorCount: 1 }],
])('%s: what is shown stays', async (_, answer, state) => {
  const { getState } = await managePayments(answer);
  expect(getState()).toMatchObject({ ...state, loading: false });
  expect(selected()?.title).toBe('Casa');
});

test('failures are counted until the next answer', async () => {
  const { load, world, getState } = await managePayments({ status: 500 });
  await load();
  expect(getState()).toMatchObject({ error: true, networkCallErrorCount: 2 });
  world.scripted.add([{ method: 'GET', path, body: { contracts: [] } }]);
  await load();
  expect(getState()).toMatchObject({ error: false, networkCallErrorCount: 0 });
});

test('the late failure of an earlier request does not replace what a newer one has loaded', async () => {
  const { fetch, world, getState } = await managePayments({});
  world.scripted.add([{ method: 'GET', path, status: 500, delayMs: 300 }]);
  await act(() => Promise.all([fetch(), fetch()]));
  expect(getState()).toMatchObject({ error: false, loading: false });
});
