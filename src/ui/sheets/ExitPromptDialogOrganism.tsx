/*
 * Fills `DefaultDialogOrganism` with the texts, sizes and click tags of a question with two
 * answers, to quit or to go back. The caller's props are spread last, so each of the values here
 * is only a default. A prop passed explicitly as undefined replaces its default too.
 */
import { useAnalytics } from '@/core/analytics/Analytics';

import { texts } from '../texts/texts';
import { DefaultDialogOrganism, type DefaultDialogOrganismProps } from './DefaultDialogOrganism';

/** Asks before a flow is left half done; `onPressPrimary` leaves. A given action replaces the button's tag. */
export function ExitPromptDialogOrganism(props: DefaultDialogOrganismProps) {
  const { tagClick } = useAnalytics();
  return (
    <DefaultDialogOrganism
      height={300}
      hasCloseIcon={false}
      closeOnDragDown={false}
      closeOnPressMask
      titleFontSize={16}
      title={texts.getExitWarningTitleText()}
      subTitle={texts.getExitWarningMessageText()}
      primaryButtonText={texts.getQuitText()}
      secondaryButtonText={texts.getBackText()}
      tagId="modal_tem_certeza_sair"
      onPressPrimary={() => tagClick('modal_tem_certeza_sair_btn_sair')}
      onPressSecondary={() => tagClick('modal_tem_certeza_sair_btn_voltar')}
      {...props}
    />
  );
}
