import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import { updateInvoice } from '@/core/store/contractActions';
import type { BilletGeneration, Invoice, Protocol } from '@/core/store/records';
import { useDispatch } from '@/core/store/store';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';

import { forgetBillPdf } from './detail/invoicePdf';
import { billetGenerate, validatePdf } from './services/invoiceServices';

/**
 * Awaits a new billet; its bill then takes the place of the old one, wherever that is kept. Answers
 * nothing when the billet comes too late: the bill of that month is by then another contract's.
 */
export function useKeepNewBillet() {
  const dispatch = useDispatch();
  const begin = useNewest();
  return async (bill: Invoice, generation: Promise<BilletGeneration>) => {
    const isCurrent = begin();
    const answer = await generation;
    forgetBillPdf(bill);
    if (!isCurrent()) return undefined;
    dispatch(updateInvoice(answer.invoice, answer.oldInvoice));
    return answer;
  };
}

/**
 * The ways to the "Tudo certo!" of a billet asked for. A failure is thrown:
 * the screen shows the waiting and offers the retry.
 */
export function useNewBillet() {
  const navigation = useNavigation<Navigation>();
  const keepNewBillet = useKeepNewBillet();
  const begin = useNewest();

  const showBillet = (invoiceDetail: Invoice, protocol?: Protocol) =>
    navigation.push('InvoiceDetailFeedback', {
      type: 'REQUESTED_BILLET',
      extraObject: { barcode: invoiceDetail.barCode, invoiceDetail },
      ...getProtocolNavigationParams(protocol),
    });

  return {
    /** When the company is still making the billet, shows that, and the caller is to stop. */
    checkBillet: async (bill: Invoice, id = bill.invoiceNumber ?? '') => {
      const isCurrent = begin();
      const { code, protocol } = await validatePdf(id);
      if (!isCurrent()) throw new Error('The bill has been left');
      const isBeingMade = code === 'GENERATING_BILLET';
      if (isBeingMade) {
        forgetBillPdf(bill);
        showBillet(bill, protocol);
      }
      return { isBeingMade, protocol };
    },

    /** Gets a new billet and shows it, with the protocol of an earlier step if there is one. */
    generateBillet: async (
      bill: Invoice,
      { id = bill.barCode || bill.period, protocol }: Request = {},
    ) => {
      const answer = await keepNewBillet(bill, billetGenerate(id));
      if (!answer) return;
      const { invoice, barcode, pixCode } = answer;
      showBillet(
        { ...invoice, barCode: barcode, pix: pixCode ?? invoice.pix },
        protocol ?? answer.protocol,
      );
    },
  };
}

type Request = { id?: string; protocol?: Protocol };
