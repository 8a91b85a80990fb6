import { act } from '@testing-library/react-native';

import * as browser from '@/core/platform/browser';
import * as links from '@/core/platform/links';

/**
 * The hosted page stays open until the app closes it; what it sends reaches everybody who listens.
 * `leave` brings an Android app to the front with the page still open behind it.
 */
export function playCardPage() {
  const listeners = new Set<(link: string) => void>();
  const pages: string[] = [];
  let leave = () => {};
  jest.spyOn(links, 'onAppLink').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  jest.spyOn(browser, 'closeBrowser').mockImplementation(() => leave());
  jest.spyOn(browser, 'openBrowser').mockImplementation((page) => {
    pages.push(page);
    return new Promise((resolve) => {
      leave = () => resolve({ type: 'dismiss' });
    });
  });
  const send = (link: string) =>
    act(async () => [...listeners].forEach((listener) => listener(`portavo://${link}`)));
  return { pages, send, leave: () => act(async () => leave()) };
}
