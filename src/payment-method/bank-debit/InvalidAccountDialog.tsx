/*
 * Fills the shared payment dialog with fixed texts and two buttons, and leaves both decisions to
 * the caller. The sheet's ref is handed on untouched and a press only runs its callback, so
 * closing the sheet or moving to another screen has to happen in those callbacks.
 */
import type { RefObject } from 'react';

import { ButtonHyperLinkV2, ButtonOutlineV2 } from '@/ui/atoms/buttons';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { PaymentMethodDialog } from '../choice/PaymentMethodDialog';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  onChooseAnother: () => void;
  onHaveNoOther: () => void;
};

/**
 * Tag of the dialog and stem of both button tags, as in
 * modal_nao_conseguimos_validar_conta_btn_escolher_outra_conta. Changing it renames all three in
 * the reports.
 */
const modal = 'modal_nao_conseguimos_validar_conta';

/** The bank does not know the account. */
export function InvalidAccountDialog({ refRBSheet, onChooseAnother, onHaveNoOther }: Props) {
  const { outlinedGreen } = useTheme().theme.button;
  return (
    <PaymentMethodDialog
      refRBSheet={refRBSheet}
      height={320}
      tagId={modal}
      title={texts.getUnableToValidateYourAccountText()}
      content={texts.getReviewYourAccountText()}
      buttonsContent={
        <>
          <ButtonOutlineV2
            title={texts.getChooseAnotherAccountText()}
            tintColor={outlinedGreen.enabled.tintColor}
            tagId={`${modal}_btn_escolher_outra_conta`}
            onPress={onChooseAnother}
          />
          <ButtonHyperLinkV2
            title={texts.getDontHaveAnotherDaccAccountText()}
            tagId={`${modal}_btn_nao_tenho_outra_conta`}
            onPress={onHaveNoOther}
          />
        </>
      }
    />
  );
}
