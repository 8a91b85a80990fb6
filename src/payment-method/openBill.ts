import { exitToPaymentsScrollToPaymentHistory, exitToTab } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import { invoiceDetailRoute, isPaid } from '@/payments/invoiceRecord';

/** Shows the bill of the selected contract that is still to be paid; when there is none any more, all bills. */
export function exitToOpenBill(navigation: Pick<Navigation, 'reset'>) {
  const bills = store.getState().contract.contract?.paymentInfo ?? [];
  const bill = bills.find((invoice) => !isPaid(invoice));
  if (bill) exitToTab(navigation, 'PaymentStack', invoiceDetailRoute(bill));
  else exitToPaymentsScrollToPaymentHistory(navigation);
}
