import { useAuthentication } from '@/hooks';
import { texts } from '@/ui/texts/texts';

import { StandIn } from '../StandIn';

export function PermissionsWarningScreen() {
  const { setPermissionsWarningAlreadyViewed } = useAuthentication();
  return (
    <StandIn
      title={texts.getPermissionsWarningTitleText()}
      actions={{ [texts.getContinueText()]: setPermissionsWarningAlreadyViewed }}
    />
  );
}
