import { stackOf } from '@/core/navigation/navigation';
import { NotBuiltScreen } from '@/shell/NotBuiltScreen';

export const UpDownSellingStack = stackOf({
  // Change of plan
  UpDownSellingLoading: NotBuiltScreen,

  // Add-ons
  AddonsShowcaseScreen: NotBuiltScreen,
  AddonsFeedbackNoAddonsAvailable: NotBuiltScreen,
  AddonsFeedbackCanceled: NotBuiltScreen,
});
