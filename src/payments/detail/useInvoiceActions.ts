import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { openBankApps } from '@/core/contact/openApps';
import type { Navigation } from '@/core/navigation/navigation';
import { copyText } from '@/core/platform/clipboard';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import type { InvoiceDetailParams } from '../PaymentStack';
import { useNewBillet } from '../useNewBillet';
import { getBillPdf, shareBillPdf } from './invoicePdf';

/** What both generations of the detail do with a bill; `InvoiceActionSheets` says what went wrong. */
export function useInvoiceActions({ invoiceDetail, payedBill }: InvoiceDetailParams) {
  const navigation = useNavigation<Navigation>();
  const { checkBillet } = useNewBillet();
  const noBankAppSheet = useRef<SheetRef>(null);
  const download = useRetryableRequest(() => getBillPdf(invoiceDetail), {
    onAnswer: (pdf) => shareBillPdf(invoiceDetail, pdf),
  });

  const { barCode: barcode, invoiceNumber, paymentMethod } = invoiceDetail;
  /** A billet that the company is still making cannot be sent yet. */
  const send = useRetryableRequest(
    async (_way: 'download' | 'email') =>
      paymentMethod === 'billet' && (await checkBillet(invoiceDetail)).isBeingMade,
    {
      async onAnswer(isBeingMade, way) {
        if (isBeingMade) return;
        if (way === 'download') await download.run();
        else
          navigation.push('InvoiceEmail', {
            barcode,
            invoiceNumber,
            paymentMethod,
            payed: payedBill,
          });
      },
    },
  );

  /** Opens the bank's app, with the barcode on the clipboard; answers whether there is one. */
  async function payWithBankApp() {
    const hasApp = (await openBankApps()) > 0;
    if (!hasApp) setTimeout(() => noBankAppSheet.current?.open(), 300);
    else if (invoiceDetail.barCode) copyText(invoiceDetail.barCode).catch(() => {}); // the detail has a button for it, too
    return hasApp;
  }

  return { send, download, noBankAppSheet, payWithBankApp };
}
