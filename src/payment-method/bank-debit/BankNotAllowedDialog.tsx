import type { RefObject } from 'react';

import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';

type Props = { refRBSheet: RefObject<SheetRef | null>; onPayOtherwise: () => void };

const modal = 'modal_banco_nao_permite_zelto_dacc';
const title = texts.getYouBankNotAllowsPaymentMethodText();

/** For customers whose bank is not in the list. */
export const BankNotAllowedDialog = ({ refRBSheet, onPayOtherwise }: Props) => (
  <DefaultDialogOrganismV2
    refRBSheet={refRBSheet}
    height={460}
    label={title}
    tagId={modal}
    bodyContent={
      <TextIconBody
        iconContent={<DefaultIcon iconType="error" />}
        headerContent={<TitleText textContent={title} fontSize={20} />}
        bodyContent={
          <MessageText
            textContent={
              texts.getUseAppSiteOrOtherChannelText() +
              texts.getChooseAnotherBankOrPaymentMethodText()
            }
          />
        }
      />
    }
    buttonsContent={
      <>
        <ButtonPrimaryV2
          title={texts.getChooseAnotherBankText()}
          tagId={`${modal}_btn_trocar_banco`}
          onPress={() => refRBSheet.current?.close()}
        />
        <ButtonHyperLinkV2
          title={texts.getPayOtherwiseText()}
          tagId={`${modal}_btn_trocar_forma_pgto`}
          onPress={onPayOtherwise}
        />
      </>
    }
  />
);
