import { callSpecialist, logCallRequest, logError } from '@/core/contact/callCompany';
import { exitToHome, exitToSupport } from '@/core/navigation/exits';
import type { CallContext, Protocol } from '@/core/store/records';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import type { ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { resetToBooking } from '../booking/resetToBooking';
import { GETSLOTS_OPTIONS, protocolNumberOf, type RepairVisit, type VisitScope } from '../visit';
import * as tags from './schedulingTags';

export type SchedulingResultParams = {
  context?: RepairVisit & {
    scope?: VisitScope;
    /** The periods of a change of address could not be had. */
    error?: boolean;
    activityType?: string;
  };
  flow?: 'scheduling' | 'rescheduling';
  /** Of the change of address, for the chat. */
  existingProtocol?: string | Protocol;
  forcedTitle?: string;
  keyValues?: readonly KeyValueRow[];
};
export type Context = ResultContext<SchedulingResultParams>;
/** `callContext` is what the company is told that a call is about. */
export type Result = (context: Context, callContext?: CallContext['context']) => ResultRow<Context>;

const { scheduling, rescheduling } = GETSLOTS_OPTIONS;
const [call, quit, goHome] = [
  texts.getCallExpertText(),
  texts.getQuitText(),
  texts.getGoHomeText(),
];

function callAbout(gpon: string, subject: CallContext['context']) {
  void logCallRequest();
  void callSpecialist(gpon, subject);
}

const success = { image: images.sucesso, topButtonTitle: goHome };
const failure = {
  image: images.erro,
  topButtonTitle: call,
  topButtonType: 'secondary',
  onLeaveButtonClick: ({ navigation }: Context) => exitToHome(navigation),
} as const;

/** Only whoever changes address is offered the chat. */
function chatOf({ params: { context, existingProtocol: protocol }, startChat }: Context) {
  if (context?.scope !== 'changeAddress') return undefined;
  const existingProtocol = protocolNumberOf(protocol);
  const chat = texts.getChatSpecialistText();
  return () =>
    void startChat({ userFlow: 'ADDRESS_CHANGE', existingProtocol }).then(() => {
      if (context.customerOption === scheduling)
        tags.tagClickAddressChangeFeedbackEmptyListSched(chat);
      if (context.customerOption === rescheduling)
        tags.tagClickAddressChangeFeedbackEmptyList(chat);
      if (context.error) tags.tagClickAddressChangeFeedbackFail(chat);
    });
}

/** Every way in which the booking, moving or cancelling of a visit ends. */
export const config = {
  SUCCESS_REPAIR_SCHEDULE: ({ params: { context }, navigation, isCompany }) => {
    const isMoved = context?.customerOption === rescheduling;
    return {
      ...success,
      title: texts.getScheduledVisitText(),
      subtitle: texts.getSoonFollowTheProgressInTheHistoryText(),
      rating: {
        flow: 'FIXORA_REPAIR_SCHEDULING_OR_RESCHEDULING',
        category: isMoved
          ? tags.getScreenRescheduledWithSuccessCategory(isCompany)
          : tags.getScreenSuccessProtocolRepairSchedulingCategory(isCompany),
      },
      onMountAction() {
        if (isMoved) tags.tagScreenRescheduledWithSuccess(isCompany);
        if (context?.customerOption === scheduling)
          tags.tagScreenSuccessProtocolRepairScheduling(isCompany);
      },
      onPressTopButton() {
        exitToHome(navigation);
        tags.tagClickGoHomeOnScheduleSuccess(goHome, isCompany);
      },
    };
  },

  SUCCESS_REPAIR_MOTIVE: ({ params: { context }, navigation, isCompany }) => ({
    ...success,
    title: texts.getVisitConfirmedText(),
    subtitle: texts.getExpertWillVisitYouText(),
    rating: {
      flow: 'FIXORA_REPAIR_WO_SCHEDULING',
      category: tags.getScreenProtocolSuccessNotSchedulingCategory(isCompany),
    },
    onMountAction() {
      if (context?.customerOption === scheduling)
        tags.tagScreenProtocolSuccessNotScheduling(isCompany);
    },
    onPressTopButton: () => exitToHome(navigation),
  }),

  CANCEL_SCHEDULE_SUCCESS: ({ navigation }) => ({
    ...success,
    title: texts.getScheduleCanceledText(),
    subtitle: texts.getVisitWithin48HoursText(),
    onMountAction: () => tags.tagScreenCanceledSchedule(),
    onPressTopButton() {
      exitToHome(navigation);
      tags.tagClickGoHomeOnScheduleCanceled(goHome);
    },
  }),

  FAILED_REPAIR_SPECIALIST: ({ params, gpon }) => ({
    ...failure,
    title: texts.getVisitNotConfirmedText(),
    subtitle: `${texts.getExpertHelpOverThePhoneText()} ${texts.getMakeFreeCallText()}`,
    exitTestID: 'FAILED_REPAIR_SPECIALIST_EXIT_BUTTON',
    onMountAction: () =>
      params.flow === 'rescheduling'
        ? tags.tagScreenVisitNotConfirmedCallSpecialist()
        : tags.tagScreenVisitNotConfirmedSchedulingCallSpecialist(),
    onPressTopButton() {
      callAbout(gpon, 'repair');
      tags.tagClickCallSpecialistOnVisitNotConfirmed(call);
    },
  }),

  FAILED_REPAIR_TRY_AGAIN: ({ params: { context }, navigation }) => ({
    ...failure,
    title: texts.getVisitNotConfirmedText(),
    subtitle: texts.getChooseDateToExpertVisitText(),
    topButtonTitle: texts.getRetryText(),
    exitTestID: 'FAILED_REPAIR_TRY_AGAIN_EXIT_BUTTON',
    onMountAction: () => tags.tagScreenVisitNotConfirmedTryAgain(),
    onPressTopButton() {
      const { scope, customerOption, repairProtocol } = context ?? {};
      resetToBooking(navigation, {
        screen:
          scope === 'repairHistory' ? 'RepairHistoryScheduleCalendar' : 'FixoraScheduleCalendar',
        params: { customerOption, repairProtocol },
      });
      tags.tagClickVisitNotConfirmed(texts.getRetryText());
    },
    onLeaveButtonClick() {
      exitToHome(navigation);
      tags.tagClickVisitNotConfirmed(quit);
    },
  }),

  REPAIR_NO_ADULTS: ({ params, navigation, gpon, isCompany }, callContext = 'repair') => ({
    ...failure,
    title: texts.getNotPossibleScheduleVisitText(),
    subtitle: texts.getExpertHelpOverThePhoneCallFreeText(),
    exitTestID: 'REPAIR_NO_ADULTS_EXIT_BUTTON',
    onMountAction() {
      if (params.flow === 'rescheduling') tags.tagScreenVisitNotConfirmedCallSpecialist(isCompany);
    },
    onPressTopButton() {
      tags.tagClickCallSpecialistOnVisitNotConfirmed(call);
      callAbout(gpon, callContext);
    },
    onLeaveButtonClick() {
      tags.tagClickExitCallSpecialistOnVisitNotConfirmed(quit);
      exitToHome(navigation);
    },
  }),

  REPAIR_NO_ELEGIBLE: ({ gpon }) => ({
    ...failure,
    title: texts.getNeedToLookMoreCloselyText(),
    subtitle: texts.getScheduleAVisitWithExpertText(),
    exitTestID: 'REPAIR_NO_ELEGIBLE_EXIT_BUTTON',
    onPressTopButton: () => callAbout(gpon, 'repair'),
  }),

  REPAIR_EMPTY_LIST: (result, callContext = 'repair') => {
    const { context } = result.params;
    const addressOption = context?.scope === 'changeAddress' && context.customerOption;
    const isMoving = addressOption === rescheduling;
    return {
      ...failure,
      title: texts.getExpertHelpOverThePhoneText(),
      subtitle: texts.getMakeFreeCallText(),
      exitTestID: 'REPAIR_EMPTY_LIST_EXIT_BUTTON',
      chatNoticeEvent: isMoving ? tags.addressEvents.emptyList : tags.addressEvents.emptyListSched,
      onPressChatButton: chatOf(result),
      onMountAction() {
        if (isMoving) tags.tagScreenAddressChangeFeedbackEmptyList();
        if (addressOption === scheduling) tags.tagScreenAddressChangeFeedbackEmptyListSched();
      },
      onPressTopButton() {
        if (isMoving) tags.tagClickAddressChangeFeedbackEmptyList(call);
        callAbout(result.gpon, callContext);
      },
      onLeaveButtonClick() {
        if (isMoving) tags.tagClickAddressChangeFeedbackEmptyList(quit);
        exitToHome(result.navigation);
      },
    };
  },

  ERROR_MAX_ATTEMPTS: (result) => {
    const isAddress = result.params.context?.scope === 'changeAddress';
    const tagClick = isAddress
      ? tags.tagClickAddressChangeFeedbackFail
      : tags.tagClickFixoraGenericError;
    return {
      ...failure,
      image: images.insucesso,
      title: texts.getNoSolutionHereText(),
      subtitle: texts.getExpertHelpCallHimText(),
      exitTestID: 'ERROR_MAX_ATTEMPTS_EXIT_BUTTON',
      chatNoticeEvent: tags.addressEvents.fail,
      onPressChatButton: chatOf(result),
      onMountAction() {
        if (isAddress) return tags.tagScreenAddressChangeFeedbackFail();
        tags.tagScreenFixoraGenericError();
        void logError();
      },
      onPressTopButton() {
        tagClick(call);
        callAbout(result.gpon, isAddress ? 'changeAddress' : 'fixora');
      },
      onLeaveButtonClick() {
        exitToHome(result.navigation);
        tagClick(quit);
      },
    };
  },

  SCHEDULE_SCOPE_FAIL: ({ params, navigation, gpon, askToCall }) => ({
    ...failure,
    title: params.forcedTitle || texts.getUnableCancelAppointmentText(),
    subtitle: texts.getExpertHelpCallHimText(),
    exitTestID: 'SCHEDULE_SCOPE_FAIL_EXIT_BUTTON',
    callSheet: { primaryButtonTestID: 'refRSpecialistBSheet' },
    onMountAction: () => tags.tagCancelAppointmentFailScreen(),
    onPressTopButton() {
      tags.tagClickCallSpeciallistCancelAppointmentFail(call);
      askToCall();
    },
    onConfirmAction: () => callAbout(gpon, 'fixora'),
    onLeaveButtonClick: () => exitToSupport(navigation),
  }),
} satisfies Record<string, Result>;

export type SchedulingFeedbackType = keyof typeof config;
