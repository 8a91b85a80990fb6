import { openDeviceDialer } from '@/core/contact/callCompany';
import { exitToHome } from '@/core/navigation/exits';
import { chatFlows } from '@/ui/contact/chatFlows';
import { type ResultContext, resultScreenByType } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { noAnswerUser, tagClickNoAnswerUser, tagScreenNoAnswerUser } from './chatTags';

export type ChatFeedbackParams = { type: 'CHAT_ENDED_NO_ANSWER'; params?: { protocol?: string } };

function call({ analytics, isCompany }: ResultContext) {
  analytics.tagClick('btn_ligar_zelto');
  void openDeviceDialer();
  tagClickNoAnswerUser(texts.getCallExpertText(), isCompany);
}

/** Where a conversation ends in which the customer has stopped answering. */
export const ChatFeedbackScreen = resultScreenByType<ChatFeedbackParams>({
  CHAT_ENDED_NO_ANSWER: {
    image: images.insucesso,
    title: texts.getChatEndedNoAnswerText(),
    subtitle: texts.getRestartChatOrCallUsText(),
    topButtonTitle: texts.getRestartChatText(),
    onPressTopButton({ startChat, params, isCompany }) {
      void startChat({
        userFlow: chatFlows.GENERIC_SERVICE,
        existingProtocol: params.params?.protocol,
      });
      tagClickNoAnswerUser(texts.getRestartChatText(), isCompany);
    },
    bottomButtonTitle: texts.getCallExpertText(),
    bottomButtonType: 'secondary',
    onPressBottomButton: call,
    exitTagId: 'btn_fechar',
    onLeaveButtonClick({ navigation, isCompany }) {
      exitToHome(navigation);
      tagClickNoAnswerUser(texts.getQuitText(), isCompany);
    },
    chatNoticeEvent: noAnswerUser,
    chatNoticeCall(context, tagCall) {
      call(context);
      tagCall();
    },
    onMountAction({ analytics, isCompany }) {
      analytics.changeScreen('conversa_encerrada_sem_resposta', analytics.currentFlow);
      tagScreenNoAnswerUser(isCompany);
    },
  },
});
