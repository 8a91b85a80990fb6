/*
 * Runs a failing request twice in a row and once more after a pause, counting how often it is
 * really sent.
 */
import { act, renderHook } from '@testing-library/react-native';

import { pause } from '@/test/customer';

import { useRetryableRequest } from './useRetryableRequest';

test('the second half of a double press does not repeat a request that has failed at once', async () => {
  const order = jest.fn(() => Promise.reject(new Error('No network')));
  const { result } = await renderHook(() => useRetryableRequest(order, { sheetDelay: 100 }));
  const press = () => act(() => result.current.run());
  await press();
  await press();
  expect(order).toHaveBeenCalledTimes(1);
  // 150 ms is longer than the sheetDelay of 100, so the next press counts as a new one.
  await pause(150); // the retry sheet is there, and may have been closed
  await press();
  expect(order).toHaveBeenCalledTimes(2);
});
