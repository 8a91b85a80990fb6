import type { RefObject } from 'react';

import { toBase64 } from '@/core/format/base64';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import { type ParsedDeepLink, parseLink } from '@/core/navigation/parseLink';
import { closeBrowser, openBrowser } from '@/core/platform/browser';
import { onAppLink } from '@/core/platform/links';

import { getSessionId, getSessionInfoHub, type HubBody } from '../cardServices';
import { type CardPage, forgetCardPage, keepCardPage, takeCardPage } from './pendingPage';

const { URL } = ENV_CONSTANTS;

/** Who has opened a page and waits for its answer; nobody, once that screen is gone. */
type Taker = RefObject<((link: ParsedDeepLink) => void) | undefined>;

const nothing = () => {};
let stopWaiting = nothing;

/**
 * Opens a hosted card page and hands the link with which it ends to `taker`, once.
 * A card link that no open page of this app can have sent reaches nobody.
 */
export async function openCardPage(address: string, page: CardPage, taker: Taker) {
  stopWaiting();
  keepCardPage(page);
  let wasLeft = false;
  const stopListening = onAppLink((link) => {
    const parsed = parseLink(link);
    if (parsed.type !== 'creditcard') return;
    const answer = () => taker.current?.(parsed);
    // Back in the app, the customer may have signed out or chosen another contract: the mark knows.
    if (wasLeft && taker.current) void takeCardPage().then((kept) => kept && answer());
    stop();
    closeBrowser();
    if (!wasLeft) answer();
  });
  const stop = () => {
    stopListening();
    if (stopWaiting !== stop) return; // another page is open by now
    stopWaiting = nothing;
    forgetCardPage();
  };
  stopWaiting = stop;
  try {
    const { type } = await openBrowser(address);
    if (type === 'cancel') stop();
    // Android says this whenever the app comes to the front, also with the page still open behind it.
    else wasLeft = true;
  } catch (failure) {
    stop();
    throw failure;
  }
  return 'open' as const;
}

/** A page of the payment gateway carries the whole session in its address. Prepared too late, it opens for nobody. */
export async function openBrowserForCreditCardHub(
  page: CardPage,
  body: HubBody,
  taker: Taker,
  isWanted: () => boolean,
) {
  const session = toBase64(JSON.stringify(await getSessionInfoHub(page.scope, body)));
  const address = `${URL.CREDIT_CARD_INSERTION_HUB}/${session}/${page.scope}`;
  return isWanted() ? openCardPage(address, page, taker) : undefined;
}

export async function openBrowserForCreditCard(
  page: CardPage,
  params: object | undefined,
  taker: Taker,
  isWanted: () => boolean,
) {
  const address = page.scope === 'payment' ? URL.PURCHASE_ADDON_CC : URL.CREDIT_CARD_INSERTION;
  const session = await getSessionId(page.scope, params);
  return isWanted() ? openCardPage(`${address}/${session}`, page, taker) : undefined;
}
