/*
 * Tells customers that their bank cannot be used, and offers two ways on. Choosing another bank
 * just closes the sheet, which leaves the screen beneath as it was. Paying otherwise calls
 * `onPayOtherwise` and does not close the sheet, so the caller has to do that. The two content
 * texts are joined with nothing between them.
 */
import type { RefObject } from 'react';

import { reflow } from '@/core/format/text';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { PaymentMethodDialog } from '../choice/PaymentMethodDialog';

type Props = { refRBSheet: RefObject<SheetRef | null>; onPayOtherwise: () => void };

/**
 * Tag of the sheet and prefix of both button tags.
 */
const modal = 'modal_banco_nao_permite_zelto_dacc';

/** For customers whose bank is not in the list. */
export const BankNotAllowedDialog = ({ refRBSheet, onPayOtherwise }: Props) => (
  <PaymentMethodDialog
    refRBSheet={refRBSheet}
    height={460}
    tagId={modal}
    icon="error"
    title={reflow(texts.getYouBankNotAllowsPaymentMethodText())}
    content={
      texts.getUseAppSiteOrOtherChannelText() + texts.getChooseAnotherBankOrPaymentMethodText()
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
