import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Navigation } from '@/core/navigation/navigation';
import type { Invoice } from '@/core/store/records';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { invoiceDetailRoute, isPaid } from '../invoiceRecord';
import { useDetachedBillet } from '../useDetachedBillet';
import { useNewBillet } from '../useNewBillet';

/** The limit notice follows the waiting at a little distance. */
const LIMIT_DELAY = 300;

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
  const { getConfigAsBoolean } = useRemoteConfig();
  const { generateBillet } = useNewBillet();
  const { checkEligibility, generateDetachedBillet } = useDetachedBillet();
  /** The bill of which the sheets speak. */
  const [selected, setSelected] = useState<{ bill: Invoice; isSecondTry?: boolean }>();
  const newBilletSheet = useRef<SheetRef>(null);
  const detachedBilletSheet = useRef<SheetRef>(null);
  const limitSheet = useRef<SheetRef>(null);

  const newBillet = useRetryableRequest(generateBillet);
  const detachedBillet = useRetryableRequest(generateDetachedBillet);
  const eligibility = useRetryableRequest(async (bill: Invoice) => {
    const { isElegible, isSecondTry } = await checkEligibility(bill);
    setSelected({ bill, isSecondTry });
    if (isElegible) detachedBilletSheet.current?.open();
    else setTimeout(() => limitSheet.current?.open(), LIMIT_DELAY);
  });

  function checkBilletStatus(bill: Invoice, fromUnlockInTrust = false) {
    tagClick(`btn_${bill.month}_R$ ${bill.price || '0,00'}_detalhes`);
    setSelected({ bill });
    const { screen, params } = invoiceDetailRoute(bill);
    if (screen === 'InvoiceDetailV2') {
      const tagFlowsStatusBill = getStatusTag(bill);
      return navigation.navigate(screen, { ...params, tagFlowsStatusBill, fromUnlockInTrust });
    }
    const needsDetachedBillet =
      bill.isDaccOrCreditCardAndNonRecoverableError &&
      getConfigAsBoolean(configNames.ENABLE_DETACHED_BILLET_GENERATION);
    if (needsDetachedBillet) return void eligibility.run(bill);
    if (isPaid(bill) || bill.isBilletValid) return navigation.navigate(screen, params);
    newBilletSheet.current?.open();
  }

  return {
    checkBilletStatus,
    isBusy: newBillet.loading || detachedBillet.loading || eligibility.loading,
    selected,
    newBillet,
    detachedBillet,
    eligibility,
    newBilletSheet,
    detachedBilletSheet,
    limitSheet,
  };
}
