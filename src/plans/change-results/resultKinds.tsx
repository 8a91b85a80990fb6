import { type bySegment, screenTag } from '@/core/analytics/tagTable';
import { openDeviceDialer } from '@/core/contact/callCompany';
import {
  exitToHome,
  exitToPayments,
  exitToPaymentsScrollToPaymentHistory,
  goBackOrHome,
} from '@/core/navigation/exits';
import { tagButtons, tagViews } from '@/core/navigation/tagConstants';
import { ActionBarArrow, ActionBarFixora } from '@/ui/bars/actionBars';
import { chatSubFlows } from '@/ui/contact/chatFlows';
import type { ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { findDirection } from '../change/directions';
import type {
  PlanChangeFeedbackParams,
  PlanChangeFeedbackType,
  PlanChangeRequestParams,
} from '../change/planChangeParams';
import { PlanNotice } from '../change/PlanNotice';
import { clickOn, paymentOf } from '../change/planTags';
import * as tags from './planResultTags';

export type PlanChangeHandlerArgs = ResultContext<PlanChangeFeedbackParams> & {
  /** Opens the offer of add-ons, whose refusal runs `leave`. Missing when they may not be offered. */
  offerAddons?: (leave: () => void) => void;
};
type Row = ResultRow<PlanChangeHandlerArgs>;
type ScreenName = ReturnType<typeof bySegment>;

const tagClickBtn = ({ analytics, params }: PlanChangeHandlerArgs, text: string) =>
  analytics.tagClick(`btn_${text}`, paymentOf(params.paymentInfo));

function leave(context: PlanChangeHandlerArgs) {
  tagClickBtn(context, 'sair');
  exitToHome(context.navigation);
}

function goHome(context: PlanChangeHandlerArgs) {
  tagClickBtn(context, texts.getGoHomeText());
  exitToHome(context.navigation);
}

const arrowBar =
  (context: PlanChangeHandlerArgs, onPress: (context: PlanChangeHandlerArgs) => void) => () => (
    <ActionBarArrow
      title={findDirection(context.params.offerFilter)?.title}
      onPress={() => onPress(context)}
    />
  );

export const noPlans = (context: PlanChangeHandlerArgs): Row => ({
  dynamicV2: true,
  header: () => (
    <ActionBarFixora
      hasArrowBack
      onPressArrowBack={() => goBackOrHome(context.navigation)}
      onPressExit={() => leave(context)}
    />
  ),
  image: images.insucesso,
  title: texts.getNoPlansAvaliableText(),
  subtitle: texts.getReturnAfterSomeDaysToChangeYourPlanText(),
  topButtonTitle: texts.getGoHomeText(),
  topButtonType: 'secondary',
  onPressTopButton: goHome,
});

export const alreadyAsked = (context: PlanChangeHandlerArgs): Row => ({
  isFinal: true,
  header: arrowBar(context, leave),
  image: images.erro,
  title: texts.getYouAlreadyAskedToChangePlanText(),
  subtitle: texts.getWaitYourRequestIsOnGoingText(),
  topButtonTitle: texts.getOkIUnderstandText(),
  onPressTopButton: goHome,
});

export function otherOrderOpen(subtitle: string, category: ScreenName): Row {
  const exitBy = (button: string) => (context: PlanChangeHandlerArgs) => {
    tags.otherOrderTag(category, button)(context.isCompany);
    exitToHome(context.navigation);
  };
  return {
    isFinal: true,
    image: images.insucesso,
    title: texts.getNotPossibleChangeOfferText(),
    subtitle,
    topButtonTitle: texts.getGoHomeText(),
    topButtonType: 'secondary',
    onPressTopButton: exitBy(tagButtons.initialScreen),
    onLeaveButtonClick: exitBy('btn_sair'),
  };
}

/** The sheet of add-ons reports its refusal itself; after some results it is counted twice. */
function declineAddons({ navigation }: PlanChangeHandlerArgs) {
  tags.tagClickNotThisTimeAddonsScreen();
  exitToHome(navigation);
}

/** The button of a success: to the offer of add-ons, where it may be made. */
export const offerAddonsOr =
  (otherwise: (context: PlanChangeHandlerArgs) => void, { isTagged = false } = {}) =>
  (context: PlanChangeHandlerArgs) => {
    const { offerAddons, navigation } = context;
    if (!offerAddons) return otherwise(context);
    offerAddons(() => (isTagged ? declineAddons(context) : exitToHome(navigation)));
    if (isTagged) tags.tagOpenAddonsBS();
  };

export function toInitialScreen({ analytics, navigation }: PlanChangeHandlerArgs) {
  analytics.tagClick(tagButtons.initialScreen);
  exitToHome(navigation);
}

export const success = (subtitle: string): Row => ({
  dynamicV2: true,
  isFinal: true,
  image: images.sucesso,
  title: texts.getRequestMadeSuccessfullyUpDownSellingText(),
  subtitle,
  extraMessage: texts.getWeGonnaSendYouAnEmailWithOfferRulesText(),
  topButtonTitle: texts.getGoHomeText(),
  onPressTopButton: offerAddonsOr(toInitialScreen),
  onMountAction({ params, analytics }) {
    const row = params.keyValues?.find(({ keyName }) => keyName === 'Nova velocidade de internet');
    if (row?.value) analytics.tagView(`${tagViews.speed}_${row.value}`);
  },
});

export const retentionSubtitle = (cutOffDate?: string) =>
  texts.getYourNewPlanRetentionSubtitleText({
    dayMonth: cutOffDate ? cutOffDate.split('/').slice(0, 2).join('/') : 'breve',
  });

export const retained = ({ params }: PlanChangeHandlerArgs): Row => ({
  ...success(retentionSubtitle(params.nextCutOffDate)),
  extraMessage: texts.getYourNewPlanRetentionExtraMessageText(),
  onPressTopButton: offerAddonsOr(goHome),
  onMountAction: undefined,
});

export const postPaidSuccess =
  (subtitle: string, extraMessage?: string) =>
  (context: PlanChangeHandlerArgs): Row => ({
    isFinal: true,
    header: arrowBar(context, declineAddons),
    image: images['round-check'],
    title: texts.getConcludedRequestUpDownSellingPostPaidText(),
    subtitle,
    extraMessage,
    topButtonTitle: texts.getOkIUnderstandText(),
    onPressTopButton: offerAddonsOr(goHome, { isTagged: true }),
    onMountAction: ({ isCompany }) => tags.tagUpSellingSuccessFeedbackScreen(isCompany),
  });

/** Accepted while a bill is open, which is to be paid to keep the new plan. */
export const payToKeep = (title: string, subtitle: string, name: ScreenName): Row => ({
  isFinal: true,
  image: images.insucesso,
  title,
  subtitle,
  topButtonTitle: texts.getPayNowText(),
  onPressTopButton({ navigation, isCompany }) {
    exitToPaymentsScrollToPaymentHistory(navigation);
    clickOn(name)(texts.getPayNowText(), isCompany);
  },
  onLeaveButtonClick({ navigation, isCompany }) {
    exitToHome(navigation);
    clickOn(name)(texts.getQuitText(), isCompany);
  },
  onMountAction: ({ isCompany }) => screenTag(name)(isCompany),
});

/** Accepted while the services are blocked: the new plan comes with the payment. */
export const blocked = (title: string, subtitle: string): Row => ({
  isFinal: true,
  image: images.insucesso,
  title,
  subtitle,
  topButtonTitle: texts.getPayNowText(),
  onPressTopButton(context) {
    tagClickBtn(context, texts.getPayNowText());
    exitToPaymentsScrollToPaymentHistory(context.navigation);
  },
  onLeaveButtonClick: leave,
});

export function mustBeUpToDate(context: PlanChangeHandlerArgs): Row {
  const { analytics, params, navigation } = context;
  const exitBy = (exit: typeof goBackOrHome) => () => {
    analytics.tagClick('sair', paymentOf(params.paymentInfo));
    exit(navigation);
  };
  return {
    header: arrowBar(context, exitBy(goBackOrHome)),
    image: images.insucesso,
    title: texts.getToIncreaseSpeedYouMustBeCompliantText(),
    subtitle: texts.getYouCanChangePlanWhenPaymentIsDetectedText(),
    middleContent: () => (
      <PlanNotice content={texts.getPayWithPixToIncreaseYourSpeedFasterText()} />
    ),
    topButtonTitle: texts.getGoToPaymentAreaText(),
    onPressTopButton: exitBy(exitToPayments),
  };
}

/** An overdue billet stands before the order. Only a plan of the same speed can be ordered in spite of it. */
export const payFirst = (paidType: PlanChangeFeedbackType): Row => ({
  image: images.insucesso,
  title: texts.getToUpgradeYourPlanYouNeedToPayText(),
  subtitle: texts.getAsSoonAsYouPayYouCanChangeYourPlanText(),
  topButtonTitle: texts.getAlreadyPaidText(),
  onPressTopButton(context) {
    const { offerFilter, paymentInfo } = context.params;
    const paid = {
      type: paidType,
      offerFilter,
      ...(paidType !== 'BILLET_PAID' && { paymentInfo }),
    };
    context.navigation.navigate('UpDownSellingFeedback', paid);
    tagClickBtn(context, texts.getAlreadyPaidText());
  },
  bottomButtonTitle: texts.getNotPaidYetText(),
  bottomButtonType: 'secondary',
  onPressBottomButton(context) {
    const { type, ...request } = context.params;
    if (type === 'BILLET_NO_COMPLIANCE' && request.selectedOffer)
      context.navigation.navigate('UpDownSellingRequests', request as PlanChangeRequestParams);
    else exitToPayments(context.navigation);
    tagClickBtn(context, texts.getNotPaidYetText());
  },
  onLeaveButtonClick: leave,
});

export const paymentNotSeen: Row = {
  image: images.insucesso,
  title: texts.getNotReceivedYetText(),
  subtitle: texts.getDidYouPayYourBillInTwoDaysText(),
  topButtonTitle: texts.getCallZeltoText(),
  onPressTopButton({ analytics }) {
    void openDeviceDialer();
    analytics.tagClick(`btn_${texts.getCallZeltoText()}`);
  },
  onPressChatButton({ startChat, params, analytics }) {
    const userFlow = findDirection(params.offerFilter)?.chatFlow;
    void startChat({ userFlow, userSubFlow: chatSubFlows.UNPAID_INVOICE });
    analytics.tagClick(`btn_${texts.getChatSpecialistText()}`);
  },
  chatNoticeEvent: tags.getBilletNotPaidScreenName,
  onLeaveButtonClick: leave,
};
