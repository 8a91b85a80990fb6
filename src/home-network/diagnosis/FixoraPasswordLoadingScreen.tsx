/*
 * Waits, with a countdown, until polling tells how the password change ended, then opens the
 * matching confirmation step. The table `wait` links each result to a step, and the name of the
 * network travels from the route through `extra` to the outcome that is chosen.
 */
import { useEffect } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { FixoraLoadTemplate } from '@/diagnostics/FixoraLoadTemplate';
import { status } from '@/diagnostics/fixoraStatus';
import { tagScreenFixoraLoading } from '@/diagnostics/loadingTags';
import { type Outcome, type PolledWait, usePolledWait } from '@/diagnostics/usePolledWait';
import { useAuthentication } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { type PasswordStepType, showStep } from './confirmationSteps';

type Changed = { ssid: string };

/**
 * Takes the type first, so the table can be filled at import; navigation and `ssid` follow when
 * the wait ends.
 */
const step =
  (type: PasswordStepType): Outcome<Changed> =>
  ({ navigation, ssid }) =>
    showStep(navigation, type, ssid);
const unconfirmed = step('newPasswordVerification');

/**
 * Only SUCCESS leads to the success step. Failures and all other ends go to the verification step,
 * where the customer tries the password out.
 */
const wait: PolledWait<Changed> = {
  step: status.resetPassword,
  timer: 'changePassword',
  polls: 5,
  on: { SUCCESS: step('newPasswordSuccess'), GENERIC_ERROR: unconfirmed, NOK: unconfirmed },
  otherwise: unconfirmed,
};

export function FixoraPasswordLoadingScreen({ route }: ScreenProps<'FixoraPasswordLoading'>) {
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { countDown, loading } = usePolledWait(wait, {
    extra: { ssid: route.params.network.ssid },
  });
  useEffect(() => tagScreenFixoraLoading(isCompany), [isCompany]);
  return (
    <>
      <FixoraLoadTemplate {...countDown} subTitleText={texts.getWaitPasswordToUpdateText()} />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}
