import type { AlertBlockMessage } from '@/core/store/records';

/** The first generation of the bill's screen has nothing to offer for an unpaid bill that is charged automatically. */
export function hasMainButton(
  { button, primaryAction, invoiceDetail }: AlertBlockMessage,
  hasInvoiceDetailV2: boolean,
) {
  if (!button) return false;
  if (primaryAction !== 'NAVIGATE_TO_INVOICE_DETAILS') return true;
  if (!invoiceDetail) return false;
  const { paymentMethod, paymentStatus = '' } = invoiceDetail;
  return (
    hasInvoiceDetailV2 ||
    paymentMethod === 'billet' ||
    (paymentStatus !== 'open' && paymentStatus !== 'delayed')
  );
}
