import type { DefaultDialogOrganismProps } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';

import { DaccChangeAlreadyAskedDialogOrganism } from './bank-debit/DaccChangeAlreadyAskedDialogOrganism';
import { CreditCardChangeDialogs } from './CreditCardChangeDialogs';
import type { usePaymentDataChange } from './usePaymentDataChange';

type Props = ReturnType<typeof usePaymentDataChange> & {
  banksErrorTagId?: string;
  /** What a screen words or tags in its own way. */
  alreadyAskedDialog?: Partial<DefaultDialogOrganismProps>;
};

/** The waiting, the notices and the retries of `usePaymentDataChange`, which gives all its properties. */
export const PaymentDataChangeDialogs = ({ alreadyAskedDialog, ...change }: Props) => (
  <>
    <CreditCardChangeDialogs {...change.card} />
    <LoadingOverlay isVisible={change.daccChangeLoading} />
    <DaccChangeAlreadyAskedDialogOrganism
      refRBSheet={change.alreadyAskedSheet}
      {...alreadyAskedDialog}
    />
    <NetworkErrorDialogOrganism
      refRBSheet={change.banksErrorSheet}
      tagId={change.banksErrorTagId ?? 'modal_erro_conexao_alterar_dados_dacc'}
      onPressPrimary={change.changeDaccInfo}
    />
  </>
);
