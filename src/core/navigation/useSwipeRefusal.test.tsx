import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { container, screensOf, Stack, stackOf } from './navigation';

/** The routes of the outermost stack on which a swipe back does nothing. */
let refusing: string[] = [];
const judge = (name: string, isRefused: boolean) => {
  refusing = refusing.filter((other) => other !== name).concat(isRefused ? name : []);
};

test('where the screen in front refuses the swipe back, so do all stacks around it', async () => {
  const Empty = () => null;
  const Inner = stackOf({ RequestList: Empty, RequestEmpty: [Empty, { gestureEnabled: false }] });
  const Middle = stackOf({ RequestStack: Inner });
  const Root = () => (
    <Stack.Navigator
      screenLayout={({ route, options, children }) => {
        judge(route.name, options.gestureEnabled === false);
        return children;
      }}
    >
      {screensOf({ HomeScreen: Empty, FixoraOptions: Middle })}
    </Stack.Navigator>
  );
  await render(
    <NavigationContainer ref={container}>
      <Root />
    </NavigationContainer>,
  );

  await act(async () => container.navigate('FixoraOptions'));
  expect(refusing).toEqual([]);
  await act(async () => container.navigate('RequestEmpty'));
  expect(refusing).toEqual(['FixoraOptions']);
  await act(async () => container.goBack());
  expect(refusing).toEqual([]);
});
