import { useRef } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';

import { AddonActivationSheets } from '../AddonActivationSheets';
import { AlertAppleUser } from '../AlertAppleUser';
import { exitToUpSelling, openProduct } from '../shortcuts';
import { useAddonActivation } from '../useAddonActivation';
import { useOffersCarousel } from '../useOffersCarousel';
import { ProductsTemplate } from './ProductsTemplate';

/** The Products tab: what the selected contract holds, and what it could hold besides. */
export function ProductsScreen({ navigation }: ScreenProps<'ProductsScreen'>) {
  const errorSheet = useRef<SheetRef>(null);
  const offers = useOffersCarousel(errorSheet);
  const activation = useAddonActivation();

  function navigateToOttOffers() {
    if (deviceInfo.platform === 'ios') offers.setIsVisible(true);
    else void offers.fetchAddonOffers('ProductsStack');
  }

  return (
    <>
      <ProductsTemplate
        onNavigateProductDetail={(product) => openProduct(navigation, product)}
        addonActivation={(product) => void activation.run(product)}
        offers={{
          upgradeEligibility: offers.upgradeEligibilityFlag,
          addonEligibility: offers.addonEligibilityFlag,
          fetchUpDownSelling: () => exitToUpSelling(navigation, 'ProductsStack'),
          navigateToOttOffers,
        }}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={errorSheet}
        onPressPrimary={navigateToOttOffers}
        attemptsRetryTimes={2}
      />
      <AddonActivationSheets activation={activation} />
      <AlertAppleUser
        isVisible={offers.isVisible}
        handleVisibility={() => offers.setIsVisible(false)}
        tagId="modal_oferta_vantel_tv"
      />
      <LoadingOverlay isVisible={offers.loadingAddonConsult || activation.loading} />
    </>
  );
}
