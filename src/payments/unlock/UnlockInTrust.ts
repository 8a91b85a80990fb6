import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { resultScreen, resultScreenByType } from '@/ui/results/resultScreen';

import { config, unlockResults } from './unlockResults';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    FeedbackUnlockInTrust: { type: string; keyValues?: KeyValueRow[] };
  }
}

export const UnlockInTrust = resultScreenByType(config);

/** One screen for each row, by the name of its route. */
export const unlockResultScreens = Object.entries(unlockResults).map(
  ([name, row]) => [name as keyof typeof unlockResults, resultScreen(row)] as const,
);
