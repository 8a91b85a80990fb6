/*
 * Derives sample parameters for the payment screens from the contracts it is given. One unpaid
 * bill is picked, and the entries that need a bill all reuse it, each in the shape its screen
 * takes.
 */
import { keyValues, type Samples } from '../samples.ts';

export const payments: Samples = {
  parameters(contracts) {
    // Bills are searched contract by contract and the first one not marked paid wins. At least one
    // has to exist, since the destructuring below throws on undefined.
    const invoiceDetail = contracts
      .flatMap(({ paymentInfo }) => paymentInfo ?? [])
      .find(({ paymentStatus }) => paymentStatus !== 'paid')!;
    const bill = { invoiceDetail, payedBill: false };
    const { barCode = '', pix = '' } = invoiceDetail;
    return {
      InvoiceDetail: bill,
      InvoiceDetailV2: bill,
      InvoiceDetailFeedback: {
        type: 'REQUESTED_BILLET',
        extraObject: { invoiceDetail },
        keyValues,
      },
      InvoiceEmail: invoiceDetail,
      UnblockServicesFeedback: { option: 'SUCCESS', keyValues },
      UnblockServicesScreen: { type: 'ORDER_PENDENT', unpaidInvoices: [invoiceDetail], keyValues },
      AdditionalBilletScreen: {
        type: 'creditcard',
        extraObject: { barcode: barCode, pix, invoiceDetail },
        keyValues,
      },
      AdditionalBilletFeedbackScreen: { params: { bill: invoiceDetail } },
    };
  },
};
