import type { Invoice } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { chatFlows } from '@/ui/contact/chatFlows';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { ExceededBilletLimitDialogOrganism } from '../ExceededBilletLimitDialogOrganism';
import { getDetachedBilletNotice } from './detachedBilletNotice';
import type { useBillActions } from './useBillActions';

type Props = {
  actions: ReturnType<typeof useBillActions>;
  onChangePaymentData: () => void;
  onChangePaymentMethod: () => void;
};

const dueDateTag = 'modal_informativo_alteracao_data_de_vencimento';
const retryTag = 'modal_erro_conexao_gerar_boleto_avulso';

/** What may come between a press on a bill and its billet. */
export function BillSheets({ actions, onChangePaymentData, onChangePaymentMethod }: Props) {
  const { selected, newBillet, detachedBillet, eligibility } = actions;
  const mean = useSelector(({ contract }) => contract.contract?.paymentMean);
  const withBill = (act: (bill: Invoice) => unknown) => () => selected && act(selected.bill);
  const detachedTag = `modal_gerar_boleto_${mean}`;
  return (
    <>
      <LoadingOverlay isVisible={actions.isBusy} />
      <DefaultDialogOrganism
        refRBSheet={actions.newBilletSheet}
        height={370}
        tagId={dueDateTag}
        title={texts.getAttentionExpirationCouldBeChangedText()}
        subTitle={texts.getGeneratePaymentSlipAndUpdateClosingDateText()}
        primaryButtonText={texts.getPayNowText()}
        primaryButtonTagId={`${dueDateTag}_btn_pagar_agora`}
        onPressPrimary={withBill(newBillet.run)}
        secondaryButtonText={texts.getCancelText()}
        secondaryButtonTagId={`${dueDateTag}_btn_cancelar`}
      />
      <DefaultDialogOrganism
        {...(selected &&
          getDetachedBilletNotice(selected.bill, selected.isSecondTry ?? false, mean))}
        refRBSheet={actions.detachedBilletSheet}
        tagId={detachedTag}
        primaryButtonText={texts.getRequestBilletPostPaidText()}
        primaryButtonTagId={`${detachedTag}_btn_gerar_boleto`}
        onPressPrimary={withBill(detachedBillet.run)}
      />
      <ExceededBilletLimitDialogOrganism
        refRBSheet={actions.limitSheet}
        changePaymentInfo={onChangePaymentData}
        changePaymentMethod={onChangePaymentMethod}
      />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={newBillet.refRBSheet}
        userFlow={chatFlows.BILLET_GEN}
        tagId={retryTag}
        onPressRetry={withBill(actions.checkBilletStatus)}
      />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={eligibility.refRBSheet}
        userFlow={chatFlows.DETACHED_BILLET}
        tagId={retryTag}
        onPressRetry={eligibility.retry}
      />
    </>
  );
}
