import { client } from '../http/client';
import type { Contract, InitialInfo, InventoryProduct, ProductInventory } from '../store/records';
import { store } from '../store/store';
import { fetchCurrentUserInitialinfo, setInitialInfo } from './initialInfo';
import { isRedirected, redirectOf } from './legacyRedirect';
import { createSession } from './session';

const product = { gpon: 1, description: 'Fibra', addressFull: '', knownStatus: true };
const inventory = (facts: Partial<ProductInventory>, count = 1): ProductInventory => ({
  fibraPORTAVO: true,
  hasOnlyUnknownStatus: false,
  hasLegacy: false,
  hasUnknownStatus: false,
  products: Array.from({ length: count }, () => product),
  ...facts,
});

test.each<[string, ProductInventory, string | undefined]>([
  ['fibre alone', inventory({}), undefined],
  [
    'no fibre of ours, whatever else',
    inventory({ fibraPORTAVO: false, hasLegacy: true }),
    'ONLY_LEGACY',
  ],
  ['one of unknown status', inventory({ hasOnlyUnknownStatus: true }), 'ONLY_UNKNOWN_STATUS'],
  ['two that only count as unknown', inventory({ hasOnlyUnknownStatus: true }, 2), undefined],
  [
    'two of unknown status',
    inventory({ hasOnlyUnknownStatus: true, hasUnknownStatus: true }, 2),
    'MULTI_STATUS_PRODUCTS',
  ],
  ['an older one beside the fibre', inventory({ hasLegacy: true }), 'MULTI_STATUS_PRODUCTS'],
  ['an older one without any product', inventory({ hasLegacy: true }, 0), undefined],
])('customers with %s', (_, products, expected) => {
  expect(redirectOf(products)?.type).toBe(expected);
});

test("a contract's billing type comes from the inventory, else from its own bill", async () => {
  const bill = { gpon: '2', billingType: 'Pré pago' };
  const contracts = [
    { gpon: '1', paymentInfo: [] },
    { gpon: '2', paymentInfo: [bill] },
    { gpon: '3' },
  ];
  const products = [{ ...product, billingType: 'Novo Pré Pago' } as InventoryProduct];
  await setInitialInfo(
    { contracts: contracts as unknown as Contract[] } as InitialInfo,
    inventory({ products }),
  );
  const filled = store.getState().contract.contracts;
  expect(filled.map(({ billingType }) => billingType)).toEqual([
    'Novo Pré Pago',
    'Pré pago',
    undefined,
  ]);
});

test('whoever has chosen a product for the main app stays there when his data is loaded again, until his fibre is gone', async () => {
  const answer = { userInfo: {}, contracts: [], productInventory: inventory({ hasLegacy: true }) };
  client.defaults.adapter = 'fetch';
  client.defaults.env = { fetch: async () => Response.json(answer) };
  const session = createSession();
  await fetchCurrentUserInitialinfo(session, null);
  expect(isRedirected(session)).toBe(true);

  session.dispatch({ type: 'RESET_LEGACY' });
  await fetchCurrentUserInitialinfo(session, null);
  expect(isRedirected(session)).toBe(false);
  expect(session.getState()).toMatchObject({ isSignedIn: true, isLoading: false });

  answer.productInventory.fibraPORTAVO = false;
  await fetchCurrentUserInitialinfo(session, null);
  expect(session.getState().showOnlyLegacy).toBe(true);
});

test('a load that gets no answer counts like any failure', async () => {
  client.defaults.adapter = 'fetch';
  client.defaults.env = { fetch: () => Promise.reject(new TypeError('fetch failed')) };
  const session = createSession();
  for (let tries = 0; tries < session.settings.maxRetries; tries++) {
    await fetchCurrentUserInitialinfo(session, null);
  }
  expect(session.getState()).toMatchObject({
    fetchingInitialInfoError: true,
    isEnabledToStartLogin: false,
    fetchErrorCount: 3,
  });
});
