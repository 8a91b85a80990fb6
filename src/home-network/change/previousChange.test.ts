/*
 * Checks, on a mocked clock and through the real storage module, when the flag of a recent change
 * counts.
 */
import { storage } from '@/core/storage/storage';

import {
  getPreviousChangeNetInfoAsyncStorage as read,
  setPreviousChangeNetInfoAsyncStorage as write,
} from './previousChange';

const KEY = 'hasPreviousNetChangeInfo';

test('the flag holds for five minutes to the millisecond, and is then deleted', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  await write(true);
  // Written at 1000, the flag expires at 1000 + 300000 = 301000, and that last millisecond still
  // counts.
  now.mockReturnValue(301_000);
  expect(await read()).toBe(true);
  now.mockReturnValue(301_001);
  expect(await read()).toBe(false);
  expect(await storage.get(KEY)).toBeNull();
});

test.each(['{"value":tr', 'null', 'true', '{"value":true}'])(
  'a stored %s counts as absent',
  async (text) => {
    await storage.set(KEY, text);
    expect(await read()).toBe(false);
  },
);
