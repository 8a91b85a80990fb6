import { texts } from '../texts/texts';
import { DefaultDialogOrganism, type DefaultDialogOrganismProps } from './DefaultDialogOrganism';

/** Asks before the free call takes the customer out of the app; `onPressPrimary` is the call. */
export const CallSpecialistDialogOrganism = (props: DefaultDialogOrganismProps) => (
  <DefaultDialogOrganism
    height={300}
    closeOnDragDown={false}
    closeOnPressMask
    titleFontSize={16}
    title={texts.getFollowWithTollFreeText()}
    subTitle={texts.getConfirmToFollowWithToolFreeText()}
    primaryButtonText={texts.getProceedToCallText()}
    {...props}
  />
);
