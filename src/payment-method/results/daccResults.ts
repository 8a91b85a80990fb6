import { exitToPayments, exitToPaymentsScrollToPaymentHistory } from '@/core/navigation/exits';
import { navigateAndClearStack, type Routes } from '@/core/navigation/navigation';
import { chatFlows } from '@/ui/contact/chatFlows';
import type { FeedbackTable, ResultContext, ResultRow } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { enterOtherAccount } from '../bank-debit/daccInfo';
import * as tags from '../bankDebitTags';
import { exitToOpenBill } from '../openBill';
import * as types from '../paymentResultTypes';

type Context = ResultContext<Routes['FeedbackChangePaymentDacc']> & {
  /** Opens the notice that bills from before are still open. */
  remindOfOpenBills: () => void;
};
type Row = ResultRow<Context>;

const withExit = (type: string): Row => ({
  onLeaveButtonClick: ({ navigation }) => exitToPayments(navigation),
  exitTestID: `${type}_EXIT_BUTTON`,
});

const withChat = (tagClick: (caption: string) => void): Row => ({
  chatButtonTitle: texts.getChatSpecialistText(),
  onPressChatButton: ({ startChat, params }) => {
    const existingProtocol = params.protocol?.number;
    void startChat({ userFlow: chatFlows.DACC_INFO_CHANGE, existingProtocol });
    tagClick(texts.getChatSpecialistText());
  },
  onChatNotAvailable: ({ isCompany }, type, button) =>
    button === undefined
      ? tags.tagVisualizeBSChatNotAvailable(type, isCompany)
      : tags.tagClickBSChatNotAvailable(button, type, isCompany),
});

const failure = (type: string): Row => ({
  ...withExit(type),
  image: images.insucesso,
  title: texts.getUnableToChangeDataText(),
});

/** The outcomes of a change of bank data. */
export const config = {
  [types.CHANGE_DACC_SUCCESS]: {
    image: images.sucesso,
    title: texts.getRegisteredBankRequestText(),
    subtitle: texts.getRegisteredBankRequestDescriptionText(),
    topButtonTitle: texts.getGoHomeText(),
    // Whoever came to change how they pay looks for it among the payments.
    onPressTopButton: ({ navigation }) => {
      tags.tagClickSuccessChangeDacc(texts.getGoHomeText());
      exitToPayments(navigation);
    },
    onMountAction: ({ remindOfOpenBills }) => {
      tags.tagScreenSuccessChangeDacc();
      remindOfOpenBills();
    },
    rating: {
      flow: 'CHANGE_DACC_ACCOUNT_WO_AUTH',
      category: ({ isCompany }) => tags.getScreenSuccessChangeDaccCategory(isCompany),
    },
  },
  [types.CHANGE_DACC_CONFIRMATION_ERROR]: {
    ...withExit(types.CHANGE_DACC_CONFIRMATION_ERROR),
    ...withChat(tags.tagClickAuthorizeDacc),
    image: images.insucesso,
    title: texts.getAuthorizeDaccText(),
    subtitle: texts.getAuthorizeDaccDescriptionText(),
    topButtonTitle: texts.getCallExpertText(),
    topButtonType: 'secondary',
    onPressTopButton: ({ askToCall }) => {
      tags.tagClickAuthorizeDacc(texts.getCallExpertText());
      askToCall();
    },
    onMountAction: () => tags.tagScreenAuthorizeDacc(),
    rating: {
      flow: 'CHANGE_DACC_ACCOUNT_W_AUTH',
      category: ({ isCompany }) => tags.getScreenAuthorizeDaccCategory(isCompany),
    },
  },
  [types.CHANGE_DACC_FAIL]: {
    ...failure(types.CHANGE_DACC_FAIL),
    ...withChat(tags.tagClickChangeDataDaccWhenIsWrong),
    chatButtonType: 'hyperlink',
    subtitle: texts.getDaccErrorChangeDescText(),
    topButtonTitle: texts.getChangeInfoDataText(),
    onPressTopButton: ({ navigation }) => {
      tags.tagClickChangeDataDaccWhenIsWrong(texts.getChangeInfoDataText());
      enterOtherAccount(navigation);
    },
    bottomButtonTitle: texts.getCallExpertText(),
    onPressBottomButton: ({ navigation }) => {
      tags.tagClickSomethingWentWrong(texts.getCallExpertText());
      navigateAndClearStack(navigation, 'AppStack', { screen: 'CallSpecialist' });
    },
    onMountAction: () => tags.tagScreenViewSomethingWentWrong(),
  },
  [types.CHANGE_DACC_FAIL_DELAYED_WITH_BILLET]: {
    ...failure(types.CHANGE_DACC_FAIL_DELAYED_WITH_BILLET),
    subtitle: texts.getChangeOfPaymentMeanFailedWithBilletText(),
    topButtonTitle: texts.getVisualizeBilletText(),
    onPressTopButton: ({ navigation }) => {
      tags.tagClickSomethingWentWrongShowBillet(texts.getVisualizeBilletText());
      exitToOpenBill(navigation);
    },
    onMountAction: () => tags.tagScreenViewSomethingWentWrongShowBillet(),
  },
  [types.CHANGE_DACC_FAIL_DELAYED_WITHOUT_BILLET]: {
    ...failure(types.CHANGE_DACC_FAIL_DELAYED_WITHOUT_BILLET),
    subtitle: texts.getChangeOfPaymentMeanFailedWithoutBilletText(),
    topButtonTitle: texts.getGenerateTicketText(),
    onPressTopButton: ({ navigation }) => {
      tags.tagClickSomethingWentWrongGenerateBillet(texts.getGenerateTicketText());
      exitToPaymentsScrollToPaymentHistory(navigation);
    },
    onMountAction: () => tags.tagScreenViewSomethingWentWrongGenerateBillet(),
  },
} satisfies FeedbackTable<Context>;
