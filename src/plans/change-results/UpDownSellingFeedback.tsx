import { useEffect, useEffectEvent, useRef } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { configNames, useAnalytics, useRemoteConfig } from '@/hooks';
import { ResultScreen } from '@/ui/results/resultScreen';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { AlertAppleUser } from '../AlertAppleUser';
import type { PlanChangeFeedbackParams } from '../change/planChangeParams';
import { useOffersCarousel } from '../useOffersCarousel';
import { config } from './planResults';
import * as tags from './planResultTags';

function useScreenView({ type, paymentInfo }: PlanChangeFeedbackParams) {
  const analytics = useAnalytics();
  const report = useEffectEvent((shown: typeof type) => {
    if (!Object.hasOwn(tags.screenViews, shown)) return;
    const [name, flow] = tags.screenViews[shown]!;
    if (name !== analytics.currentScreen)
      analytics.changeScreen(name, flow, { payment: paymentInfo?.paymentMean });
    analytics.changeFlow(flow);
  });
  useEffect(() => report(type), [type]);
}

/** How a change of plan has ended; after a success, add-ons may be offered. */
export function UpDownSellingFeedback(props: ScreenProps<'UpDownSellingFeedback'>) {
  const { type } = props.route.params;
  useScreenView(props.route.params);

  const addonSheet = useRef<SheetRef>(null);
  const errorSheet = useRef<SheetRef>(null);
  const onDecline = useRef<() => void>(undefined);
  const offers = useOffersCarousel(errorSheet);
  const { getConfigAsBoolean } = useRemoteConfig();
  const allowStartAddonOffers =
    offers.addonEligibilityFlag &&
    getConfigAsBoolean(configNames.ENABLE_START_FLOW_ADDON_BY_OFFERS);

  function offerAddons(leave: () => void) {
    onDecline.current = leave;
    addonSheet.current?.open();
  }

  const getAddonOffers = () =>
    deviceInfo.platform === 'ios'
      ? offers.setIsVisible(true)
      : offers.fetchAddonOffers('HomeStack');

  return (
    <>
      <ResultScreen
        key={type}
        {...props}
        row={Object.hasOwn(config, type) ? config[type] : undefined}
        extra={{ offerAddons: allowStartAddonOffers ? offerAddons : undefined }}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={errorSheet}
        attemptsRetryTimes={2}
        onPressPrimary={getAddonOffers}
      />
      <DefaultDialogOrganism
        refRBSheet={addonSheet}
        hasCloseIcon={false}
        title={texts.getTakeTheOpportunityToPurchaseAddonsText()}
        titleFontSize={18}
        subTitle={type.includes('UPGRADE') ? texts.getWithAddonsText() : undefined}
        subTextFontSize={14}
        primaryButtonText={texts.getIWantText()}
        onPressPrimary={() => {
          void getAddonOffers();
          tags.tagClickIWantAddonsScreen();
        }}
        secondaryButtonText={texts.getNotThisTimeText()}
        onPressSecondary={() => {
          onDecline.current?.();
          tags.tagClickNotThisTimeAddonsScreen();
        }}
      />
      <AlertAppleUser
        isVisible={offers.isVisible}
        handleVisibility={() => offers.setIsVisible(false)}
        tagId="modal_oferta_vantel_tv"
      />
      <LoadingOverlay isVisible={offers.loadingAddonConsult} />
    </>
  );
}
