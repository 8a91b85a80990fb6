import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { resultScreenByType } from '@/ui/results/resultScreen';

import { config } from './unlockResults';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    FeedbackUnlockInTrust: { type: string; keyValues?: KeyValueRow[] };
  }
}

export const UnlockInTrust = resultScreenByType(config);
