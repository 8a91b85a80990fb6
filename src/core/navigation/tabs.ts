import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { keepingEarlyMoves } from './earlyMoves';
import type { Routes } from './navigation';

const { Navigator, Screen } = createBottomTabNavigator<Routes>();

/** The tabs of the main app; apart from the stacks, which the first screens need at once. */
export const Tabs = { Navigator: keepingEarlyMoves(Navigator), Screen };
