import { chatFlows } from '@/ui/contact/chatFlows';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';

import { ExceededBilletLimitDialogOrganism } from './ExceededBilletLimitDialogOrganism';
import type { useBilletRequest } from './useBilletRequest';

export type BilletRequestProps = {
  request: ReturnType<typeof useBilletRequest>;
  onChangePaymentData: () => void;
  onChangePaymentMethod: () => void;
};

/** What every screen with a `useBilletRequest` shows: the waiting, and why there may be no billet. */
export const BilletRequestNotices = ({ request, ...changes }: BilletRequestProps) => (
  <>
    <LoadingOverlay isVisible={request.isBusy} />
    <ExceededBilletLimitDialogOrganism
      refRBSheet={request.limitSheet}
      changePaymentInfo={changes.onChangePaymentData}
      changePaymentMethod={changes.onChangePaymentMethod}
    />
    <NetworkErrorCallOrChatDialogOrganism
      refRBSheetError={request.eligibility.refRBSheet}
      userFlow={chatFlows.DETACHED_BILLET}
      tagId="modal_erro_conexao_gerar_boleto_avulso"
      onPressRetry={request.eligibility.retry}
    />
  </>
);
