/*
 * Maps the outcome of booking or cancelling a visit to the row that describes its screen. A row is
 * a plain object, or a function of the context where its content depends on the route params, as
 * for a confirmed booking. Failed bookings report through `byOption`, which picks the event by
 * `customerOption`; the cancelling rows have fixed events. Clicks and views are tagged here by
 * hand, since these rows carry no `screenName`.
 */
import { company } from '@/core/config/company';
import { exitToRequests } from '@/core/navigation/exits';
import { openExternal } from '@/core/platform/links';
import { GETSLOTS_scopesMapping } from '@/repairs/visit';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as result from '../changeAddressResultTypes';
import {
  type Action,
  callButton,
  callSheet,
  callWithContext,
  chat,
  type Context,
  dial,
  home,
  leave,
  type Row,
  steps,
  tag,
} from './resultActions';
import * as tags from './resultTags';
import { ScheduleMiddleContentFeedback } from './ScheduleMiddleContentFeedback';

/**
 * Used as the text reported for the call button. `callButton` takes its title from the same
 * source, so the report matches what is shown.
 */
const callText = texts.getCallExpertText();
const quitText = texts.getQuitText();

/** A first booking and a rebooking are reported under different names. */
const byOption =
  (scheduling: Action, rescheduling: Action): Action =>
  (context) => {
    // Read when the action runs, since the tables are built before any params exist. With
    // 'agendamento' the first action runs, with 'reagendamento' the second; a missing or different
    // value runs neither, so nothing is reported.
    const option = context.params.context?.customerOption;
    if (option === 'agendamento') scheduling(context);
    if (option === 'reagendamento') rescheduling(context);
  };
/**
 * The text is fixed while the table is built and the event is chosen at the press: leaving after a
 * failed rebooking reports "app_ptv_reagendar_visita_erro_1" with the action "btn_sair".
 */
const tagTryAgain = (text: string) =>
  byOption(
    () => tags.tagClickChangeAddressScheduleTryAgain(text),
    () => tags.tagClickChangeAddressRescheduleTryAgain(text),
  );
/**
 * The branches report by different routes: a first booking sends a plain button tag through the
 * context's analytics, a rebooking its own event from the tag table.
 */
const tagNotConfirmed = (text: string) =>
  byOption(tag(`btn_${text}`), () => tags.tagClickChangeAddressRescheduleVisitNotConfirmed(text));
/**
 * Returns a function instead of reporting at once; otherwise the event would go out while the
 * table is being built.
 */
const tagCancelError = (text: string) => () =>
  tags.tagClickChangeAddressCancelScheduleVisitError(text);

const trackOrder: Action = ({ navigation, gpon }) => exitToRequests(navigation, gpon);

const openMudendLink = () => void openExternal(company.pages.returnDevicesAfterMove);

/**
 * Reopens the choice of a time with the details the customer came with. Spreading a missing
 * `context` adds nothing, so `navigation` is then passed alone.
 */
const backToCalendar: Action = ({ navigation, params }) =>
  GETSLOTS_scopesMapping.changeAddress({ navigation, ...params.context });

/** How the booking or the cancelling of the technician's visit has ended. */
export const visitResults: Record<string, Row | ((context: Context) => Row)> = {
  // A function, because the title depends on whether an offer was selected and the middle part
  // needs the params of this visit.
  [result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_SUCCESS]: ({ params }) => ({
    isFinal: true,
    title: params.selectedOffer
      ? texts.getYourFiberWillBeInstalledWithNewSpeedText()
      : texts.getYourFiberWillBeInstalledText(),
    // Hands over the params as they are; the component reads just `dateMonth` and
    // `protocolNumber`.
    middleContent: () => <ScheduleMiddleContentFeedback {...params} />,
    topButtonTitle: texts.getTrackOrderText(),
    onPressTopButton: steps(tag('btn_acessar_acompanhar_pedido'), trackOrder),
    bottomButtonTitle: texts.getGoToReturnSiteText(),
    bottomButtonType: 'secondary',
    onPressBottomButton: steps(tag('btn_acessar_site_devolucao'), openMudendLink),
    onLeaveButtonClick: leave,
  }),
  [result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_TRY_AGAIN]: {
    image: images.erro,
    title: texts.getNotPossibleToConfirmInstallationText(),
    subtitle: texts.getPleaseTryAgainText(),
    topButtonTitle: texts.getTryAgainText(),
    topButtonType: 'secondary',
    onPressTopButton: steps(tagTryAgain(texts.getTryAgainText()), backToCalendar),
    onLeaveButtonClick: steps(tagTryAgain(quitText), home),
    onMountAction: byOption(
      () => tags.tagScreenChangeAddressScheduleTryAgain(),
      () => tags.tagScreenChangeAddressRescheduleTryAgain(),
    ),
  },
  [result.CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_ERROR_CALL_SPECIALIST]: {
    dynamicV2: true,
    image: images.erro,
    title: texts.getScheduleErrorText(),
    subtitle: texts.getScheduleVisitNotConfirmedText(),
    ...callButton(steps(tagNotConfirmed(callText), callSheet), dial),
    onLeaveButtonClick: steps(tagNotConfirmed(quitText), home),
    onMountAction: byOption(
      () => tags.tagScreenChangeAddressScheduleVisitNotConfirmed(),
      () => tags.tagScreenChangeAddressRescheduleVisitNotConfirmed(),
    ),
  },
  [result.CHANGE_ADDRESS_CANCEL_SCHEDULE_SUCCESS]: {
    isFinal: true,
    image: images.sucesso,
    title: texts.getWeReceivedYourCancellationRequestText(),
    subtitle: texts.getVisitWillBeCancelledIn24HoursText(),
    topButtonTitle: texts.getGoHomeText(),
    onPressTopButton: steps(
      () => tags.tagClickChangeAddressCancelScheduleVisitSuccess(texts.getGoHomeText()),
      home,
    ),
    onMountAction: () => tags.tagScreenChangeAddressCancelScheduleVisitSuccess(),
  },
  [result.CHANGE_ADDRESS_CANCEL_SCHEDULE_ERROR]: {
    image: images.erro,
    title: texts.getNotPossibleToCancelScheduleText(),
    subtitle: texts.getWeCanHelpYouCallUsText(),
    ...callButton(steps(callSheet, tagCancelError(callText)), dial),
    onPressChatButton: steps(tagCancelError(texts.getChatSpecialistText()), chat),
    chatNoticeEvent: tags.cancelError,
    onLeaveButtonClick: steps(tagCancelError(quitText), home),
    // The wrapper keeps the context from being handed to the tag function as an argument.
    onMountAction: () => tags.tagScreenChangeAddressCancelScheduleVisitError(),
  },
  [result.CANCEL_ADDRESS_CHANGE_REQUEST]: {
    image: images.insucesso,
    title: texts.getUnableToCancelRequestText(),
    subtitle: texts.getCancelRequestIsNotAvailableOnTheAppText(),
    ...callButton(callSheet, callWithContext),
    onLeaveButtonClick: home,
  },
};
