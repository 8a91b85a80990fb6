import { bySegment, clickTag, screenTag } from '@/core/analytics/tagTable';
import { openDeviceDialer } from '@/core/contact/callCompany';
import { exitToPayments } from '@/core/navigation/exits';
import { chatFlows } from '@/ui/contact/chatFlows';
import { type ResultContext, resultScreen } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

/** The name of the screen; its events have it, too. */
const getCategory = bySegment('app_ptv_pagamentos_boleto_avulso_erro');
const tagScreenAdditionBilletErrorFeedback = screenTag(getCategory);
const tagClickAdditionBilletErrorFeedback = (caption: string, isCompany: boolean) =>
  clickTag(getCategory(isCompany), getCategory)(caption, isCompany);

const backToPayments =
  (caption: string) =>
  ({ navigation, isCompany }: ResultContext) => {
    exitToPayments(navigation);
    tagClickAdditionBilletErrorFeedback(caption, isCompany);
  };

/** No billet could be made for a bill whose automatic charge failed. It can be asked for again at the payments. */
export const AdditionalBilletFeedbackScreen = resultScreen({
  image: images.insucesso,
  title: texts.getOccurredAnErrorText(),
  subtitle: texts.getPaymentProblemTryAgainText(),
  onMountAction: ({ isCompany }) => tagScreenAdditionBilletErrorFeedback(isCompany),
  onLeaveButtonClick: backToPayments(texts.getQuitText()),

  topButtonTitle: texts.getTryAgainText(),
  topButtonType: 'secondary',
  onPressTopButton: backToPayments(texts.getTryAgainText()),

  bottomButtonTitle: texts.getCallExpertText(),
  onPressBottomButton({ isCompany }) {
    void openDeviceDialer();
    tagClickAdditionBilletErrorFeedback(texts.getCallExpertText(), isCompany);
  },

  chatButtonType: 'hyperlink',
  onPressChatButton({ startChat, isCompany }) {
    void startChat({ userFlow: chatFlows.DETACHED_BILLET });
    tagClickAdditionBilletErrorFeedback(texts.getChatSpecialistText(), isCompany);
  },
  chatNoticeEvent: getCategory,
});
