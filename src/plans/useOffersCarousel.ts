import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';
import type { Contract } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { fetchAddons, getBroadBandStatus } from './addonServices';

type Switches = ReturnType<typeof useRemoteConfig>['getConfigAsBoolean'];

function canBuyAddons(contract: Partial<Contract>, isCompany: boolean, isOn: Switches) {
  const sellsServices = isOn(configNames.ENABLE_PURCHASE_ADDON_SVA);
  const sellsAddons = sellsServices || isOn(configNames.ENABLE_PURCHASE_ADDON_SVOD);
  const mayUse = {
    creditcard: configNames.ENABLE_PURCHASE_ADDON_CC,
    dacc: configNames.ENABLE_PURCHASE_ADDON_BILLET_DACC,
    billet: configNames.ENABLE_PURCHASE_ADDON_BILLET_DACC,
  };
  const { paymentType } = contract.paymentMethod ?? {};
  return (
    contract.status === 'active' &&
    contract.compliantPayment === true &&
    !contract.blockType &&
    contract.isProvisioning === false &&
    (sellsServices || contract.products?.some(({ name }) => name === 'Vantel Básico') === true) &&
    (!sellsAddons || !isCompany || isOn(configNames.ENABLE_ADDON_SHOWCASE_PME_F32315)) &&
    paymentType !== undefined &&
    paymentType in mayUse &&
    isOn(mayUse[paymentType])
  );
}

/** What the selected contract may be offered, and the way to the add-ons. The host's sheet offers a retry. */
export function useOffersCarousel(refRBSheet: RefObject<SheetRef | null>) {
  const navigation = useNavigation<Navigation>();
  const contract: Partial<Contract> = useSelector((state) => state.contract.contract) ?? {};
  const { userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const [loadingAddonConsult, setLoadingAddonConsult] = useState(false);
  /** The host's notice on iOS, where add-ons are not sold. */
  const [isVisible, setIsVisible] = useState(false);

  async function openOffers(prevScreen: string) {
    if ((await getBroadBandStatus())?.isCancelling === true) {
      navigateAndClearStack(navigation, 'UpDownSellingStack', { screen: 'AddonsFeedbackCanceled' });
      return;
    }
    const infoData = await fetchAddons(contract.gpon ?? '');
    navigateAndClearStack(
      navigation,
      'UpDownSellingStack',
      infoData.isOffersEmpty
        ? { screen: 'AddonsFeedbackNoAddonsAvailable' }
        : { screen: 'AddonsShowcaseScreen', params: { infoData, prevScreen } },
    );
  }

  async function fetchAddonOffers(prevScreen: string) {
    setLoadingAddonConsult(true);
    await openOffers(prevScreen).catch(() => refRBSheet.current?.open());
    setLoadingAddonConsult(false);
  }

  return {
    fetchAddonOffers,
    loadingAddonConsult,
    addonEligibilityFlag: canBuyAddons(contract, userInfo?.isCompany === true, getConfigAsBoolean),
    upgradeEligibilityFlag:
      contract.isProvisioning === false &&
      contract.changePlanEligibility === true &&
      getConfigAsBoolean(configNames.ENABLE_UP_SELLING),
    isVisible,
    setIsVisible,
  };
}
