import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';

/** The way out of the flow: home, or to where one signs in. */
export function useLeave() {
  const navigation = useNavigation<Navigation>();
  const { isSignedIn } = useAuthentication();
  return () => navigation.navigate(isSignedIn ? 'HomeScreen' : 'PreLogin');
}
