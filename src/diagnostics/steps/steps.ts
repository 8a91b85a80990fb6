import { bySegment, clickTag } from '@/core/analytics/tagTable';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import type { FixoraOrigin, Gpon } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

import { startAutoReboot, startDiagnosis, startWifiOptmization } from '../common/diagnosisServices';
import { diagnosisEvent, loadingScreen } from '../loadingTags';

export type StepType =
  | 'SuccessBlockSearch'
  | 'SignalOptimization'
  | 'rebootModem'
  | 'manualRebootModem';

export const goToStep = (navigation: Navigation, type: StepType) =>
  navigateAndClearStack(navigation, 'FixoraDiagnostic', { type });

type Step = {
  titleText: string;
  subtitleText: string;
  messageText: string;
  buttonTitle: string;
  buttonTestID: string;
  /** What the button asks of the backend. */
  start?: (gpon: Gpon, origin?: FixoraOrigin) => Promise<unknown>;
  /** A remedy that the backend has not begun is skipped. */
  next: (navigation: Navigation, hasBegun: boolean) => void;

  changingScreenTag: string;
  /** Coming from the screen of this name, the step is not reported. */
  isSilentAfter?: string;
  viewingTag: string;
  actionButtonClickTags: string[];
  tagButton: (buttonTitle: string, isCompany?: boolean) => void;
};

const tagOf = (category: string) => clickTag(diagnosisEvent, bySegment(category));

/** The stops between the waits: each says what comes next, and begins it. */
export const steps: Record<StepType, Step> = {
  SuccessBlockSearch: {
    titleText: texts.getDonePreviousCheckText(),
    subtitleText: texts.getFewMoreStepsText(),
    messageText: texts.getSearchForPossibleBlocksText(),
    buttonTitle: texts.getVerifyText(),
    buttonTestID: 'verify',
    start: startDiagnosis,
    next: (navigation) => navigateAndClearStack(navigation, 'FixoraLoadVerifyNetwork'),
    changingScreenTag: 'verificacao_previa',
    isSilentAfter: loadingScreen,
    viewingTag: 'etapa_verificacao_rede',
    actionButtonClickTags: ['btn_verificacao_rede'],
    tagButton: tagOf('app_ptv_suporte_fizemos_uma_verificacao_previa'),
  },
  SignalOptimization: {
    titleText: texts.getContinueInvestigationText(),
    subtitleText: texts.getOptimizeYourSignalText(),
    messageText: texts.getStepByStepToFindProblemText(),
    buttonTitle: texts.getOptimizeSignalText(),
    buttonTestID: 'optsignal',
    start: startWifiOptmization,
    next: (navigation, hasBegun) =>
      hasBegun
        ? navigateAndClearStack(navigation, 'FixoraOptmization')
        : goToStep(navigation, 'rebootModem'),
    changingScreenTag: 'continuar_busca',
    isSilentAfter: 'reiniciar_dispositivos_automaticamente',
    viewingTag: 'etapa_otimizacao_sinal',
    actionButtonClickTags: ['btn_melhorar_sinal'],
    tagButton: clickTag(diagnosisEvent, 'app_ptv_suporte_vamos_continuar_a_busca'),
  },
  rebootModem: {
    titleText: texts.getAttentionToNextStepText(),
    subtitleText: texts.getRestartYourProductsText(),
    messageText: texts.getApplicationScreenOpenText(),
    buttonTitle: texts.getContinueText(),
    buttonTestID: 'autoreboot',
    start: startAutoReboot,
    next: (navigation, hasBegun) =>
      hasBegun
        ? navigateAndClearStack(navigation, 'FixoraAutoReboot')
        : goToStep(navigation, 'manualRebootModem'),
    changingScreenTag: 'reiniciar_dispositivos_automaticamente',
    viewingTag: 'etapa_reboot_automatico',
    actionButtonClickTags: ['btn_continuar'],
    tagButton: tagOf('app_ptv_suporte_atencao_ao_proximo_passo_reiniciar_produtos'),
  },
  manualRebootModem: {
    titleText: texts.getGoToTheLastStepText(),
    subtitleText: texts.getWeNeedYouText(),
    messageText: texts.getRestartManuallyText(),
    buttonTitle: texts.getContinueText(),
    buttonTestID: 'manualreboot',
    next: (navigation) =>
      navigateAndClearStack(navigation, 'FixoraImageStep', { type: 'manualReboot' }),
    changingScreenTag: 'ultimo_passo_reiniciar_modem',
    viewingTag: 'etapa_reboot_manual',
    actionButtonClickTags: ['btn_continuar', 'btn_continuar'], // the reports count it twice
    tagButton: tagOf('app_ptv_suporte_agora_vamos_pro_ultimo_passo'),
  },
};
