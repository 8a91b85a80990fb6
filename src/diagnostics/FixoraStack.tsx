import { type Inside, sharing, stackOf } from '@/core/navigation/navigation';
import type { FixoraOrigin } from '@/core/store/records';
import { FixoraConfirmationStep } from '@/home-network/diagnosis/FixoraConfirmationStep';
import { FixoraPasswordLoadingScreen } from '@/home-network/diagnosis/FixoraPasswordLoadingScreen';
import { FixoraSetPasswordScreen } from '@/home-network/diagnosis/FixoraSetPasswordScreen';
import { NetworkListScreen } from '@/home-network/diagnosis/NetworkListScreen';
import { InvoiceDetailFeedbackScreen } from '@/payments/detail/InvoiceDetailFeedbackScreen';
import { FixoraScheduleCalendar, RepairHistoryScheduleCalendar } from '@/repairs/booking/repairCalendars';
import { RepairConfirmationStep } from '@/repairs/booking/RepairConfirmationStep';
import { RepairMotive } from '@/repairs/booking/RepairMotive';
import { RepairPhoneConfirmation } from '@/repairs/booking/RepairPhoneConfirmation';
import { RepairScheduleConfirmation } from '@/repairs/booking/RepairScheduleConfirmation';
import { RepairWarningStep } from '@/repairs/booking/RepairWarningStep';
import { SchedulingFeedbackScreen } from '@/repairs/results/schedulingScreens';
import { lazyScreen } from '@/ui/frames/lazyScreen';

import type { ResultParams } from './results/DiagnosisResult';
import { resultRoutes } from './results/diagnosisResults';
import { FixoraFeedback } from './results/FixoraFeedback';
import type { ResultType } from './results/resultTypes';
import { ServiceUnavailableFbScreen, type ServiceUnavailableParams } from './results/ServiceUnavailableFbScreen';
import { FixoraConnectionMenuScreen } from './steps/FixoraConnectionMenuScreen';
import { FixoraDiagnosticStep } from './steps/FixoraDiagnosticStep';
import { FixoraImageStepScreen, type ImageStepType } from './steps/FixoraImageStepScreen';
import type { StepType } from './steps/steps';
import { FixoraLoadPreDiagScreen, FixoraLoadVerifyNetworkScreen } from './waits/checkScreens';
import { AutoRebootScreen, FixoraOptmizationScreen } from './waits/remedyScreens';
import type { OpenOrder } from './waits/waits';

/** Seconds, when the backend has named none. */
type Wait = { defaultTimer?: number };

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    FixoraOptions: Inside;
    FixoraHomeSub: Inside;
    FixoraLoadPreDiag: (Wait & OpenOrder & { _origin?: FixoraOrigin }) | undefined;
    FixoraLoadVerifyNetwork: Wait | undefined;
    FixoraDiagnostic: { type: StepType };
    /** `isOnRepairFlow`: if this does not help, the line is checked anew. */
    FixoraImageStep: { type: ImageStepType; isOnRepairFlow?: boolean };
    FeedbackFixora: (ResultParams & { type?: ResultType; forcedTitle?: string }) | undefined;
    GenericErrorFbScreen: ResultParams | undefined;
    SuccessImageStepFbScreen: ResultParams | undefined;
    ServiceUnavailableFbScreen: ServiceUnavailableParams | undefined;
  }
}

const addonCancelResults = [
  'CancelSVAFbScreen',
  'CancelSVASuccessFbScreen',
  'CancelSVODFbScreen',
  'CancelSVODSuccessFbScreen',
  'CancelSVASVODAlreadyExistFbScreen',
  'CancelSVASVODErrorFbScreen',
];

/** Every screen of a diagnosis, and those of other features that it leads to. */
const SubFixoraStack = stackOf({
  FeedbackFixora: FixoraFeedback,

  // Cancellation of add-ons
  ...sharing(
    lazyScreen(() => import('@/cancellation/results/AddonCancelResultScreen'), 'AddonCancelResultScreen'),
    addonCancelResults,
  ),

  // The diagnosis
  ...resultRoutes,
  FixoraDiagnostic: FixoraDiagnosticStep,
  FixoraLoadPreDiag: FixoraLoadPreDiagScreen,
  FixoraLoadVerifyNetwork: FixoraLoadVerifyNetworkScreen,
  FixoraOptmization: FixoraOptmizationScreen,
  FixoraAutoReboot: AutoRebootScreen,
  FixoraImageStep: FixoraImageStepScreen,
  FixoraConnectionMenu: FixoraConnectionMenuScreen,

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
  InvoiceDetail: lazyScreen(() => import('@/payments/detail/InvoiceDetailScreen'), 'InvoiceDetailScreen'),
  InvoiceDetailV2: lazyScreen(() => import('@/payments/detail/InvoiceDetailScreenV2'), 'InvoiceDetailScreenV2'),
  // No swipe back: the result below still offers the billet that has just been made.
  InvoiceDetailFeedback: [InvoiceDetailFeedbackScreen, { gestureEnabled: false }],

  SchedulingFeedback: SchedulingFeedbackScreen,

  UserProfile: lazyScreen(() => import('@/profile/user/UserProfileScreen'), 'UserProfileScreen'),

  ServiceUnavailableFbScreen,
});

export const FixoraStack = stackOf({ FixoraHomeSub: SubFixoraStack });
