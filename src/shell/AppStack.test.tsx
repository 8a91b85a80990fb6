import { container } from '@/core/navigation/navigation';
import { openApp } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

/** Links, alerts and every feature open these by name. */
const routes =
  `TabNavigationStack UpDownSellingStack ChangeAddressStack RequestStack RepairStatusHistory
  FeedbackUnlockInTrust UnlockErrorFbScreen InvoiceAlreadyUnlockedFbScreen OrderAlreadyAskedFbScreen
  UnlockSuccessFbScreen PaymentIsntOverduedFbScreen NoPaidInvoicesFbScreen FeedbackChangePaymentMethod
  DaccRegistrationFeedBack FeedbackFixora SchedulingFeedback CancelScheduleSuccessFbScreen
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
