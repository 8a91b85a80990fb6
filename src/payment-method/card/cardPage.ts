import type { RefObject } from 'react';

import { type ParsedDeepLink, parseLink } from '@/core/navigation/parseLink';
import { closeBrowser, openBrowser } from '@/core/platform/browser';
import { onAppLink } from '@/core/platform/links';

/** On Android the app comes back a moment before the link that brought it back. */
const LINK_DELAY = 3000;

let stopWaiting = () => {};

/**
 * Opens a hosted card page and hands the link with which it ends to `taker`, once.
 * A card link that no open page of this app can have sent reaches nobody.
 */
export async function openCardPage(
  address: string,
  taker: RefObject<((link: ParsedDeepLink) => void) | undefined>,
) {
  stopWaiting();
  const stop = onAppLink((link) => {
    const parsed = parseLink(link);
    if (parsed.type !== 'creditcard') return;
    stop();
    closeBrowser();
    taker.current?.(parsed);
  });
  stopWaiting = stop;
  try {
    const { type } = await openBrowser(address);
    if (type === 'cancel') stop();
    else setTimeout(stop, LINK_DELAY);
  } catch (failure) {
    stop();
    throw failure;
  }
}
