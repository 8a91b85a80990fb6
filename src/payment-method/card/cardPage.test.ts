import * as browser from '@/core/platform/browser';
import * as links from '@/core/platform/links';

import { openCardPage } from './cardPage';

type Result = Awaited<ReturnType<typeof browser.openBrowser>>;

let close: (type: Result['type']) => Promise<void>;
const listeners = new Set<(link: string) => void>();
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
          await jest.advanceTimersByTimeAsync(0);
        };
      }),
  );
});

test('the one who opened the page takes its answer, once', () => {
  const [earlier, taker] = [open(), open()];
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

  const returned = open();
  await close('dismiss'); // by the system, a moment before the link arrives
  receive('portavo://creditcard/success/generic');
  expect(returned).toHaveBeenCalledTimes(1);

  const late = open();
  await close('dismiss');
  await jest.advanceTimersByTimeAsync(60_000);
  receive('portavo://creditcard/success/generic');
  expect(late).not.toHaveBeenCalled();
});
