import { configNames } from '@/core/config/configNames';
import { calculateDiffBetweenDatesFromNow } from '@/core/format/date';
import { remoteConfig } from '@/core/platform/remoteConfig';
import type { Invoice } from '@/core/store/records';

/** Every other status, and none, is unpaid. */
export const isPaid = ({ paymentStatus }: Invoice) => paymentStatus === 'paid';

/** "R$ 129,90"; nothing for a bill that came without its price. */
export const amountOf = (price: Invoice['price']) => price && `R$ ${price}`;

export const isOverdue = ({ delayedDays = 0 }: Invoice) => delayedDays > 0;

/** Banks take a billet until the end of its day. Then its codes are of no use, and a new one is needed. */
export const isBilletExpired = (invoice: Invoice) =>
  invoice.paymentMethod === 'billet' &&
  !isPaid(invoice) &&
  calculateDiffBetweenDatesFromNow(invoice.bankSlipDue ?? '') >= 1;

const isOn = (name: string) => remoteConfig.get(name) === 'true';
const hasNewDetail = () => isOn(configNames.ENABLE_INVOICE_DETAIL_V2);

/**
 * What an unpaid bill is paid with: the codes of its billet, a billet still to be asked for (in place of
 * an automatic charge that failed for good, or of a billet that is no longer valid), or the charge to come.
 */
export function howToPay(bill: Invoice): 'codes' | 'newBillet' | 'detachedBillet' | 'charge' {
  const { isDaccOrCreditCardAndNonRecoverableError: hasFailed, paymentMethod, barCode } = bill;
  if (hasFailed && isOn(configNames.ENABLE_DETACHED_BILLET_GENERATION)) return 'detachedBillet';
  if (paymentMethod !== 'billet' && !barCode) return 'charge';
  return bill.isBilletValid ? 'codes' : 'newBillet';
}

/** The first generation of the detail has nothing to say about a charge that is still to come. */
export const canOpenInvoice = ({ paymentMethod, paymentStatus }: Invoice) =>
  hasNewDetail() ||
  paymentMethod === 'billet' ||
  (paymentStatus !== 'open' && paymentStatus !== 'delayed');

/** The screen that shows a bill, to be opened inside "PaymentStack". */
export const invoiceDetailRoute = (invoiceDetail: Invoice) => ({
  screen: hasNewDetail() ? ('InvoiceDetailV2' as const) : ('InvoiceDetail' as const),
  params: { invoiceDetail, payedBill: isPaid(invoiceDetail) },
});
