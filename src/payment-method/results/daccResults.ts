import { openDeviceDialer } from '@/core/contact/callCompany';
import { exitToPayments } from '@/core/navigation/exits';
import { navigateAndClearStack, type Routes } from '@/core/navigation/navigation';
import { chatFlows } from '@/ui/contact/chatFlows';
import type { ResultContext } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { enterOtherAccount } from '../bank-debit/daccInfo';
import * as tags from '../bankDebitTags';
import * as types from '../paymentResultTypes';
import { payFirst, type Row, unableToChange, withExit } from './resultRows';

/** What the handlers get. */
export type Context = ResultContext<Routes['FeedbackChangePaymentDacc']>;

// Most of these events never tell business customers apart, so the tags do not get the flag.

const withChat = (tagClick: (caption: string) => void): Row<Context> => ({
  chatButtonTitle: texts.getChatSpecialistText(),
  onPressChatButton: ({ startChat, params }) => {
    const existingProtocol = params.protocol?.number;
    void startChat({ userFlow: chatFlows.DACC_INFO_CHANGE, existingProtocol });
    tagClick(texts.getChatSpecialistText());
  },
  chatNoticeEvent: tags.event,
});

/** The outcomes of a change of bank data: the results of "FeedbackChangePaymentDacc". */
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
    onMountAction: () => tags.tagScreenSuccessChangeDacc(),
    openBillTags: {
      showBillet: [
        tags.tagBSSuccessChangeDaccShowBillet,
        (caption) => tags.tagClickSuccessChangeDaccShowBillet(caption),
      ],
      generateBillet: [
        tags.tagBSSuccessChangeDaccGenerateBillet,
        (caption) => tags.tagClickSuccessChangeDaccGenerateBillet(caption),
      ],
    },
    rating: {
      flow: 'CHANGE_DACC_ACCOUNT_WO_AUTH',
      category: ({ isCompany }) => tags.getScreenSuccessChangeDaccCategory(isCompany),
    },
  },
  [types.CHANGE_DACC_CONFIRMATION_ERROR]: {
    ...withExit,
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
    onConfirmAction: () => {
      tags.tagClickModalCallToSpecialistDacc();
      void openDeviceDialer();
    },
    callSheet: {
      title: texts.getFollowUpCallText(),
      titleFontSize: 20,
      subTitle: texts.getProceedToCallDescriptionText(),
      onOpen: tags.tagScreenModalCallToSpecialistDacc,
      primaryButtonText: texts.getCallExpertText(),
    },
    onMountAction: () => tags.tagScreenAuthorizeDacc(),
    rating: {
      flow: 'CHANGE_DACC_ACCOUNT_W_AUTH',
      category: ({ isCompany }) => tags.getScreenAuthorizeDaccCategory(isCompany),
    },
  },
  [types.CHANGE_DACC_FAIL]: {
    ...unableToChange,
    ...withChat(tags.tagClickChangeDataDaccWhenIsWrong),
    chatButtonType: 'hyperlink',
    subtitle: texts.getDaccErrorChangeDescText(),
    topButtonTitle: texts.getChangeInfoDataText(),
    onPressTopButton: ({ navigation }) => {
      tags.tagClickChangeDataDaccWhenIsWrong(texts.getChangeInfoDataText());
      enterOtherAccount(navigation);
    },
    bottomButtonTitle: texts.getCallExpertText(),
    bottomButtonType: 'secondary',
    onPressBottomButton: ({ navigation }) => {
      tags.tagClickSomethingWentWrong(texts.getCallExpertText());
      navigateAndClearStack(navigation, 'AppStack', { screen: 'CallSpecialist' });
    },
    onMountAction: () => tags.tagScreenViewSomethingWentWrong(),
  },
  [types.CHANGE_DACC_FAIL_DELAYED_WITH_BILLET]: payFirst(
    'showBillet',
    (caption) => tags.tagClickSomethingWentWrongShowBillet(caption),
    () => tags.tagScreenViewSomethingWentWrongShowBillet(),
  ),
  [types.CHANGE_DACC_FAIL_DELAYED_WITHOUT_BILLET]: payFirst(
    'generateBillet',
    (caption) => tags.tagClickSomethingWentWrongGenerateBillet(caption),
    () => tags.tagScreenViewSomethingWentWrongGenerateBillet(),
  ),
} satisfies Record<string, Row<Context>>;
