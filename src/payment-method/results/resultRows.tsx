import { callSpecialist, logCallRequest } from '@/core/contact/callCompany';
import { exitToHome, exitToPayments } from '@/core/navigation/exits';
import type { Routes } from '@/core/navigation/navigation';
import type { CallContext, ChatRequest, Gpon } from '@/core/store/records';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import type { ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { openBillNotices } from './openBill';
import type { OpenBillTags } from './OpenBillSheet';

export type Row<Context = ResultContext> = ResultRow<Context> & {
  /** Given, the result reminds of a delayed bill. */
  openBillTags?: OpenBillTags;
};

/** What the handlers of "FeedbackChangePaymentMethod" get. */
export type Context = ResultContext<Routes['FeedbackChangePaymentMethod']> & {
  offerToTalk: () => void;
};

export function callRequest(gpon: Gpon, subject?: CallContext['context']) {
  void logCallRequest();
  void callSpecialist(gpon, subject);
}

export const withExit: Row = { onLeaveButtonClick: ({ navigation }) => exitToPayments(navigation) };

export const backToPayments: Row = {
  topButtonTitle: texts.getBackToPaymentsText(),
  onPressTopButton: ({ navigation }) => exitToPayments(navigation),
};

export const withChat = (
  userFlow: ChatRequest['userFlow'],
  tagClick: (caption: string) => void,
): Row => ({
  onPressChatButton({ startChat, analytics }) {
    tagClick(texts.getChatSpecialistText());
    void startChat({ userFlow }).then(() => analytics.tagClick('btn_chat_com_atendente'));
  },
});

export const withCall: Row = {
  topButtonTitle: texts.getCallExpertText(),
  topButtonType: 'secondary',
  onPressTopButton: ({ askToCall }) => askToCall(),
  callSheet: {
    tagId: 'modal_ligar_zelto',
    primaryButtonTagId: 'modal_ligar_zelto_btn_prosseguir_ligacao',
    primaryButtonTestID: 'refRSpecialistBSheet',
  },
};

/** Another order keeps the change from being made now. */
export const otherOrder = (
  subtitle: string,
  tagHome: (isCompany: boolean) => void,
  tagExit: (isCompany: boolean) => void,
): Row => ({
  image: images.insucesso,
  title: texts.getNotPossibleToChangePaymentMethodText(),
  subtitle,
  topButtonTitle: texts.getGoHomeText(),
  topButtonType: 'secondary',
  onPressTopButton({ navigation, isCompany }) {
    tagHome(isCompany);
    exitToHome(navigation);
  },
  onLeaveButtonClick({ navigation, isCompany }) {
    tagExit(isCompany);
    exitToHome(navigation);
  },
});

export const unableToChange: Row = {
  ...withExit,
  image: images.insucesso,
  title: texts.getUnableToChangeDataText(),
};

/** The change has failed while a bill is open: that one is to be paid first. */
export const payFirst = (
  notice: 'showBillet' | 'generateBillet',
  tagClick: (caption: string, isCompany: boolean) => void,
  tagScreen: (isCompany: boolean) => void,
): Row => {
  const { button, leave } = openBillNotices[notice];
  return {
    ...unableToChange,
    subtitle:
      notice === 'showBillet'
        ? texts.getChangeOfPaymentMeanFailedWithBilletText()
        : texts.getChangeOfPaymentMeanFailedWithoutBilletText(),
    topButtonTitle: button,
    onPressTopButton({ navigation, isCompany }) {
      tagClick(button, isCompany);
      leave(navigation);
    },
    onMountAction: ({ isCompany }) => tagScreen(isCompany),
  };
};

/** What the app does not offer to this customer, only the people of the company. */
export const notInApp = (heading: string): Row<Context> => ({
  header: () => <ActionBarArrow title={heading} />,
  image: images.insucesso,
  title: texts.getChangePaymentServiceUnavailableTitleText(),
  subtitle: texts.getChangePaymentServiceUnavailableSubTitleText(),
  topButtonTitle: texts.getCallZeltoMessageText(),
  onPressTopButton({ analytics, offerToTalk }) {
    analytics.tagClick('btn_falar_com_a_zelto');
    offerToTalk();
  },
  onMountAction: ({ analytics }) =>
    analytics.changeScreen('este_servico_nao_disponivel_aplicativo'),
});
