import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import type { Routes } from './navigation';

/** The tabs of the main app; apart from the stacks, which the first screens need at once. */
export const Tabs = createBottomTabNavigator<Routes>();
