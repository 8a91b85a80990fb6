import { InfoWarningOutline } from '@/ui/icons/Icon';
import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { useTheme } from '@/ui/theme/theme';

/** Why the number or address that was typed is not taken. */
export function RefusedContactSheet(props: DefaultDialogOrganismProps) {
  const { errorIcon } = useTheme().theme.icons;
  return (
    <DefaultDialogOrganism
      height={300}
      iconMessage={<InfoWarningOutline style={errorIcon} />}
      {...props}
    />
  );
}
