import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import {
  type Inside,
  type Navigation,
  navigateAndClearStack,
  type Routes,
} from '@/core/navigation/navigation';
import { inFront, useNewest } from '@/core/navigation/useNewest';
import { useAuthentication } from '@/core/session/Authentication';
import { withinSession } from '@/core/session/tokenRecord';
import type { Contract, Gpon } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { fetchAddons, getBroadBandStatus } from './addons/addonServices';

type Tab = Routes['AddonsShowcaseScreen']['prevScreen'];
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

/** The showcase, or why there is none. */
async function firstScreen(gpon: Gpon, prevScreen: Tab): Promise<Inside> {
  if ((await withinSession(getBroadBandStatus()))?.isCancelling === true)
    return { screen: 'AddonsFeedbackCanceled' };
  const infoData = await fetchAddons(gpon);
  if (infoData.isOffersEmpty) return { screen: 'AddonsFeedbackNoAddonsAvailable' };
  if (!infoData.SVA && !infoData.SVOD) throw new Error('The answer is no catalogue');
  return { screen: 'AddonsShowcaseScreen', params: { infoData, prevScreen } };
}

/** What the selected contract may be offered, and the way to the add-ons. The host's sheet offers a retry. */
export function useOffersCarousel(refRBSheet: RefObject<SheetRef | null>) {
  const navigation = useNavigation<Navigation>();
  const contract: Partial<Contract> = useSelector((state) => state.contract.contract) ?? {};
  const { userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const begin = useNewest();
  const [loadingAddonConsult, setLoadingAddonConsult] = useState(false);
  /** The host's notice on iOS, where add-ons are not sold. */
  const [isVisible, setIsVisible] = useState(false);

  async function fetchAddonOffers(prevScreen: Tab) {
    const isCurrent = begin();
    setLoadingAddonConsult(true);
    const next = await firstScreen(contract.gpon ?? '', prevScreen).catch(() => undefined);
    setLoadingAddonConsult(false);
    await inFront(navigation);
    if (!isCurrent()) return;
    if (next) navigateAndClearStack(navigation, 'UpDownSellingStack', next);
    else refRBSheet.current?.open();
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
