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
export const hasNewDetail = () => isOn(configNames.ENABLE_INVOICE_DETAIL_V2);

/**
 * What an unpaid bill is paid with: the codes of its billet, or a billet still to be asked for,
 * in place of one that is no longer valid, or of an automatic charge that failed.
 */
export function howToPay(bill: Invoice): 'codes' | 'newBillet' | 'detachedBillet' {
  const { isDaccOrCreditCardAndNonRecoverableError: hasFailed, paymentMethod, barCode } = bill;
  if (hasFailed && isOn(configNames.ENABLE_DETACHED_BILLET_GENERATION)) return 'detachedBillet';
  const hasCodes = paymentMethod === 'billet' || Boolean(barCode);
  return hasCodes && bill.isBilletValid ? 'codes' : 'newBillet';
}

/** The first generation of the detail has nothing to say about a charge that is still to come. */
export const canOpenInvoice = ({ paymentMethod, paymentStatus }: Invoice) =>
  hasNewDetail() ||
  paymentMethod === 'billet' ||
  (paymentStatus !== 'open' && paymentStatus !== 'delayed');

/** Without these switches the list of bills could do nothing for an unpaid one, and leaves it out. */
export const isEnableGenerateBillet = (bill: Invoice) =>
  bill.isDaccOrCreditCardAndNonRecoverableError
    ? bill.paymentMethod !== 'billet' && isOn(configNames.ENABLE_DETACHED_BILLET_GENERATION)
    : bill.isBilletValid || isOn(configNames.ENABLE_BILLET_GENERATION);

/**
 * The screen inside "PaymentStack" that shows a bill to who comes from elsewhere. The first generation of the
 * detail has no new billet to offer: where one is needed, the list leads to it, if the bill can be pressed there.
 */
export function invoiceDetailRoute(invoiceDetail: Invoice, isNew = hasNewDetail()) {
  const params = { invoiceDetail, payedBill: isPaid(invoiceDetail) };
  if (isNew) return { screen: 'InvoiceDetailV2', params } as const;
  const needsBillet = !params.payedBill && howToPay(invoiceDetail) !== 'codes';
  if (needsBillet && isEnableGenerateBillet(invoiceDetail) && canOpenInvoice(invoiceDetail))
    return { screen: 'PaymentScreen', params: { scrollToBillingList: true } } as const;
  return { screen: 'InvoiceDetail', params } as const;
}
