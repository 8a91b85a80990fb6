import { type Inside, stackOf } from '@/core/navigation/navigation';
import type { PlanOffer, Protocol } from '@/core/store/records';
import type { TimelineEntry } from '@/repairs/RepairTimelineOrganism';
import type { AddressVisit, ChosenSlot, ScheduleInfoRow, VisitData } from '@/repairs/visit';
import { lazyScreen } from '@/ui/frames/lazyScreen';
import type { FeedbackV2RouteParams } from '@/ui/results/DynamicFeedbackV2BaseConfig';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import type { ChosenAddress } from './address/AddressesListOrganism';
import type { FullAddress } from './address/addressServices';
import { ChangeAddressConsultScreen } from './address/ChangeAddressConsultScreen';
import { ChangeAddressCreateComplementsScreen } from './address/ChangeAddressCreateComplementsScreen';
import { ChangeAddressNumberConfirmationScreen } from './address/ChangeAddressNumberConfirmationScreen';
import { ChangeAddressSelectComplementsScreen } from './address/ChangeAddressSelectComplementsScreen';
import { ChangeAddressLoadingScreen } from './check/ChangeAddressLoadingScreen';
import type { NewAddress } from './check/checkServices';
import { ChangeAddressCancelScheduleScreen } from './history/ChangeAddressCancelScheduleScreen';
import { ChangeAddressStatusHistoryScreen } from './history/ChangeAddressStatusHistoryScreen';
import type { CancellationReason } from './history/orderServices';
import { ChangeAddressFeedback } from './results/ChangeAddressFeedback';
import { ChangeAddressFeedbackV2Screen, type EnumChangeAddressFeedbackOption } from './results/ChangeAddressFeedbackV2Screen';
import { ChangeAddressAgeWarningScreen } from './visit/ChangeAddressAgeWarningScreen';
import { ChangeAddressAvailableScreen } from './visit/ChangeAddressAvailableScreen';
import { ChangeAddressPhoneConfirmationScreen } from './visit/ChangeAddressPhoneConfirmationScreen';
import { ChangeAddressScheduleCalendarScreen } from './visit/ChangeAddressScheduleCalendarScreen';
import { ChangeAddressScheduleConfirmationScreen } from './visit/ChangeAddressScheduleConfirmationScreen';

/** What the router reports in place of the route's own names. */
type Reported = { tagName?: string; tagFlow?: string };
type Found = { result: { address: FullAddress & { addressId: string } } };
/** With the plan that was chosen for the new address, if it needed another. */
type VisitStart = AddressVisit & { selectedOffer?: PlanOffer; fromChangeAddress?: boolean };

type ChangeAddressFeedbackParams = Reported & {
  type: string;
  /** A chat that is started from the result goes on under it. */
  existingProtocol?: string | Protocol;
  keyValues?: KeyValueRow[];
  context?: AddressVisit;
  /** Of a booked visit: weekday and date, protocol, and the new plan. */
  dateMonth?: string[];
  protocolNumber?: string;
  selectedOffer?: PlanOffer;
};

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    ChangeAddressStack: Inside;
    ChangeAddressConsult: undefined;
    ChangeAddressNumberConfirmation: { props: ChosenAddress };
    ChangeAddressSelectComplements: Found;
    ChangeAddressCreateComplements: Found;
    ChangeAddressLoading: NewAddress;
    ChangeAddressAvailable: VisitStart;
    ChangeAddressAgeWarning: VisitStart;
    ChangeAddressScheduleCalendar: AddressVisit & Reported & { fetchGetSlots?: boolean; showOnlyBackButton?: boolean };
    ChangeAddressPhoneConfirmation: AddressVisit & ChosenSlot;
    ChangeAddressScheduleConfirmation: AddressVisit & { data: VisitData; infoList: ScheduleInfoRow[] };
    ChangeAddressStatusHistory: { addressChangeTimelineData: TimelineEntry[]; protocolNumber: string };
    ChangeAddressCancelScheduleScreen: { cancellationReasons?: CancellationReason[]; protocolNumber: string };
    ChangeAddressFeedback: ChangeAddressFeedbackParams;
    ChangeAddressFeedbackV2: FeedbackV2RouteParams<EnumChangeAddressFeedbackOption, { existingProtocol?: string }>;
  }
}

/** These do not answer the system's back button either. */
const noSwipeBack = { gestureEnabled: false };

export const ChangeAddressStack = stackOf({
  ChangeAddressConsult: ChangeAddressConsultScreen,
  ChangeAddressNumberConfirmation: ChangeAddressNumberConfirmationScreen,
  ChangeAddressSelectComplements: ChangeAddressSelectComplementsScreen,
  ChangeAddressCreateComplements: ChangeAddressCreateComplementsScreen,
  ChangeAddressLoading: ChangeAddressLoadingScreen,

  // Where the new address needs another plan
  UpDownSelling: lazyScreen(() => import('@/plans/change/UpDownSellingScreen'), 'UpDownSellingScreen'),
  UpDownSellingOfferDetail: lazyScreen(() => import('@/plans/change/UpDownSellingOfferDetailScreen'), 'UpDownSellingOfferDetailScreen'),
  UpDownSellingRequests: lazyScreen(() => import('@/plans/change/UpDownSellingRequestScreen'), 'UpDownSellingRequestScreen'),
  UpDownSellingFeedback: lazyScreen(() => import('@/plans/change-results/UpDownSellingFeedback'), 'UpDownSellingFeedback'),

  // The visit
  ChangeAddressAvailable: ChangeAddressAvailableScreen,
  ChangeAddressAgeWarning: [ChangeAddressAgeWarningScreen, noSwipeBack],
  ChangeAddressScheduleCalendar: [ChangeAddressScheduleCalendarScreen, noSwipeBack],
  ChangeAddressPhoneConfirmation: ChangeAddressPhoneConfirmationScreen,
  ChangeAddressScheduleConfirmation: ChangeAddressScheduleConfirmationScreen,
  ChangeAddressStatusHistory: ChangeAddressStatusHistoryScreen,
  ChangeAddressCancelScheduleScreen,

  // Results
  ChangeAddressFeedback,
  ChangeAddressFeedbackV2: ChangeAddressFeedbackV2Screen,
  SchedulingFeedback: lazyScreen(() => import('@/repairs/results/schedulingScreens'), 'SchedulingFeedbackScreen'),
});
