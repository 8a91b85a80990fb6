import type { RefObject } from 'react';

import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { SimpleText } from '@/ui/atoms/texts';
import { StyleTextV2 } from '@/ui/results/StyleTextV2';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

const tag = 'modal_nao_e_possivel_cancelar_dacc_dessa_conta';

/** Why the debit of the newest bill cannot be cancelled, and what helps when the account has a problem. */
export function DebitStaysSheet({ refRBSheet }: { refRBSheet: RefObject<SheetRef | null> }) {
  return (
    <DefaultDialogOrganismV2
      refRBSheet={refRBSheet}
      label={texts.getNotPossibleToCancelDaccBSTitleText()}
      height={460}
      tagId={tag}
      bodyContent={
        <TextIconBody
          iconContent={<DefaultIcon iconType="error" />}
          headerContent={
            <SimpleText
              role="heading"
              textContent={texts.getNotPossibleToCancelDaccBSTitleText()}
              fontFamily={fontFamily.simplonMedium}
              fontSize={20}
            />
          }
          bodyContent={<StyleTextV2 content={texts.getNotPossibleToCancelDaccBSBodyText()} />}
        />
      }
      buttonsContent={
        <ButtonPrimaryV2
          title={texts.getOkIUnderstandText()}
          tagId={`${tag}_btn_entendi`}
          onPress={() => refRBSheet.current?.close()}
        />
      }
    />
  );
}
