import { useAuthentication } from '@/hooks';
import { texts } from '@/ui/texts/texts';

import { StandIn } from '../StandIn';

export function InitialFetchErrorScreen() {
  const { signInError, contextLogin, signIn, fetchInitialInfo } = useAuthentication();
  const retry = () =>
    void (signInError
      ? signIn(undefined, undefined, contextLogin || 'varejo')
      : fetchInitialInfo());
  return (
    <StandIn
      title={texts.getSomethingWentWrongText()}
      actions={{ [texts.getTryAgainText()]: retry }}
    />
  );
}
