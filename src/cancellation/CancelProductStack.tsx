/*
 * Gathers the screens of a cancellation into one stack, together with those for changing plan. The
 * cancellation screens are imported directly, while the plan screens come through `import()` and
 * load separately from this module. That lets a customer who accepts an offer finish within the
 * same stack.
 */
import { stackOf } from '@/core/navigation/navigation';
import { lazyScreen } from '@/ui/frames/lazyScreen';

import { CancelProductScreen } from './confirmation/CancelProductScreen';
import { AllowedToContinueCancellationFeedback, CancelationNotAllowedFeedback, CancelWithoutFiberConnectionFeedback } from './confirmation/ownNetworkScreens';
import { PhoneContactCancelScreen } from './contact/PhoneContactCancelScreen';
import { CancelReasonScreen } from './reasons/CancelReasonScreen';
import { CancelProductFeedbackScreen } from './results/CancelProductFeedbackScreen';
import { CancellationFeedbackScreen } from './retention/CancellationFeedbackScreen';
import { CancelProductRetentionScreen } from './retention/CancelProductRetentionScreen';
import { CancelVerificationLoadingScreen } from './retention/CancelVerificationLoadingScreen';

/**
 * The keys are the route names that navigation uses, and several differ from the component:
 * `CancelationFeedback`, with one l, shows `CancellationFeedbackScreen`. A key can't be renamed
 * without its callers. For lazy screens the second argument names the export, so
 * `UpDownSellingRequests` asks for `UpDownSellingRequestScreen`.
 */
export const CancelProductStack = stackOf({
  CancelProductConfirmation: CancelProductScreen,
  CancelationNotAllowedFeedback,
  CancelWithoutFiberConnectionFeedback,
  AllowedToContinueCancellationFeedback,
  PhoneContactCancel: PhoneContactCancelScreen,
  CancelVerificationLoading: CancelVerificationLoadingScreen,
  CancelReasonScreen,
  CancelationFeedback: CancellationFeedbackScreen,
  CancelProductRetention: CancelProductRetentionScreen,
  CancelProductFeedback: CancelProductFeedbackScreen,

  // An offer that is taken ends as a change of plan.
  UpDownSellingStack: lazyScreen(() => import('@/plans/UpDownSellingStack'), 'UpDownSellingStack'),
  UpDownSellingFeedback: lazyScreen(() => import('@/plans/change-results/UpDownSellingFeedback'), 'UpDownSellingFeedback'),
  UpDownSellingRequests: lazyScreen(() => import('@/plans/change/UpDownSellingRequestScreen'), 'UpDownSellingRequestScreen'),
  UpDownSellingOfferDetail: lazyScreen(() => import('@/plans/change/UpDownSellingOfferDetailScreen'), 'UpDownSellingOfferDetailScreen'),
});
