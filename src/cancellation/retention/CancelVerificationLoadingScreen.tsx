import { useEffect, useEffectEvent } from 'react';

import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { configNames, useRemoteConfig } from '@/hooks';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { WaitingPage } from '@/ui/frames/WaitingPage';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { getCancelReasons, getRetentionOffersAvailable } from '../fibreCancelServices';
import { gatheredOf } from '../steps/cancelParams';
import { screenNames } from '../steps/cancelTags';

/** Waits for the offers, or for the reasons, and gives its place to the screen that shows them. */
export function CancelVerificationLoadingScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'CancelVerificationLoading'>) {
  const {
    option,
    loadingTitle,
    loadingDescription = texts.getWeAreVerifyingMessageText(),
  } = params;
  const { getConfigAsBoolean } = useRemoteConfig();
  const gathered = gatheredOf(params);

  const retention = useRetryableRequest(
    async () =>
      getConfigAsBoolean(configNames.ENABLE_CANCELLATION_RTD)
        ? getRetentionOffersAvailable()
        : undefined,
    {
      onAnswer: (offers) =>
        navigation.replace('CancelationFeedback', {
          option: (offers?.resource?.offers ?? []).length > 0 ? 'RETENTION' : 'NO_RETENTION',
          childParams: { ...gathered, offers },
        }),
    },
  );
  const reasons = useRetryableRequest(getCancelReasons, {
    // The whole stack is replaced: back from the reasons leaves the cancellation.
    onAnswer: (answer) =>
      navigation.replace('CancelProduct', {
        screen: 'CancelReasonScreen',
        params: {
          ...gathered,
          reasons: answer?.reasons,
          subReasons: answer?.subreasons,
          tagName: screenNames.reasons,
          tagFlow: tagFlows.addonsCancel,
        },
      }),
  });
  const leave = () => goBackOrHome(navigation);
  const step = option && { RETENTION: retention, CANCEL_PRODUCT: reasons, DEFAULT: null }[option];

  const verify = useEffectEvent(() => void step?.run());
  useEffect(() => verify(), [option]);

  return (
    <WaitingPage
      bar={<ActionBarExit tagId="exit" onPressExit={leave} />}
      title={loadingTitle}
      message={loadingDescription}
    >
      {step && (
        <NetworkErrorDialogOrganism
          refRBSheet={step.refRBSheet}
          onPressPrimary={step.retry}
          onClose={(reason) => reason && leave()}
        />
      )}
    </WaitingPage>
  );
}
