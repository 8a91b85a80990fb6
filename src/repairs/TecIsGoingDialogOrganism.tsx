import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

/** Says that a visit cannot be changed, since the technician is already on the way. */
export const TecIsGoingDialogOrganism = (props: DefaultDialogOrganismProps) => (
  <DefaultDialogOrganism
    subTitle={texts.getTecIsGoingText()}
    primaryButtonText={texts.getUnderstoodText()}
    primaryButtonTestID="tec_is_going_primary_button"
    {...props}
  />
);
