import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';

import { container, stackOf } from '@/core/navigation/navigation';
import { Tabs } from '@/core/navigation/tabs';

import { ScreenStatusBar } from './ScreenStatusBar';

const Dark = () => <ScreenStatusBar barStyle="dark-content" />;
const Light = () => <ScreenStatusBar barStyle="light-content" />;

test('back on a tab, its own status bar counts again', async () => {
  const push = jest.spyOn(StatusBar, 'pushStackEntry');
  await render(
    <NavigationContainer ref={container}>
      <Tabs.Navigator>
        <Tabs.Screen name={'Home' as never} component={Dark} />
        <Tabs.Screen name={'Support' as never} component={Light} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  for (const name of ['Support', 'Home']) await act(async () => container.navigate(name as never));
  expect(push.mock.calls.map(([{ barStyle }]) => barStyle)).toEqual([
    'dark-content',
    'light-content',
    'dark-content',
  ]);
});

test('on iOS the screen itself carries the style', async () => {
  const Green = stackOf({ PreLogin: Light });
  await render(
    <NavigationContainer ref={container}>
      <Green />
    </NavigationContainer>,
  );
  expect(container.getCurrentOptions()).toMatchObject({ statusBarStyle: 'light' });
});
