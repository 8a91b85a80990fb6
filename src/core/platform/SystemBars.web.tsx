import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { phone } from './simulatedPhone';

/** A browser keeps its page clear of the system's bars; the simulated phone may have some. */
export const SystemBars = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={phone.insets}>{children}</SafeAreaInsetsContext>
);
