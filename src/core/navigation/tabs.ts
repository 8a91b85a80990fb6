import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { keepingEarlyMoves } from './earlyMoves';
import type { Routes } from './navigation';

if (Platform.OS === 'web') enableScreens(); // else hidden tabs stay within reach of the keyboard

const { Navigator, Screen } = createBottomTabNavigator<Routes>();

/** The tabs of the main app; apart from the stacks, which the first screens need at once. */
export const Tabs = { Navigator: keepingEarlyMoves(Navigator), Screen };
