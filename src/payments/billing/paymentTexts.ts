import type { BankDebitStatus, DueDateInfo, PaymentMean } from '@/core/store/records';
import type { StyledPart } from '@/ui/atoms/StyleText';
import { texts } from '@/ui/texts/texts';

type Notice = readonly StyledPart[];
type ByMean = Record<PaymentMean, Notice>;

const bold = (text: string) => ({ text, bold: true });
const pending = texts.getDaccGenericPendingStatusText();
const refused = bold(texts.getDaccGenericRejectedStatusText());
const received = [
  bold(texts.getReceivedYourRequestText()),
  texts.getReceivedYourRequestComplementText(),
];

/** What becomes of a request to pay by bank debit, for each way in which the contract is paid until then. */
export const debitRequestNotices: Record<BankDebitStatus['alertType'], ByMean> = {
  inProgressWithAuthorize: {
    dacc: [pending],
    billet: [bold(pending), texts.getDaccPendingStatusBilletComplementText()],
    creditcard: [pending],
  },
  requestedEmptyStatus: { dacc: received, billet: received, creditcard: received },
  errorRefused: {
    dacc: [
      bold(texts.getDaccToDaccRejectedStatusText()),
      texts.getDaccToDaccRejectedStatusComplementText(),
    ],
    billet: [refused, texts.getDaccGenericRejectedStatusBilletComplementText()],
    creditcard: [refused, texts.getDaccGenericRejectedStatusCCComplementText()],
  },
};

/** Notices of the contracts with the new due dates. */
export const dueDateNotices: Partial<
  Record<DueDateInfo['typeMessageFlag'], Partial<Record<PaymentMean, string>>>
> = {
  warning: {
    dacc: texts.getPaymentDiscountWarningDACCText(),
    billet: texts.getPaymentDiscountWarningBilletText(),
  },
  isFree: {
    dacc: texts.getFirstChargeWarningDACCText(),
    billet: texts.getFirstChargeWarningBilletText(),
  },
};

/** How the day of payment is called, and what stands there while it is not known. */
export const dueDateRows: Record<PaymentMean, { day: string; date: string; soon: string }> = {
  creditcard: {
    day: texts.getCreditCardPaymentDateText(),
    date: texts.getInvoicePostCCText(),
    soon: texts.getPaymentWarningCCText(),
  },
  billet: {
    day: texts.getBilletPaymentDateText(),
    date: texts.getDueDateText(),
    soon: texts.getPaymentWarningBilletText(),
  },
  dacc: {
    day: texts.getDaccPaymentDateText(),
    date: texts.getDueDateText(),
    soon: texts.getPaymentWarningDACCText(),
  },
};
