import { type Inside, stackOf } from '@/core/navigation/navigation';
import { FixoraConfirmationStep } from '@/home-network/diagnosis/FixoraConfirmationStep';
import { FixoraPasswordLoadingScreen } from '@/home-network/diagnosis/FixoraPasswordLoadingScreen';
import { FixoraSetPasswordScreen } from '@/home-network/diagnosis/FixoraSetPasswordScreen';
import { NetworkListScreen } from '@/home-network/diagnosis/NetworkListScreen';
import { FixoraScheduleCalendar, RepairHistoryScheduleCalendar } from '@/repairs/booking/repairCalendars';
import { RepairConfirmationStep } from '@/repairs/booking/RepairConfirmationStep';
import { RepairMotive } from '@/repairs/booking/RepairMotive';
import { RepairPhoneConfirmation } from '@/repairs/booking/RepairPhoneConfirmation';
import { RepairScheduleConfirmation } from '@/repairs/booking/RepairScheduleConfirmation';
import { RepairWarningStep } from '@/repairs/booking/RepairWarningStep';
import { SchedulingFeedbackScreen } from '@/repairs/results/schedulingScreens';
import { NotBuiltScreen } from '@/shell/NotBuiltScreen';
import { lazyScreen } from '@/ui/frames/lazyScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    FixoraOptions: Inside;
    FixoraHomeSub: Inside;
  }
}

/** Every screen of a diagnosis, and those of other features that it leads to. */
const SubFixoraStack = stackOf({
  FeedbackFixora: NotBuiltScreen,
  EmptyNetworkListFbScreen: NotBuiltScreen,
  GenericErrorFbScreen: NotBuiltScreen,

  // Cancellation of add-ons
  CancelSVAFbScreen: NotBuiltScreen,
  CancelSVASuccessFbScreen: NotBuiltScreen,
  CancelSVODFbScreen: NotBuiltScreen,
  CancelSVODSuccessFbScreen: NotBuiltScreen,
  CancelSVASVODAlreadyExistFbScreen: NotBuiltScreen,
  CancelSVASVODErrorFbScreen: NotBuiltScreen,

  // The diagnosis
  MassiveFailureFbScreen: NotBuiltScreen,
  ErrorVantelFbScreen: NotBuiltScreen,
  SuccessImageStepFbScreen: NotBuiltScreen,
  FinancialBlockCardFbScreen: NotBuiltScreen,
  FinancialBlockSlipFbScreen: NotBuiltScreen,
  FinancialBlockOtherFbScreen: NotBuiltScreen,
  VantelFinancialBlockCardFbScreen: NotBuiltScreen,
  VantelFinancialBlockSlipFbScreen: NotBuiltScreen,
  VantelFinancialBlockOtherFbScreen: NotBuiltScreen,
  OpenOrderFbScreen: NotBuiltScreen,
  VantelOpenOrderFbScreen: NotBuiltScreen,
  FixoraDiagnostic: NotBuiltScreen,
  FixoraLoadPreDiag: NotBuiltScreen,
  FixoraLoadVerifyNetwork: NotBuiltScreen,
  FixoraOptmization: NotBuiltScreen,
  FixoraAutoReboot: NotBuiltScreen,
  FixoraImageStep: NotBuiltScreen,
  FixoraConnectionMenu: NotBuiltScreen,

  // Home network
  FixoraSetPasswordScreen,
  FixoraConfirmationStep,
  FixoraPasswordLoading: FixoraPasswordLoadingScreen,
  NetworkList: NetworkListScreen,

  // Repair visit
  RepairConfirmationStep,
  RepairWarningStep,
  FixoraScheduleCalendar,
  RepairHistoryScheduleCalendar,
  RepairMotive,
  RepairScheduleConfirmation,
  RepairPhoneConfirmation: [RepairPhoneConfirmation, { animation: 'fade' }],

  // Bills
  InvoiceDetail: NotBuiltScreen,
  InvoiceDetailV2: NotBuiltScreen,
  InvoiceDetailFeedback: NotBuiltScreen,

  SchedulingFeedback: SchedulingFeedbackScreen,

  UserProfile: lazyScreen(() => import('@/profile/user/UserProfileScreen'), 'UserProfileScreen'),

  ServiceUnavailableFbScreen: NotBuiltScreen,
});

export const FixoraStack = stackOf({ FixoraHomeSub: SubFixoraStack });
