/*
 * Chooses the sentences for the confirmation pages from the customer's status or the kind of
 * add-on. For fibre, a table links each status to its sentence about the remaining service and to
 * whether a fee applies; the day and the amounts are then filled in, and whatever lacks its value
 * is left out. The pages only draw the result and need no rules of their own.
 */
import { type RichTextSegment, texts } from '@/ui/texts/texts';

import type { AddonKind, CustomerStatus } from '../customerStatus';
import type { CancellationProductInfo } from '../steps/cancelParams';

/**
 * Either a plain sentence or one cut into segments. Both have a length, which the filter for empty
 * warnings relies on.
 */
export type Warning = string | readonly RichTextSegment[];
/**
 * Called without marks, the text keeps its "{dom}" placeholder, by which withoutDay finds the
 * segments to drop.
 */
type Terms = { untilWhen: (marks?: { dom: string }) => Warning; hasFee: boolean };

const paidUp = texts.getBillPayedUntilNextDueMessageText;
const overdue = texts.getFailurePayYourBillsWillResultText;
const stillToPay = texts.getYouCanUseYourZeltoFibraUntilText;
const outstanding = texts.getYouStillHaveOutstandingBillsText;

/**
 * Typed as a full record, so a new status does not compile until it has its terms here.
 */
const config: Record<CustomerStatus, Terms> = {
  CANCEL_IN_SEVEN_DAYS: { untilWhen: texts.getCanUseYourInternetUntilDomText, hasFee: true },
  COMPLIANT_GRACE_CUSTOMER: { untilWhen: paidUp, hasFee: true },
  COMPLIANT_UNGRACE_CUSTOMER: { untilWhen: paidUp, hasFee: false },
  NO_COMPLIANT_GRACE_CUSTOMER: { untilWhen: overdue, hasFee: true },
  NO_COMPLIANT_UNGRACE_CUSTOMER: { untilWhen: overdue, hasFee: false },
  POST_PAID_CANCEL_IN_SEVEN_DAYS: { untilWhen: stillToPay, hasFee: true },
  POST_PAID_COMPLIANT_GRACE_CUSTOMER: { untilWhen: stillToPay, hasFee: true },
  POST_PAID_COMPLIANT_UNGRACE_CUSTOMER: { untilWhen: stillToPay, hasFee: false },
  POST_PAID_NO_COMPLIANT_GRACE_CUSTOMER: { untilWhen: outstanding, hasFee: true },
  POST_PAID_NO_COMPLIANT_UNGRACE_CUSTOMER: { untilWhen: outstanding, hasFee: false },
};

/** What can still be said when the due day is not known. */
const withoutDay = (warning: Warning = '') =>
  typeof warning === 'string' ? [] : warning.filter(({ text }) => !text.includes('{dom}'));

/** What leaving means for this customer. */
export function fibreTextsOf({ type, dom, cancelFee }: CancellationProductInfo, modemFine = '') {
  // A status outside the table, possible at run time, yields no terms: the first warning and the
  // card are left out and the equipment texts remain.
  const { untilWhen, hasFee }: Partial<Terms> = config[type] ?? {};
  const warnings: Warning[] = [
    (dom ? untilWhen?.({ dom }) : withoutDay(untilWhen?.())) ?? '',
    texts.getAccessInstructionsHereToReturnEquipmentText(),
    texts.getWillBeRequiredToPayIfDevicesNoReturnedText({ value: modemFine }),
  ];
  // The card needs both a status with a fee and a known amount: COMPLIANT_GRACE_CUSTOMER with "R$
  // 99,00" gets it, but the same status without an amount gets an empty string.
  return {
    warnings: warnings.filter(({ length }) => length > 0),
    cardMsg: hasFee && cancelFee ? texts.getCancelInSevenDaysCardText({ value: cancelFee }) : '',
  };
}

/**
 * Recognises the warning by the exact text of one segment, so it must come from the same text
 * source. FibreConfirmation turns that warning into a link.
 */
export const isInstructionText = (warning: Warning) =>
  typeof warning !== 'string' &&
  warning.some(({ text }) => text === texts.getAccessInstructionsHereText());

/**
 * Both branches return the same keys, so the page can use them without asking which kind it shows.
 */
export const addonTextsOf = (kind: AddonKind, name = '') =>
  kind === 'sva'
    ? {
        pageTitle: texts.getWantToCancelTitleText({ sva: name }),
        cardMsg: texts.getAvailableUntilServiceMessageText(),
        continueCancelButton: texts.getCancelServiceText(),
        titleBottomSheet: texts.getBottomsheetAlertCancelSvaTitleText({ sva: name }),
        subTitleBottomSheet: texts.getBottomsheetAlertCancelSvaMessageText({ sva: name }),
      }
    : {
        pageTitle: texts.getDontWantToEnjoyTitleText({ svod: name }),
        cardMsg: texts.getAvailableUntilContentsMessageText(),
        continueCancelButton: texts.getCancelAdditionalText(),
        titleBottomSheet: texts.getBottomsheetAlertCancelSvodTitleText({ svod: name }),
        subTitleBottomSheet: texts.getBottomsheetAlertCancelSvodSMessageText({ svod: name }),
      };
