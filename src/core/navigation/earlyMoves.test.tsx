import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { lazyScreen } from '@/ui/frames/lazyScreen';

import { container, type Navigation, stackOf } from './navigation';
import { Tabs } from './tabs';
import { useWhenShown } from './useWhenShown';

const Empty = () => null;
function Hasty({ navigation }: { navigation: Navigation }) {
  useWhenShown(() => navigation.navigate('RequestEmpty'));
  return null;
}
const Inner = stackOf({ RequestList: Hasty as never, RequestEmpty: Empty });
const InTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="MoreStack" component={Inner} />
  </Tabs.Navigator>
);

test.each([
  ['a stack', Inner],
  ['a stack within tabs', InTabs],
])('a screen may move on as soon as it is shown, in %s that is loaded late', async (_, Late) => {
  const Root = stackOf({
    HomeScreen: Empty,
    RequestStack: lazyScreen(async () => ({ Late }), 'Late'),
  });
  await render(
    <NavigationContainer ref={container}>
      <Root />
    </NavigationContainer>,
  );
  await act(async () => container.navigate('RequestStack'));
  expect(container.getCurrentRoute()?.name).toBe('RequestEmpty');
});
