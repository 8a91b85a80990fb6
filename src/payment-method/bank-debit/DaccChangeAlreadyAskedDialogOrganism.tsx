import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

const modal = 'modal_informativo_alteracao_dados_dacc_em_andamento';

/** The `inelegibleBottomsheetRef` of `useDaccChange`: the bank has yet to answer an earlier change. */
export const DaccChangeAlreadyAskedDialogOrganism = (props: DefaultDialogOrganismProps) => (
  <DefaultDialogOrganism
    tagId={modal}
    title={texts.getHasAlreadyChangedDaccText()}
    titleFontSize={20}
    subTitle={texts.getHasAlreadyChangedDaccDescriptionText()}
    outlinedButtonText={texts.getConcludeText()}
    outlinedButtonTagId={`${modal}_btn_ok`}
    {...props}
  />
);
