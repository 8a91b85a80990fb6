import type { RefObject } from 'react';

import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { TitleText } from '@/ui/atoms/texts';
import { StyleTextV2 } from '@/ui/results/StyleTextV2';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

type Props = {
  refRBSheet: RefObject<SheetRef | null>;
  /** How the contract goes on being paid. */
  currentPaymentMethod: string;
  onCancel: () => void;
};

const modal = 'modal_cancelar_cadastro_dacc';
const title = texts.getCancelPaymentMethodAlterationTitleText();

export const CancelDaccDialog = ({ refRBSheet, currentPaymentMethod, onCancel }: Props) => (
  <DefaultDialogOrganismV2
    refRBSheet={refRBSheet}
    height={400}
    label={title}
    tagId={modal}
    bodyContent={
      <TextIconBody
        iconContent={<DefaultIcon iconType="warning" />}
        headerContent={
          <TitleText textContent={title} fontSize={20} fontFamily={fontFamily.simplonBold} />
        }
        bodyContent={
          <StyleTextV2
            content={texts.getCancelPaymentMethodAlterationText({ currentPaymentMethod })}
          />
        }
      />
    }
    buttonsContent={
      <>
        <ButtonPrimaryV2
          title={texts.getCancelText()}
          tagId={`${modal}_btn_cancelar`}
          onPress={onCancel}
        />
        <ButtonHyperLinkV2
          title={texts.getBackText()}
          tagId={`${modal}_btn_voltar`}
          onPress={() => refRBSheet.current?.close()}
        />
      </>
    }
  />
);
