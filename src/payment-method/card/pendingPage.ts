import { storage } from '@/core/storage/storage';
import { switchContract } from '@/core/store/contractActions';
import { setAddonInfoPurchase, setFTTRFeedback } from '@/core/store/purchaseAddonSlice';
import type { AddonPurchaseInfo, CardScope, FttrStatus, Gpon } from '@/core/store/records';
import { store } from '@/core/store/store';

import type { OrderNumber } from '../orders/changeOrderModels';

/** What a card page has been opened for. */
export type CardPage = {
  scope: CardScope;
  /** Of the open change order, when the contract moves to card. */
  orderNumber?: OrderNumber;
};

type KeptPage = CardPage & {
  gpon: Gpon;
  infoPurchase: AddonPurchaseInfo | null;
  fttrStatus: FttrStatus;
  openedAt: number;
};

const KEY = 'openCardPage';
const LIFETIME = 30 * 60 * 1000;
const ignore = () => {};

/** A phone short of memory ends the app below an open page, whose answer then starts the app anew. */
export function keepCardPage(page: CardPage) {
  const { contract, purchaseAddon } = store.getState();
  const { infoPurchase, fttrStatus } = purchaseAddon;
  const gpon = contract.contract?.gpon ?? '';
  const kept: KeptPage = { ...page, gpon, infoPurchase, fttrStatus, openedAt: Date.now() };
  storage.setObject(KEY, kept).catch(ignore);
}

export const forgetCardPage = () => void storage.remove(KEY).catch(ignore);

/** The page that was open when the app ended, once; the customer's work goes on where it stood. */
export async function takeCardPage(): Promise<CardPage | undefined> {
  const kept = await storage.getObject<KeptPage>(KEY).catch(() => null);
  forgetCardPage();
  if (!kept || Date.now() - kept.openedAt > LIFETIME) return undefined;
  if (!store.dispatch(switchContract(kept.gpon))) return undefined;
  if (kept.scope !== 'payment') return kept; // a purchase that waits meanwhile is not its business
  const { infoPurchase } = kept;
  store.dispatch(setAddonInfoPurchase(infoPurchase && { ...infoPurchase, payment: 'asked' }));
  store.dispatch(setFTTRFeedback(kept.fttrStatus));
  return kept;
}
