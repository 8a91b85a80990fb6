import { act, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

/** Links, alerts and every feature open these by name. */
const routes =
  `TabNavigationStack UpDownSellingStack ChangeAddressStack RequestStack RepairStatusHistory
  FeedbackUnlockInTrust UnlockErrorFbScreen InvoiceAlreadyUnlockedFbScreen OrderAlreadyAskedFbScreen
  UnlockSuccessFbScreen PaymentIsntOverduedFbScreen NoPaidInvoicesFbScreen FeedbackChangePaymentMethod
  DaccRegistrationFeedBack FeedbackFixora InvoiceDetailFeedback SchedulingFeedback CancelScheduleSuccessFbScreen
  SchedulingSlotsEmptyListFbScreen SchedulingNoAdultsFbScreen SchedulingRepairNoElegibleFbScreen
  SchedulingSuccessNoMotiveFbScreen SuccessRepairScheduleFbScreen SchedulingFailedRepairSpecialistFbScreen
  SchedulingFaleidRepairTryAgainFbScreen SchedulingErrorMaxAttemptsFbScreen SchedulingScopeFailFbScreen
  ChangePaymentMethodStack CallSpecialist ChangeDaccInfoStack FixoraOptions FeedbackChangeNetwork ChangeNetwork
  FeedbackPartialChangeNetwork CancelProduct TVConnectionHelp Chat AdditionalBilletFeedbackScreen
  AdditionalBilletScreen DaccRequestHistoryDetails UserProfileStack SulAmericaStack ProductDetail
  ConfirmIdentityStack`.split(/\s+/);

test('the main app has every route that others open', async () => {
  await openApp();
  const main = container.getRootState()?.routes[0]?.state;
  expect(main?.routeNames?.toSorted()).toEqual(routes.toSorted());
});

test('a visit counts also while the code of its screen is still to be loaded', async () => {
  await openApp();
  const views = jest.spyOn(analytics, 'logScreenView');
  await act(() => container.navigate('AppStack', { screen: 'CallSpecialist' }));
  await waitFor(() => expect(views.mock.calls).toEqual([['ajuda']]));
});
