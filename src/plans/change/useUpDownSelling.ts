import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { tagNames } from '@/core/navigation/tagConstants';
import { withinSession } from '@/core/session/tokenRecord';
import { useSelector } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { fetchAllOffers, fetchUpgradeOffers } from '../planServices';
import { fetchPaymentCompliance } from './paymentCompliance';

/** Fetches the offers and the state of the bills, and leads on to what the customer can do. */
export function useUpDownSelling({ navigation, route }: ScreenProps<'UpDownSellingLoading'>) {
  const { isUpgrade, prevScreen, productDetail } = route.params;
  const { isCancelationEnabled = false, isEnableChangePlan = true } = route.params;
  const contract = useSelector((state) => state.contract.contract);

  async function fetchOptions() {
    const fetchOffers = isUpgrade ? fetchUpgradeOffers : fetchAllOffers;
    const catalog = await withinSession(fetchOffers(contract?.gpon ?? ''));
    const { isAvailable, resource, offerDetailTexts } = catalog;
    if (typeof catalog !== 'object' || (isAvailable && !Array.isArray(resource?.offers)))
      throw new Error('The offers cannot be read');
    return {
      infoData: isAvailable && isEnableChangePlan ? resource : undefined,
      offerDetailTexts,
      compliantPayment: await fetchPaymentCompliance(contract, productDetail),
    };
  }

  function leadOn(options?: Awaited<ReturnType<typeof fetchOptions>>) {
    const { infoData, offerDetailTexts, compliantPayment } = options ?? {};
    const choice = { productDetail, compliantPayment, isCancelationEnabled };
    if (infoData && isUpgrade) {
      const offers = { infoData, offerDetailTexts, compliantPayment, prevScreen };
      navigation.navigate('UpDownSelling', { ...offers, offerFilter: 'upSelling' });
    } else if (infoData) {
      navigation.navigate('SelectBroadBandScreen', { ...choice, infoData, offerDetailTexts });
    } else if (isCancelationEnabled) {
      navigation.navigate('SelectBroadBandScreen', { ...choice, tagName: tagNames.whatYouWannaDo });
    } else {
      navigateAndClearStack(navigation, 'UpDownSellingFeedback', { type: 'PLAN_CHANGE_ERROR' });
    }
  }

  // Only the way to a faster plan offers a retry; a product is managed with whatever is left.
  const { run, refRBSheet } = useRetryableRequest(
    () => (isUpgrade ? fetchOptions() : fetchOptions().catch(() => undefined)),
    { onAnswer: leadOn },
  );
  return { fetchUpDownSelling: run, errorSheet: refRBSheet };
}
