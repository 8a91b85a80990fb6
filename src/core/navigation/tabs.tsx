import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationAction, Router, TabNavigationState } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { keepingEarlyMoves } from './earlyMoves';
import type { Routes } from './navigation';
import { withOwnTargets } from './targets';

if (Platform.OS === 'web') enableScreens(); // else hidden tabs stay within reach of the keyboard

const Kit = createBottomTabNavigator<Routes>();
type State = TabNavigationState<Routes>;
const following = <Action extends NavigationAction>(
  kit: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    kit.getStateForAction(state, withOwnTargets(state, action), options),
});
const Navigator = (props: ComponentProps<typeof Kit.Navigator>) => (
  <Kit.Navigator UNSTABLE_router={following} {...props} />
);

/** The tabs of the main app; apart from the stacks, which the first screens need at once. */
export const Tabs = { Navigator: keepingEarlyMoves(Navigator), Screen: Kit.Screen };
