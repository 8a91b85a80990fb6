/*
 * Describes, for each way a Wi-Fi password change can end, the texts, the tags and the negative
 * way out of one confirmation step. showStep opens a step by clearing the stack and passing its
 * type and ssid. A negative answer moves on between steps: newPasswordSuccess leads to
 * newPasswordAttempt, which leads to the unsolved exit, while newPasswordVerification returns to
 * the network list.
 */
import type { AnalyticsValue } from '@/core/analytics/tracker';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { exitToUnsolved } from '@/diagnostics/diagnosisExits';
import { internetBackTag } from '@/diagnostics/NetworkFeedBackDialogOrganism';
import { texts } from '@/ui/texts/texts';

import {
  tagClickFixoraEnterNewPassword,
  tagClickFixoraNewPasswordSuccess,
  tagClickFixoraPasswordVerification,
  tagScreenFixoraEnterNewPassword,
  tagScreenFixoraNewPasswordSuccess,
  tagScreenFixoraPasswordVerification,
  tagViewedFixoraNewPasswordSuccess,
} from './passwordTags';

export type PasswordStepType =
  | 'newPasswordSuccess'
  | 'newPasswordAttempt'
  | 'newPasswordVerification';

type ConfirmationStepConfig = {
  titleText: string;
  subtitleText: string;
  messageText: string;
  /** Where "Não consegui" leads; "Deu certo" always asks whether the internet is back. */
  onNegativeButtonClick: (navigation: Navigation, ssid: string) => void;
  onMount: (analytics: AnalyticsValue) => void;
  tagButton: (buttonText: string) => void;
  positiveTagId?: string;
  negativeTagId?: string;
  /** Tags of that question, beside its own. */
  onTagBs?: (
    analytics: AnalyticsValue,
    isCompany?: boolean,
  ) => Record<'onOpen' | 'onPressPrimary' | 'onPressSecondary', () => void>;
};

export const showStep = (navigation: Navigation, type: PasswordStepType, ssid: string) =>
  navigateAndClearStack(navigation, 'FixoraConfirmationStep', { type, ssid });

/**
 * Goes with the question's sheet and with the second attempt; the mount of newPasswordSuccess
 * passes another value, so merging the two would change what is reported.
 */
const flow = 'diagnostico_problemas_internet_lenta_alterar_senha_wifi';

/**
 * Spread after titleText in two steps. A step that needs its own subtitle or message has to set it
 * below the spread, or this one wins.
 */
const updateDevices = {
  subtitleText: texts.getUpdatePasswordText(),
  messageText: texts.getRememberToUpdatePasswordOnYourDevicesText(),
};

export const confirmationSteps: Record<PasswordStepType, ConfirmationStepConfig> = {
  newPasswordSuccess: {
    titleText: texts.getPasswordChangedSuccessfullyText({ punctuation: '' }),
    ...updateDevices,
    // The ssid travels on because the next step needs it in its own params; the other two steps
    // leave for good and ignore it.
    onNegativeButtonClick: (navigation, ssid) => showStep(navigation, 'newPasswordAttempt', ssid),
    onMount({ changeScreen }) {
      changeScreen('senha_alterada_sucesso', 'diagnostico_internet_lenta');
      tagScreenFixoraNewPasswordSuccess();
    },
    tagButton: tagClickFixoraNewPasswordSuccess,
    // Only this step defines it, so a caller has to cope with its absence. Each press reports
    // twice: once through the analytics it is handed, under internetBackTag, and once under the
    // category of the step. "Ainda não" thus also gives "btn_ainda_nao".
    onTagBs: ({ changeScreen, tagClick }, isCompany) => ({
      onOpen() {
        changeScreen('etapa_5_senha_alterada_sucesso', flow);
        tagViewedFixoraNewPasswordSuccess(isCompany);
      },
      onPressPrimary() {
        tagClick(`${internetBackTag}_btn_voltou`);
        tagClickFixoraNewPasswordSuccess(texts.getItReturnedText());
      },
      onPressSecondary() {
        tagClick(`${internetBackTag}_btn_nao`);
        tagClickFixoraNewPasswordSuccess(texts.getNotYetText());
      },
    }),
  },

  newPasswordAttempt: {
    titleText: texts.getEnterPasswordAgainText(),
    ...updateDevices,
    onNegativeButtonClick: (navigation) => exitToUnsolved(navigation),
    onMount({ changeScreen }) {
      changeScreen('etapa_5_digite_nova_senha_outra_vez', flow);
      tagScreenFixoraEnterNewPassword();
    },
    tagButton: tagClickFixoraEnterNewPassword,
    positiveTagId: 'btn_deu_certo',
    negativeTagId: 'btn_nao_consegui',
  },

  newPasswordVerification: {
    titleText: texts.getProcessInterruptedWithoutConfirmationText(),
    subtitleText: texts.getEnterNewPasswordText(),
    messageText: texts.getConfirmChangedSuccessText(),
    onNegativeButtonClick: (navigation) => navigateAndClearStack(navigation, 'NetworkList'),
    // Takes no analytics and calls no changeScreen: this step reports its screen through its own
    // tag alone.
    onMount: () => tagScreenFixoraPasswordVerification(),
    tagButton: tagClickFixoraPasswordVerification,
  },
};
