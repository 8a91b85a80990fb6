/*
 * Puts three request screens into one stack and tells the type checker which params the routes of
 * requests and visit booking take. The declarations extend the shared `RouteParams` and exist at
 * compile time only. Most of the routes typed here are not mounted by this `RequestStack`, which
 * holds just the detail, the list and the empty screen.
 */
import { type Inside, stackOf } from '@/core/navigation/navigation';
import type { CustomerRequest } from '@/core/store/records';

import type { RepairReviewParams } from './booking/RepairScheduleConfirmation';
import type { TimelineEntry } from './RepairTimelineOrganism';
import { RequestDetailScreen } from './requests/RequestDetailScreen';
import { RequestEmptyScreen } from './requests/RequestEmptyScreen';
import { RequestListScreen } from './requests/RequestListScreen';
import type { SchedulingFeedbackType, SchedulingResultParams } from './results/schedulingResults';
import type { ChosenSlot, CustomerOption, RepairScope, RepairVisit } from './visit';

type Booking = RepairVisit & { scope: RepairScope };
/** The calendar asks for an offer of its own unless `fetchGetSlots` is false. */
type Calendar = (RepairVisit & { fetchGetSlots?: boolean }) | undefined;

/**
 * Merged into the existing interface by module path and name, so the path has to resolve to the
 * real module, and a route declared twice with different types does not compile.
 */
declare module '@/core/navigation/navigation' {
  interface RouteParams {
    RequestStack: Inside;
    /** Rows of a result, of which "Protocolo" names a request to open at once. */
    RequestList: { protocol?: unknown } | undefined;
    RequestEmpty: undefined;
    /**
     * The detail screen has to cope with missing fields of the request, and with no params at all.
     */
    RequestDetail: { request: Partial<CustomerRequest> } | undefined;
    RepairStatusHistory: {
      customerOption?: CustomerOption;
      repairTimelineData: TimelineEntry[];
      protocolNumber: string;
    };

    // The booking of a repair's visit, within the stack of the diagnosis
    RepairConfirmationStep: undefined;
    RepairWarningStep: Booking;
    /**
     * `SlotCalendar` can send its own route `fetchGetSlots: false` alone, which is merged into the
     * visit that the route already has.
     */
    FixoraScheduleCalendar: Calendar;
    RepairHistoryScheduleCalendar: Calendar;
    RepairPhoneConfirmation: Booking & ChosenSlot & { isCompany?: boolean };
    RepairMotive: Booking;
    RepairScheduleConfirmation: RepairReviewParams;

    /**
     * The one result route whose params must carry a `type`; those below take the same params
     * without it.
     */
    SchedulingFeedback: SchedulingResultParams & { type: SchedulingFeedbackType };
    SuccessRepairScheduleFbScreen: SchedulingResultParams;
    SchedulingSuccessNoMotiveFbScreen: SchedulingResultParams;
    CancelScheduleSuccessFbScreen: SchedulingResultParams;
    SchedulingFailedRepairSpecialistFbScreen: SchedulingResultParams;
    SchedulingFaleidRepairTryAgainFbScreen: SchedulingResultParams;
    SchedulingNoAdultsFbScreen: SchedulingResultParams;
    SchedulingRepairNoElegibleFbScreen: SchedulingResultParams;
    SchedulingSlotsEmptyListFbScreen: SchedulingResultParams;
    SchedulingErrorMaxAttemptsFbScreen: SchedulingResultParams;
    SchedulingScopeFailFbScreen: SchedulingResultParams;
  }
}

/** Always entered by the name of a screen. */
export const RequestStack = stackOf({
  RequestDetail: RequestDetailScreen,
  RequestList: RequestListScreen,
  RequestEmpty: RequestEmptyScreen,
});
