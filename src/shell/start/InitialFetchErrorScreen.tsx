import { useAuthentication } from '@/core/session/Authentication';

import { AppFailed } from './AppFailed';

/** The sign-in or the load of the customer's data has failed. */
export function InitialFetchErrorScreen() {
  const { signInError, contextLogin, signIn, fetchInitialInfo } = useAuthentication();
  const retry = () =>
    void (signInError ? signIn(null, null, contextLogin || 'varejo') : fetchInitialInfo());
  return <AppFailed onRetry={retry} />;
}
