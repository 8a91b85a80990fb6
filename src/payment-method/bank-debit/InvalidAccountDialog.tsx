import type { RefObject } from 'react';

import { ButtonHyperLinkV2, ButtonOutlineV2 } from '@/ui/atoms/buttons';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  onChooseAnother: () => void;
  onHaveNoOther: () => void;
};

const modal = 'modal_nao_conseguimos_validar_conta';
const title = texts.getUnableToValidateYourAccountText();

/** The bank does not know the account. */
export function InvalidAccountDialog({ refRBSheet, onChooseAnother, onHaveNoOther }: Props) {
  const { outlinedGreen } = useTheme().theme.button;
  return (
    <DefaultDialogOrganismV2
      refRBSheet={refRBSheet}
      height={320}
      label={title}
      tagId={modal}
      bodyContent={
        <TextIconBody
          headerContent={
            <TitleText textContent={title} fontSize={20} fontFamily={fontFamily.simplonBold} />
          }
          bodyContent={
            <SimpleText
              textContent={texts.getReviewYourAccountText()}
              fontSize={16}
              fontFamily={fontFamily.simplonRegular}
            />
          }
        />
      }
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
