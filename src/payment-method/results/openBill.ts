import {
  exitToPayments,
  exitToPaymentsScrollToPaymentHistory,
  exitToTab,
} from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import type { Contract, Invoice } from '@/core/store/records';
import { store } from '@/core/store/store';
import { howToPay, invoiceDetailRoute, isBilletExpired, isPaid } from '@/payments/invoiceRecord';
import { texts } from '@/ui/texts/texts';

export const findOpenBill = (contract?: Contract) =>
  contract?.paymentInfo?.find((invoice) => !isPaid(invoice));

/** Shows the bill of the selected contract that is still to be paid; when there is none any more, all bills. */
function exitToOpenBill(navigation: Pick<Navigation, 'reset'>) {
  const bill = findOpenBill(store.getState().contract.contract);
  if (bill) exitToTab(navigation, 'PaymentStack', invoiceDetailRoute(bill));
  else exitToPaymentsScrollToPaymentHistory(navigation);
}

/** What a change of payment says about a bill from before that is still open. */
export const openBillNotices = {
  showBillet: {
    text: texts.getVisualizeBilletToPayText(),
    button: texts.getVisualizeBilletText(),
    testID: 'bottom-sheet-visualize-billet',
    leave: exitToOpenBill,
  },
  /** An overdue bill needs a new billet first. */
  generateBillet: {
    text: texts.getGenerateBilletToPayText(),
    button: texts.getGenerateTicketText(),
    testID: 'bottom-sheet-generate-billet',
    leave: exitToPaymentsScrollToPaymentHistory,
  },
  /** A card is charged for an overdue bill, too. */
  mayChargeAgain: {
    text: texts.getAfterChangePaymentMethodMayChargeAgainText(),
    button: texts.getConfirmText(),
    testID: 'bottom-sheet-may-charge-again',
    leave: exitToPayments,
  },
};
export type OpenBillNotice = keyof typeof openBillNotices;

/** How to remind of an open bill: not of a billet that it has not, nor to make one when it has just been made. */
export function noticeOf(bill: Invoice, isOverdue = false, overdueNotice?: OpenBillNotice) {
  const notice = isOverdue ? overdueNotice : 'showBillet';
  const hasCodes = howToPay(bill) === 'codes';
  const isPointless =
    (notice === 'showBillet' && !hasCodes) ||
    (notice === 'generateBillet' && hasCodes && !isBilletExpired(bill));
  return isPointless ? undefined : notice;
}
