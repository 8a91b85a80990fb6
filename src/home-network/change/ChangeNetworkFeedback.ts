/*
 * Makes the result screen of a network change from the `changeResults` table.
 */
import { resultScreenByType } from '@/ui/results/resultScreen';

import { changeResults } from './changeResults';

export const ChangeNetworkFeedback = resultScreenByType(changeResults);
