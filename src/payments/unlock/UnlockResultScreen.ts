import { resultScreenByRoute } from '@/ui/results/resultScreen';

import { unlockResults } from './unlockResults';

export const UnlockResultScreen = resultScreenByRoute(unlockResults);
