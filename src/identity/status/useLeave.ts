import { useNavigation } from '@react-navigation/native';

import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';

/** The way out of the flow, of which nothing stays open: home, or to where one signs in. */
export function useLeave() {
  const navigation = useNavigation<Navigation>();
  const { isSignedIn } = useAuthentication();
  return () =>
    isSignedIn ? navigation.navigate('HomeScreen') : navigateAndClearStack(navigation, 'PreLogin');
}
