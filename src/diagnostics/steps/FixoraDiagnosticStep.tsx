/*
 * Runs one step of the diagnosis, with everything particular to it read from the `steps` table.
 * The button sends the step's tags, then either starts its request or, if it has none, moves on
 * directly. In both cases `step.next` chooses the destination from a success flag.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { TitleText } from '@/ui/atoms/texts';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { FixoraPage } from '../FixoraActionBarTemplate';
import { StepContent } from './StepContent';
import { steps } from './steps';

export function FixoraDiagnosticStep({ navigation, route }: ScreenProps<'FixoraDiagnostic'>) {
  // No fallback here: the route's type must be a key of `steps`.
  const step = steps[route.params.type];
  const { changeScreen, tagClick, tagView, currentScreenRef } = useAnalytics();
  const isCompany = useAuthentication().userInfo?.isCompany;
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const origin = useSelector((state) => state.fixora.origin);
  const { run, loading, refRBSheet } = useRetryableRequest(async () => step.start?.(gpon, origin), {
    // Any status but '0000' still moves on, with false; the step decides where that leads.
    onAnswer: (status) => step.next(navigation, status === '0000'),
  });

  useWhenShown(() => {
    // Reports nothing if the step is already the current screen or follows the one after which it
    // stays silent; otherwise the step would be viewed twice.
    if ([step.changingScreenTag, step.isSilentAfter].includes(currentScreenRef.current)) return;
    changeScreen(step.changingScreenTag);
    tagView(step.viewingTag, {}, true);
  });

  // Also the retry of the error sheet, so the tags are sent again with each try.
  function onActionButtonClick() {
    step.actionButtonClickTags.forEach((tag) => tagClick(tag));
    step.tagButton(step.buttonTitle, isCompany);
    if (step.start) void run();
    else step.next(navigation, true);
  }

  return (
    <FixoraPage pageTestID="DiagnosticStep" tagObject={{ tagExit: () => tagClick('btn_sair') }}>
      <StepContent {...step} onActionButtonClick={onActionButtonClick}>
        <TitleText textContent={step.titleText} textTestID="StepTitle" />
      </StepContent>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={onActionButtonClick} />
    </FixoraPage>
  );
}
