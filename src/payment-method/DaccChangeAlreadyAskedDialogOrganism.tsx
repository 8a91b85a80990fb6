import type { RefObject } from 'react';

import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

const modal = 'modal_informativo_alteracao_dados_dacc_em_andamento';

/** The `inelegibleBottomsheetRef` of `useDaccChange`: the bank has yet to answer an earlier change. */
export const DaccChangeAlreadyAskedDialogOrganism = ({
  refRBSheet,
}: {
  refRBSheet: RefObject<SheetRef | null>;
}) => (
  <DefaultDialogOrganism
    refRBSheet={refRBSheet}
    tagId={modal}
    title={texts.getHasAlreadyChangedDaccText()}
    titleFontSize={20}
    subTitle={texts.getHasAlreadyChangedDaccDescriptionText()}
    outlinedButtonText={texts.getConcludeText()}
    outlinedButtonTagId={`${modal}_btn_ok`}
  />
);
