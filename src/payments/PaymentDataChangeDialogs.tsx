import { CreditCardChangeDialogs } from '@/payment-method/CreditCardChangeDialogs';
import { DaccChangeAlreadyAskedDialogOrganism } from '@/payment-method/DaccChangeAlreadyAskedDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';

import type { usePaymentDataChange } from './usePaymentDataChange';

/** The waiting, the notices and the retries of `usePaymentDataChange`, which gives all its properties. */
export const PaymentDataChangeDialogs = (change: ReturnType<typeof usePaymentDataChange>) => (
  <>
    <CreditCardChangeDialogs {...change.card} />
    <LoadingOverlay isVisible={change.daccChangeLoading} />
    <DaccChangeAlreadyAskedDialogOrganism refRBSheet={change.alreadyAskedSheet} />
    <NetworkErrorDialogOrganism
      refRBSheet={change.banksErrorSheet}
      tagId="modal_erro_conexao_alterar_dados_dacc"
      onPressPrimary={change.changeDaccInfo}
    />
  </>
);
