import type { Inside } from '@/core/navigation/navigation';
import { refreshContracts } from '@/core/session/initialInfo';
import { setAddonInfoPurchase } from '@/core/store/purchaseAddonSlice';
import type { AddonPurchaseInfo, Contract, FttrStatus } from '@/core/store/records';
import { store } from '@/core/store/store';
import { purchaseAddonProtocol } from '@/payment-method/cardServices';
import { getProtocolNavigationParamsToAddonSuccessPurchase } from '@/ui/results/protocolRows';

const successScreens = {
  hasFTTR: 'AddonsSuccessOnlyFTTRFeedback',
  hasFttrAndOtherAddons: 'AddonsSuccessFTTRWithOthersFeedback',
  others: 'AddonsSuccessFeedback',
} as const;

type Purchase = { infoPurchase: AddonPurchaseInfo | null; fttrStatus: FttrStatus };

/**
 * Completes an add-on order, and answers the screen of `UpDownSellingStack` that tells so.
 * It may be repeated: the company completes an order once.
 */
export async function completeAddonOrder(
  contract: Contract | undefined,
  { infoPurchase, fttrStatus }: Purchase,
): Promise<Inside> {
  const { orderNumber, products } = infoPurchase ?? {};
  const { protocol } = await purchaseAddonProtocol(true, { ...contract, orderNumber });
  if (!protocol?.number) throw new Error('The order has no protocol');
  const begun = store.getState().purchaseAddon.infoPurchase;
  if (begun?.orderNumber === orderNumber) store.dispatch(setAddonInfoPurchase(null)); // or it is the next one
  void refreshContracts();
  const wifiExtension = fttrStatus === '' ? '' : fttrStatus.hasFTTR;
  return {
    screen: successScreens[wifiExtension || 'others'],
    params: getProtocolNavigationParamsToAddonSuccessPurchase({ ...protocol, products }),
  };
}
