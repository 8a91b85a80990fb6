import type { RefObject } from 'react';

import { callSpecialist, contextMapping } from '@/core/contact/callCompany';
import { useSelector } from '@/core/store/store';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { getPaymentMethodDescription, type PaymentMean } from '../paymentMeans';
import { PaymentMethodDialog } from './PaymentMethodDialog';

const tagId = 'modal_algo_nao_deu_certo';

type Props = { refRBSheet: RefObject<SheetRef | null>; newMethod?: PaymentMean };

/** The customer cannot move to this mean, or not now. */
export function ChangeNotPossibleDialog({ refRBSheet, newMethod }: Props) {
  const gpon = useSelector(({ contract }) => contract.contract?.gpon ?? '');
  return (
    <PaymentMethodDialog
      refRBSheet={refRBSheet}
      height={480}
      tagId={tagId}
      icon="error"
      title={texts.getSomethingWentWrongTitleText().text}
      content={texts.getPaymentMethodSomethingWrongDialogText({
        newMethod: getPaymentMethodDescription(newMethod),
      })}
      buttonsContent={
        <>
          <ButtonPrimaryV2
            title={texts.getOkIUnderstandText()}
            tagId={`${tagId}_btn_ok`}
            onPress={() => refRBSheet.current?.close()}
          />
          <ButtonHyperLinkV2
            title={texts.getCallZeltoText()}
            tagId={`${tagId}_btn_ligar_pra_zelto`}
            onPress={() => void callSpecialist(gpon, contextMapping.changePaymentMethod, true)}
          />
        </>
      }
    />
  );
}
