import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/core/analytics/Analytics';
import type { Navigation } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';

import { useBilletRequest } from '../billet/useBilletRequest';
import { hasNewDetail, howToPay, isPaid } from '../invoiceRecord';

/** The state of a bill as the analytics name it. */
function getStatusTag(bill: Invoice) {
  if (isPaid(bill)) return 'fatura_paga';
  if (bill.paymentStatus === 'open') return 'boleto_valido';
  return bill.paymentStatus === 'payment_error' ? 'pagamento_nao_autorizado' : 'boleto_expirado';
}

/** What a press on a bill leads to: its detail, or first the billet with which it can be paid. */
export function useBillActions() {
  const navigation = useNavigation<Navigation>();
  const { tagClick } = useAnalytics();
  const request = useBilletRequest();

  function checkBilletStatus(bill: Invoice, fromUnlockInTrust = false) {
    tagClick(`btn_${bill.month ?? ''}_R$ ${bill.price || '0,00'}_detalhes`);
    const detail = { invoiceDetail: bill, payedBill: isPaid(bill) };
    if (hasNewDetail()) {
      const tagFlowsStatusBill = getStatusTag(bill);
      navigation.navigate('InvoiceDetailV2', { ...detail, tagFlowsStatusBill, fromUnlockInTrust });
    } else if (detail.payedBill || howToPay(bill) === 'codes')
      navigation.navigate('InvoiceDetail', detail);
    else if (howToPay(bill) === 'detachedBillet') request.askForDetachedBillet(bill);
    else request.askForNewBillet(bill);
  }

  return { ...request, checkBilletStatus };
}
