import { type RouteName, Stack } from '@/core/navigation/navigation';
import { useAuthentication } from '@/hooks';
import { texts } from '@/ui/texts/texts';

import { StandIn } from './StandIn';

const standIn = (title: string) =>
  function LegacyScreen() {
    const { signOut } = useAuthentication();
    return <StandIn title={title} actions={{ [texts.getExitText()]: () => void signOut(true) }} />;
  };

const screens = {
  OnlyLegacyProducts: standIn(texts.getWhatDoYouWannaDoText()),
  MultiStatusProducts: standIn(texts.getWhichProductText()),
  OnlyUnknownStatusProductsScreen: standIn(texts.getLetsTalkText()),
};

/** For customers whose products this app does not manage, or not yet. */
export function LegacyStack() {
  const { showOnlyLegacy, showOnlyUnknownStatus } = useAuthentication();
  const other = showOnlyUnknownStatus ? 'OnlyUnknownStatusProductsScreen' : 'MultiStatusProducts';
  return (
    <Stack.Navigator initialRouteName={showOnlyLegacy ? 'OnlyLegacyProducts' : other}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name as RouteName} component={component} />
      ))}
    </Stack.Navigator>
  );
}
