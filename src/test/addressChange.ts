import { act } from '@testing-library/react-native';

import {
  container,
  type Inside,
  navigateAndClearStack,
  type RouteName,
  type Routes,
} from '@/core/navigation/navigation';

/** Ends whatever was open at one screen of the change of address. */
export const openStep = <Name extends RouteName>(screen: Name, params?: Routes[Name]) =>
  act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'ChangeAddressStack',
      params: { screen, params } as Inside,
    }),
  );
