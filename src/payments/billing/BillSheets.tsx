/*
 * Mounts the sheets that a bill may need before its billet and joins their buttons to the requests
 * in `actions`. It opens none of them itself: each sheet gets a ref, and whoever holds that ref
 * opens it. The buttons then act on `selected`, so the bill must be chosen before its sheet is
 * used. When a new billet fails, the retry goes through `actions.checkBilletStatus` and not
 * directly to `newBillet.run`.
 */
import type { Invoice } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { chatFlows } from '@/ui/contact/chatFlows';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

import { BilletRequestNotices, type BilletRequestProps } from '../billet/BilletRequestNotices';
import { getDetachedBilletNotice } from '../billet/detachedBilletNotice';
import type { useBillActions } from './useBillActions';

/**
 * `request` is left out because `actions` is passed in its place; the other props reach
 * `BilletRequestNotices` unchanged.
 */
type Props = Omit<BilletRequestProps, 'request'> & { actions: ReturnType<typeof useBillActions> };

const dueDateTag = 'modal_informativo_alteracao_data_de_vencimento';

/** What may come between a press on a bill and its billet. */
export function BillSheets({ actions, ...changes }: Props) {
  const { selected, newBillet, detachedBillet } = actions;
  const mean = useSelector(({ contract }) => contract.contract?.paymentMean);
  // Turns an action on a bill into a press handler without arguments. It uses the bill selected at
  // the latest render, and a press with nothing selected does nothing.
  const withBill = (act: (bill: Invoice) => unknown) => () => selected && act(selected.bill);
  // Undefined until a bill is selected, hence the `notice?.` below. A second try on a billet that
  // moves the due date gives `secondLate` and a height of 472; the other cases keep 400.
  const notice = selected && getDetachedBilletNotice(selected.bill, selected.isSecondTry, mean);
  const detachedTag = `modal_gerar_boleto_${mean}`;
  return (
    <>
      <BilletRequestNotices request={actions} {...changes} />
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
        refRBSheet={actions.detachedBilletSheet}
        height={notice?.height}
        tagId={detachedTag}
        title={notice?.title}
        subTitle={notice?.text}
        primaryButtonText={texts.getRequestBilletPostPaidText()}
        primaryButtonTagId={`${detachedTag}_btn_gerar_boleto`}
        onPressPrimary={withBill(detachedBillet.run)}
      />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={newBillet.refRBSheet}
        userFlow={chatFlows.BILLET_GEN}
        tagId="modal_erro_conexao_gerar_boleto_avulso"
        onPressRetry={withBill(actions.checkBilletStatus)}
      />
    </>
  );
}
