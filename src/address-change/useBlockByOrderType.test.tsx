/*
 * Checks when `useBlockByOrderType` passes an answer on to its callbacks. `ask` starts a request
 * that stays open until the test settles it, and `calls` records the callbacks in order, so a test
 * can move to another screen or change the contract in between.
 */
import { act } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { setContract } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';
import { renderScreen } from '@/test/renderScreen';

import * as services from './changeAddressServices';
import { useBlockByOrderType } from './useBlockByOrderType';

async function ask() {
  const answer = Promise.withResolvers<{ blocked?: boolean }>();
  jest.spyOn(services, 'getBlockByOrderType').mockReturnValue(answer.promise);
  const calls: string[] = [];
  let guard!: ReturnType<typeof useBlockByOrderType>;
  // The component exists to run the hook and expose its result; `void` makes it draw nothing.
  const Screen = () => void (guard = useBlockByOrderType());
  await renderScreen(<Screen />);
  void guard.fetchGetBlockByOrderType('G1', 'altpagamento', {
    onLoading: (isLoading) => calls.push(`loading ${isLoading}`),
    onBlock: () => calls.push('block'),
    onSuccess: () => calls.push('success'),
    onError: () => calls.push('error'),
  });
  return { answer, calls };
}

// An answer without `blocked` counts as an error, not as permission.
test.each([
  [{ blocked: false }, 'success'],
  [{ blocked: true }, 'block'],
  [{}, 'error'],
])('the answer %j is a %s', async (body, outcome) => {
  const { answer, calls } = await ask();
  await act(async () => answer.resolve(body));
  expect(calls).toEqual(['loading true', 'loading false', outcome]);
});

test.each<[string, (answer: PromiseWithResolvers<object>) => void]>([
  ['an answer', ({ resolve }) => resolve({ blocked: true })],
  ['a failure', ({ reject }) => reject(new Error('no network'))],
])('%s waits below another screen, and counts for no other contract', async (what, end) => {
  const { answer, calls } = await ask();
  await act(async () => container.navigate('ProductDetail', {} as never));
  await act(async () => end(answer));
  // Loading has ended, but the outcome is held back while another screen lies on top.
  expect(calls).toEqual(['loading true', 'loading false']);
  await act(async () => container.goBack());
  // The third entry is the outcome, "block" or "error" depending on the case, so only the count is
  // compared.
  expect(calls).toHaveLength(3);

  const other = await ask();
  // The contract changes while the request is open, so its outcome must be dropped.
  await act(async () => store.dispatch(setContract({ gpon: what } as Contract)));
  await act(async () => end(other.answer));
  expect(other.calls).toEqual(['loading true', 'loading false']);
});
