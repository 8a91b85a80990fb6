import { setInitialInfoRedux } from '@/core/store/contractActions';
import { setAddonInfoPurchase } from '@/core/store/purchaseAddonSlice';
import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';

import { keepCardPage, takeCardPage } from './pendingPage';

const hold = (gpon: string) => {
  const contract = { gpon } as Contract;
  store.dispatch(setInitialInfoRedux({ contracts: [contract] }, contract));
};
const page = { scope: 'migrar-cliente', orderNumber: 'ORD-1' } as const;

afterEach(() => jest.useRealTimers());

test.each([
  ['soon after', 5, 'GP1', page],
  ['too late', 60, 'GP1', undefined],
  ['to somebody else', 5, 'GP2', undefined],
] as const)('a card page that answers %s', async (_, minutes, gpon, expected) => {
  jest.useFakeTimers({ now: 0, doNotFake: ['setImmediate', 'nextTick'] });
  hold('GP1');
  keepCardPage(page);
  jest.setSystemTime(minutes * 60_000);
  hold(gpon);
  const taken = await takeCardPage();
  expect(taken && { scope: taken.scope, orderNumber: taken.orderNumber }).toEqual(expected);
  expect(await takeCardPage()).toBeUndefined();
});

test('a page on which the card is changed leaves a purchase as it stands', async () => {
  hold('GP1');
  keepCardPage(page);
  const paid = { orderNumber: 'ORD-2', products: ['Wavio'], payment: 'confirmed' as const };
  store.dispatch(setAddonInfoPurchase(paid));
  expect(await takeCardPage()).toMatchObject(page);
  expect(store.getState().purchaseAddon.infoPurchase).toBe(paid);
});
