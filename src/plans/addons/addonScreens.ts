import type { ScreenTable } from '@/core/navigation/navigation';
import type { AddonCatalog } from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import { AddonOrderSummaryScreen } from './AddonOrderSummaryScreen';
import type { AddonOutcome } from './addonOutcomes';
import { addonResults } from './addonResults';
import { AddonsFeedback } from './AddonsFeedback';
import { AddonsShowcaseScreen } from './AddonsShowcaseScreen';
import type { BasketOffer } from './basket';

type Showcase = { infoData: AddonCatalog; prevScreen: 'HomeStack' | 'ProductsStack' };
type Bought = { keyValues?: KeyValueRow[] } | undefined;

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    AddonsShowcaseScreen: Showcase;
    AddonOrderSummary: Showcase & { basket: BasketOffer[] };
    AddonsFeedback: { type: AddonOutcome };
    AddonsSuccessFeedback: Bought;
    AddonsSuccessOnlyFTTRFeedback: Bought;
    AddonsSuccessFTTRWithOthersFeedback: Bought;
  }
}

/** The sale of add-ons, as rows of `UpDownSellingStack`. */
export const addonScreens: ScreenTable = {
  AddonsShowcaseScreen,
  AddonOrderSummary: AddonOrderSummaryScreen,
  AddonsFeedback,
  ...addonResults,
};
