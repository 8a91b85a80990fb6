import { resultScreen, resultScreenByType } from '@/ui/results/resultScreen';

import { config, unlockResults } from './unlockResults';

export const UnlockInTrust = resultScreenByType(config);

/** One screen for each row, by the name of its route. */
export const unlockResultScreens = Object.entries(unlockResults).map(
  ([name, row]) => [name as keyof typeof unlockResults, resultScreen(row)] as const,
);
