/*
 * Takes a customer from the entry for moving house to the verdict, with the server's answers
 * scripted. `openApp` starts the app for a customer, `start` presses the entry, and `seesResult`
 * waits for the route that carries the verdict. The cases cover the verdicts themselves, the guard
 * for open orders and the retry of a failed request.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { setContract } from '@/core/store/contractActions';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const start = () => userEvent.press(screen.getByText('Mudar o endereço'));
/**
 * The parameters are compared as JSON, since the type may sit in a nested object. The closing
 * quote is part of the text sought, so a longer type that begins alike does not match.
 */
const seesResult = (type: string) =>
  waitFor(() =>
    expect(JSON.stringify(container.getCurrentRoute()?.params)).toContain(`"type":"${type}"`),
  );

test.each([
  ['nina', {}, 'AVOID_BEING_WITHOUT_INTERNET'],
  ['nina', { enable_change_address_F35239: true }, 'HAS_NO_MUDEND'],
  ['padaria', {}, 'HAS_VOIP'],
  ['maria', {}, 'HAS_FINANCIAL_BLOCK'],
  ['tiago', {}, 'FAIL_OPEN_MUDEND'],
] as const)('%s with %j, who wants to move, is led to %s', async (customer, switches, type) => {
  await openApp({ customer, switches });
  await start();
  await seesResult(type);
  expect(container.canGoBack()).toBe(false);
});

test('an open order that stands in the way is told at once', async () => {
  const world = await openApp({ customer: 'carla' });
  await act(async () => store.dispatch(setContract('GP0000000009'))); // is being cancelled
  await start();
  await seesResult('CHANGE_ADDRESS_FAIL_BLOCK_BY_ORDER_TYPE');
  // The guard comes first, so a blocked customer must not cause an eligibility request.
  expect(world.received.some(({ path }) => path.endsWith('Eligibility'))).toBe(false);
});

test.each([
  ['/incompatibleOrders/validate', ['validate', 'validate', 'checkAddressChangeEligibility']],
  [
    '/checkAddressChangeEligibility',
    ['validate', 'checkAddressChangeEligibility', 'checkAddressChangeEligibility'],
  ],
] as const)('a retry after a failure of %s repeats that request alone', async (path, requests) => {
  const empty = { method: 'GET', path, body: '' } as const;
  const world = await openApp({
    customer: 'nina',
    before: ({ scripted }) => scripted.add([empty]),
  });
  await start();
  await userEvent.press(await screen.findByText('Tentar novamente'));
  await seesResult('AVOID_BEING_WITHOUT_INTERNET');
  const sent = world.received.map((request) => request.path.split('/').at(-1)!);
  // Other traffic is filtered out, which leaves the order and number of these two requests.
  expect(sent.filter((name) => (requests as readonly string[]).includes(name))).toEqual(requests);
});
