import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import type { Invoice } from '@/core/store/records';
import { useAnalytics, useChangePaymentMethod } from '@/hooks';
import { PaymentDataChangeDialogs } from '@/payment-method/PaymentDataChangeDialogs';
import { usePaymentDataChange } from '@/payment-method/usePaymentDataChange';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';

import { useBilletRequest } from '../billet/useBilletRequest';
import { BilletRequestSheets } from './BilletRequestSheets';
import { InvoiceActionSheets } from './InvoiceActionSheets';
import { InvoiceDetailMoreOptionsOrganism } from './InvoiceDetailMoreOptionsOrganism';
import { InvoiceDetailOrganismV2 } from './InvoiceDetailOrganismV2';
import { InvoiceDetailTemplate } from './InvoiceDetailTemplate';
import { useContractOfBill } from './useContractOfBill';
import { useInvoiceActions } from './useInvoiceActions';

function getStatusFlow({ originalPaymentStatus }: Invoice, isPaid: boolean) {
  if (isPaid) return 'fatura_paga';
  if (originalPaymentStatus === 'open') return 'boleto_valido';
  return originalPaymentStatus === 'pagamento_nao_autorizado'
    ? originalPaymentStatus
    : 'boleto_expirado';
}

/** A bill of any kind, with everything that can be done about it. */
export function InvoiceDetailScreenV2({ route, navigation }: ScreenProps<'InvoiceDetailV2'>) {
  const { invoiceDetail: invoice, payedBill, fromUnlockInTrust } = route.params;
  const { changeScreen, tagClick } = useAnalytics();
  const contract = useContractOfBill(invoice);
  const { payWithBankApp, ...actions } = useInvoiceActions(route.params);
  const request = useBilletRequest({ sheetDelay: 500 });
  const dataChange = usePaymentDataChange();
  const methodChange = useChangePaymentMethod({ paymentMean: contract?.paymentMean });

  useWhenShown(() => changeScreen('detalhes_da_conta', getStatusFlow(invoice, payedBill)));

  function goBack() {
    tagClick('btn_voltar');
    if (fromUnlockInTrust && navigation.canGoBack()) navigation.goBack();
    else exitToPayments(navigation);
  }
  const changes = {
    onChangePaymentData:
      invoice.paymentMethod === 'creditcard'
        ? dataChange.changeCardData
        : dataChange.changeDaccInfo,
    onChangePaymentMethod: () => void methodChange.fetchOpenChangeOrder(),
  };
  return (
    <>
      <InvoiceDetailTemplate title={contract?.title} titleFontSize={16} goBack={goBack}>
        <InvoiceDetailOrganismV2
          invoiceDetail={invoice}
          isPayedBill={payedBill}
          paymentMethod={contract?.paymentMethod}
          onChangePaymentData={changes.onChangePaymentData}
          onRequestBilletPress={() =>
            invoice.paymentMethod === 'billet'
              ? request.askForNewBillet(invoice)
              : request.askForDetachedBillet(invoice)
          }
        />
        {!invoice.isDaccOrCreditCardAndNonRecoverableError && (
          <InvoiceDetailMoreOptionsOrganism
            {...route.params}
            {...changes}
            send={(way) => void actions.send.run(way)}
            payWithBankApp={() => void payWithBankApp()}
          />
        )}
      </InvoiceDetailTemplate>
      <InvoiceActionSheets {...actions} hasTags />
      <BilletRequestSheets invoice={invoice} request={request} {...changes} />
      <PaymentDataChangeDialogs {...dataChange} />
      <LoadingOverlay isVisible={methodChange.fetchChangePaymentMethodLoading} />
    </>
  );
}
