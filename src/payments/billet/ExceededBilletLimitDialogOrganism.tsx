import type { RefObject } from 'react';

import { useSelector } from '@/core/store/store';
import { MessageLinkWithIconOrganism } from '@/ui/atoms/MessageLinkWithIconOrganism';
import { BottomSheetDialog } from '@/ui/sheets/BottomSheetDialog';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  changePaymentInfo: () => void;
  changePaymentMethod: () => void;
};

const tagId = 'modal_limite_de_boletos_atingido';

/** No further billet for a bill whose charge failed: what keeps the next charge from failing. */
export function ExceededBilletLimitDialogOrganism({ refRBSheet, ...actions }: Props) {
  const isCard = useSelector(({ contract }) => contract.contract?.paymentMean === 'creditcard');
  const closeAnd = (act: () => void) => () => {
    refRBSheet.current?.close();
    act();
  };
  return (
    <BottomSheetDialog
      refRBSheet={refRBSheet}
      height={360}
      label={texts.getImportantText()}
      tagId={tagId}
    >
      <MessageLinkWithIconOrganism
        title={texts.getImportantText()}
        message={texts.getExceededPaymentSlipLimitChooseOptionText()}
        firstOptionText={isCard ? texts.getFixCreditCardDataText() : texts.getFixBankDataText()}
        firstOptionTagId={`${tagId}_btn_atualizar_dados_de_pagamento`}
        firstOptionOnPress={closeAnd(actions.changePaymentInfo)}
        secondOptionText={
          isCard ? texts.getChangePaymentMethodText() : texts.getChangePaymentFormText()
        }
        secondOptionTagId={`${tagId}_btn_alterar_meio_de_pagamento`}
        secondOptionOnPress={closeAnd(actions.changePaymentMethod)}
      />
    </BottomSheetDialog>
  );
}
