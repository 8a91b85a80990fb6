import type { RefObject } from 'react';

import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { PaymentMethodDialog } from '../choice/PaymentMethodDialog';

const tag = 'modal_nao_e_possivel_cancelar_dacc_dessa_conta';

/** Why the debit of the newest bill cannot be cancelled, and what helps when the account has a problem. */
export const DebitStaysSheet = ({ refRBSheet }: { refRBSheet: RefObject<SheetRef | null> }) => (
  <PaymentMethodDialog
    refRBSheet={refRBSheet}
    height={460}
    tagId={tag}
    icon="error"
    title={texts.getNotPossibleToCancelDaccBSTitleText()}
    titleFont={fontFamily.simplonMedium}
    content={texts.getNotPossibleToCancelDaccBSBodyText()}
    buttonsContent={
      <ButtonPrimaryV2
        title={texts.getOkIUnderstandText()}
        tagId={`${tag}_btn_entendi`}
        onPress={() => refRBSheet.current?.close()}
      />
    }
  />
);
