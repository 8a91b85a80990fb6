/*
 * Tests who receives the answer of the card page and for how long a link may still count as one.
 * Browser and app links are replaced by fakes: open starts a page, receive plays an incoming link,
 * and close ends the browser with a given result. Time is faked too, so waits of many minutes pass
 * at once.
 */
import * as browser from '@/core/platform/browser';
import * as links from '@/core/platform/links';
import { storage } from '@/core/storage/storage';
import { setPaymentData, switchContract } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';

import { openCardPage } from './cardPage';

type Result = Awaited<ReturnType<typeof browser.openBrowser>>;

/**
 * Set by the fake browser when a page opens, so open must come before close; after two pages it
 * closes the later one.
 */
let close: (type: Result['type']) => Promise<void>;
const listeners = new Set<(link: string) => void>();
/**
 * The copy limits the round to those listening when the link arrived, even if one of them
 * unsubscribes or adds another meanwhile.
 */
const receive = (link: string) => [...listeners].forEach((listener) => listener(link));
const open = () => {
  const taker = jest.fn();
  void openCardPage('https://pages/card', { scope: 'troca-cartao' }, { current: taker });
  return taker;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(links, 'onAppLink').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  jest.spyOn(browser, 'closeBrowser').mockImplementation(() => {});
  jest.spyOn(browser, 'openBrowser').mockImplementation(
    () =>
      new Promise((resolve) => {
        close = async (type) => {
          resolve({ type } as Result);
          // Lets the code that awaits the browser run on before the test continues.
          await jest.advanceTimersByTimeAsync(0);
        };
      }),
  );
});

test('the one who opened the page takes its answer, once', () => {
  const [earlier, taker] = [open(), open()];
  // Not a card link, so it must neither be passed on nor use up the single answer.
  receive('portavo://pagamentos');
  receive('portavo://creditcard/success/generic');
  receive('portavo://creditcard/success/generic');
  expect(earlier).not.toHaveBeenCalled();
  expect(taker).toHaveBeenCalledTimes(1);
  expect(taker).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'creditcard', values: ['success', 'generic'] }),
  );
});

test('a card link is heeded only while a page can have sent it', async () => {
  const given = open();
  await close('cancel'); // by the customer
  receive('portavo://creditcard/success/generic');
  expect(given).not.toHaveBeenCalled();
});

// Unlike "cancel", "dismiss" leaves the page's answer welcome for a while: after 10 minutes it
// still counts, after 31 it does not. Clearing the storage ends the wait at once.
test.each([
  ['a moment later', () => jest.advanceTimersByTimeAsync(100), 1],
  ['after a look at the app', () => jest.advanceTimersByTimeAsync(10 * 60_000), 1],
  ['when the page has lapsed', () => jest.advanceTimersByTimeAsync(31 * 60_000), 0],
  ['after a sign-out', () => storage.clearAll(), 0],
])('the app has come to the front, and the link arrives %s', async (_, meanwhile, answers) => {
  store.dispatch(setPaymentData({ contracts: [{ gpon: 'GP1' } as Contract] }));
  store.dispatch(switchContract('GP1'));
  const taker = open();
  await close('dismiss');
  await meanwhile();
  receive('portavo://creditcard/success/generic');
  // The answer may come only after pending promises have settled. In the rows that expect none,
  // this gives a wrong one the chance to show.
  await jest.advanceTimersByTimeAsync(0);
  expect(taker).toHaveBeenCalledTimes(answers);
});
