import { texts } from '@/ui/texts/texts';

import type { PaymentMean } from '../paymentMeans';

type Notice = {
  title: string;
  /** By the way in which the contract is paid until the debit works. */
  subtitle: Record<PaymentMean, string>;
  topButtonTitle: string;
  /** The second button offers help in place of the way home. */
  hasHelp?: boolean;
};

const refused: Notice = {
  title: texts.getDebitUncompletedText(),
  subtitle: {
    creditcard: texts.getDebitUncompletedDescriptionText(),
    dacc: texts.getDebitUncompletedDescriptionDaccText(),
    billet: texts.getDebitUncompletedDescriptionBilletText(),
  },
  topButtonTitle: texts.getContactBankText(),
};
const pending: Notice = {
  title: texts.getToPayWithDebitText(),
  subtitle: {
    creditcard: texts.getToPayWithDebitDescriptionText(),
    dacc: texts.getToPayWithDebitDaccDescriptionText(),
    billet: texts.getToPayWithDebitBilletDescriptionText(),
  },
  topButtonTitle: texts.getOpenBankAppsText(),
};
const pending3days: Notice = {
  ...pending,
  title: texts.getDebitNotEnabledText(),
  subtitle: {
    creditcard: texts.getDebitNotEnabledDescriptionText(),
    dacc: texts.getDebitNotEnabledDaccDescriptionText(),
    billet: texts.getDebitNotEnabledBilletDescriptionText(),
  },
};
const pending10days: Notice = {
  ...pending,
  title: texts.getEnableDebitText(),
  subtitle: {
    creditcard: texts.getEnableDebitDescriptionText(),
    dacc: texts.getEnableDebitDaccDescriptionText(),
    billet: texts.getEnableDebitBilletDescriptionText(),
  },
};
const pending22days: Notice = {
  ...pending,
  title: texts.getEnableDebitNowText(),
  subtitle: {
    creditcard: texts.getEnableDebitNowDescriptionText(),
    dacc: texts.getEnableDebitNowDaccDescriptionText(),
    billet: texts.getEnableDebitNowBilletDescriptionText(),
  },
};
const talkToBank = texts.getStillHaventEnabledDebitDescriptionText();
const pending31days: Notice = {
  ...pending,
  title: texts.getStillHaventEnabledDebitText(),
  subtitle: { creditcard: talkToBank, dacc: talkToBank, billet: talkToBank },
  hasHelp: true,
};

/** What the bank has answered to a registration for debit; links name it by either word. */
export const daccRegistrationFeedbackConfig: Partial<Record<string, Notice>> = {
  refused,
  pending,
  pending3days,
  pending10days,
  pending22days,
  pending31days,
  RETORNO_BANCO_DACC_RECUSADO: refused,
  RETORNO_BANCO_DACC_PENDENTE: pending,
  RETORNO_BANCO_DACC_PENDENTE_3_DIAS: pending3days,
  RETORNO_BANCO_DACC_PENDENTE_10_DIAS: pending10days,
  RETORNO_BANCO_DACC_PENDENTE_22_DIAS: pending22days,
  RETORNO_BANCO_DACC_PENDENTE_31_DIAS: pending31days,
};
