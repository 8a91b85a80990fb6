import { texts } from '@/ui/texts/texts';

/** The due date follows the day on which this billet is paid. */
const above = {
  titleAlert: texts.getAttentionText(),
  rememberAlert: texts.getPaymentChangeReminderAboveText(),
  rememberText: '',
};
const under = (payment: string) => ({
  titleAlert: texts.getRememberText(),
  rememberAlert: texts.getPaymentChangeReminderUnderText({ payment }),
  rememberText: texts.getRememberIfNotPossibleText({ payment }),
});
const changeBank = texts.getAlertPaymentUpdateText({ subject: 'os seus dados bancários' });
const changeCard = texts.getAlertPaymentUpdateText({
  subject: 'os dados do seu cartão de crédito',
});

/** By what was to be charged, and by whether the due date moves. */
const table = {
  dacc_above: { pageTitle: texts.getIsReadyText(), message: changeBank, ...above },
  dacc_under: {
    pageTitle: texts.getIsOkayText(),
    message: changeBank,
    ...under('débito automático'),
  },
  creditcard_above: { pageTitle: texts.getIsOkayText(), message: changeCard, ...above },
  creditcard_under: {
    pageTitle: texts.getIsOkayText(),
    message: changeCard,
    ...under('cartão de crédito'),
  },
};

export const textsFor = (type: string, isAbove = false) =>
  (table as Partial<Record<string, (typeof table)['dacc_above']>>)[
    `${type}_${isAbove ? 'above' : 'under'}`
  ];
