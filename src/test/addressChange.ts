import { act } from '@testing-library/react-native';

import {
  container,
  type Inside,
  navigateAndClearStack,
  type RouteName,
  type Routes,
} from '@/core/navigation/navigation';

import type { World } from '../../simulator/world.ts';

/** Ends whatever was open at one screen of the change of address. */
export const openStep = <Name extends RouteName>(screen: Name, params?: Routes[Name]) =>
  act(async () =>
    navigateAndClearStack(container, 'AppStack', {
      screen: 'ChangeAddressStack',
      params: { screen, params } as Inside,
    }),
  );

export const sentTo = (world: World, end: string) =>
  world.received.filter(({ path }) => path.endsWith(end));
