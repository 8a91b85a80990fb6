/*
 * Mounts content in a real navigator for tests, with the analytics hook replaced by a recorder.
 * `renderScreen` sets up the spy before it renders, so tags sent during the first render are
 * caught too. `wait` moves Jest's timers on, so the caller has to switch to fake timers first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import * as analytics from '@/core/analytics/Analytics';
import { container, Stack } from '@/core/navigation/navigation';
import { OverlayOutlet } from '@/ui/sheets/Overlay';

/**
 * Fills both AppStack and ProductDetail, so a test that leaves the screen for either finds this
 * text.
 */
const Home = () => <Text>Início</Text>;

/** Draws something as a screen above the home screen. Answers the analytics tags that it sends. */
export async function renderScreen(content: ReactNode) {
  // This same array is returned, so tags sent after rendering, for instance by a press, appear in
  // it as well.
  const tags: string[] = [];
  // `report('click')` gives a function that turns the tag `help` into the entry `click help`.
  const report = (kind: string) => (tag: string) => void tags.push(`${kind} ${tag}`);
  const nothing = () => {};
  jest.spyOn(analytics, 'useAnalytics').mockReturnValue({
    tagClick: report('click'),
    tagView: report('view'),
    tagFill: report('fill'),
    tagClose: report('close'),
    changeScreen: nothing,
    startFlow: nothing,
    changeFlow: nothing,
    changeFlowOnSameScreen: nothing,
    currentScreenRef: { current: '' },
    currentScreen: '',
    currentFlow: '',
  });
  // The navigator wants a component. It is made once per call, so a new render of the navigator
  // keeps its identity and doesn't remount the content.
  const Tested = () => content;
  // With `index: 1` the tested screen lies on top of AppStack, so going back has somewhere to
  // lead.
  const routes = [{ name: 'AppStack' }, { name: 'CallSpecialist' }] as const;
  await render(
    <NavigationContainer ref={container} initialState={{ index: 1, routes: [...routes] }}>
      <OverlayOutlet>
        <Stack.Navigator>
          <Stack.Screen name="AppStack" component={Home} />
          <Stack.Screen name="CallSpecialist" component={Tested} />
          <Stack.Screen name="ProductDetail" component={Home} />
        </Stack.Navigator>
      </OverlayOutlet>
    </NavigationContainer>,
  );
  return tags;
}

/** Lets time pass under a false clock. */
export const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
