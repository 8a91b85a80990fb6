/*
 * Two screens for remedies applied by the backend, both built on `RemedyWait`. It runs the given
 * wait with `usePolledWait` and lends it a function that opens the feedback sheet, so that a
 * successful remedy ends in a question instead of a navigation. The screens differ in the wait,
 * the texts, the tags and in where a customer goes who is still offline. A remedy that fails
 * doesn't pass through `onNotYet`: its wait in `waits.ts` names the next step itself.
 */
import { useRef } from 'react';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { diagnosisFlow } from '../common/fixoraOrigin';
import { exitToUnsolved } from '../diagnosisExits';
import {
  type ActionBarTagObject,
  loadingScreen,
  tagClickBsNetNotCameBackYet,
  tagClickExitFixora,
  tagScreenFixoraLoading,
  tagViewedBsDidNetComeBack,
} from '../loadingTags';
import { NetworkFeedBackDialogOrganism } from '../NetworkFeedBackDialogOrganism';
import { goToStep } from '../steps/steps';
import { usePolledWait } from '../usePolledWait';
import { FixoraOptmizationTemplate } from './FixoraOptmizationTemplate';
import { autoReboot, type Remedy, signalOptimization } from './waits';

/**
 * `titleText`, `subTitleText` and `tagObject` are not read by `RemedyWait`; they reach the
 * template through the rest spread `page`. A new prop added here goes there as well unless it is
 * destructured.
 */
type Props = {
  wait: Remedy;
  titleText?: string;
  subTitleText: string;
  /** The customer has said that the internet is not back. */
  onNotYet: () => void;
  tagObject?: ActionBarTagObject;
  viewingTag: string;
  /** Coming from a screen of these names, the wait is not reported. */
  isSilentAfter: string[];
};

/** Waits while the backend treats the modem, then asks whether that has helped. */
function RemedyWait({ wait, onNotYet, viewingTag, isSilentAfter, ...page }: Props) {
  const sheet = useRef<SheetRef>(null);
  // The ref is read when the remedy has succeeded, not during this render, when the sheet is not
  // mounted yet. With no sheet in place the call does nothing.
  const { countDown, loading } = usePolledWait(wait, {
    extra: { askIfSolved: () => sheet.current?.open() },
  });
  const { changeScreen, tagView, currentScreenRef } = useAnalytics();
  const isCompany = useAuthentication().userInfo?.isCompany;

  useWhenShown(() => {
    // The ref holds the name of the screen shown before, so this test has to come ahead of
    // `changeScreen`, which sets a new name.
    if (isSilentAfter.includes(currentScreenRef.current)) return;
    changeScreen(loadingScreen, diagnosisFlow());
    tagView(viewingTag, {}, true);
    tagScreenFixoraLoading(isCompany);
  });

  // `page` is spread after `countDown`, so on a shared name the screen's own prop wins.
  return (
    <>
      <FixoraOptmizationTemplate {...countDown} {...page} />
      <LoadingOverlay isVisible={loading} />
      <NetworkFeedBackDialogOrganism
        refRBSheet={sheet}
        onOpen={tagViewedBsDidNetComeBack}
        onPressSecondary={onNotYet}
      />
    </>
  );
}

/**
 * Silent after either result screen of the diagnosis. If the customer says the internet is still
 * gone, the next step is `rebootModem`, the same one that follows a failed optimisation.
 */
export const FixoraOptmizationScreen = ({ navigation }: ScreenProps<'FixoraOptmization'>) => (
  <RemedyWait
    wait={signalOptimization}
    subTitleText={texts.getClearingTheSignalText()}
    onNotYet={() => goToStep(navigation, 'rebootModem')}
    viewingTag="etapa_otimizacao_sinal"
    isSilentAfter={['diagnostico_resolvido_sucesso', 'nao_foi_possivel_resolver_insucesso']}
  />
);

export function AutoRebootScreen({ navigation }: ScreenProps<'FixoraAutoReboot'>) {
  const origin = useSelector((state) => state.fixora.origin);
  function handleNegativeFeedback() {
    // A slow network leads back to the connection menu; any other origin ends the diagnosis as
    // unsolved.
    if (origin === 'slowNetwork') navigateAndClearStack(navigation, 'FixoraConnectionMenu');
    else exitToUnsolved(navigation);
    // Sent after the navigation on both paths, which is why neither branch returns early.
    tagClickBsNetNotCameBackYet();
  }
  return (
    <RemedyWait
      wait={autoReboot}
      titleText={texts.getRestartingYourModemText()}
      subTitleText={texts.getWaitAMinuteText()}
      onNotYet={handleNegativeFeedback}
      tagObject={{ tagExit: tagClickExitFixora }}
      viewingTag="etapa_reboot_automatico"
      isSilentAfter={[loadingScreen]}
    />
  );
}
