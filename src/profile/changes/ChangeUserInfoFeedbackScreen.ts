import { callSpecialist, contextMapping, logCallRequest } from '@/core/contact/callCompany';
import { exitToHome } from '@/core/navigation/exits';
import { navigateAndClearStack } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import type { FeedbackFlow } from '@/core/store/records';
import { chatFlows } from '@/ui/contact/chatFlows';
import { type FeedbackTable, type ResultRow, resultScreenByType } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import * as tags from '../user/profileTags';

const success = (title: string, flow: FeedbackFlow, kind: tags.RegDataType): ResultRow => ({
  image: images.sucesso,
  title,
  subtitle: texts.getSucessfulUpdateText(),
  topButtonTitle: texts.getGoHomeText(),
  onPressTopButton: ({ navigation }) => exitToHome(navigation),
  isFinal: true,
  rating: {
    flow,
    category: ({ isCompany }) => tags.getScreenRegDataChangedSuccessfullyCategory(isCompany, kind),
  },
});

const config = {
  FAILED_CHANGE_EMAIL: {
    image: images.insucesso,
    title: texts.getErrorHasOccurredText({ additional: '!' }),
    subtitle: texts.getExpertHelpOverThePhoneCallFreeText(),
    exitTagId: 'btn_sair',
    onLeaveButtonClick({ navigation }) {
      exitToHome(navigation);
      tags.tagClickChangeEmailError(texts.getQuitText());
    },
    topButtonTitle: texts.getCallSpecialistText(),
    topButtonType: 'secondary',
    onPressTopButton({ gpon }) {
      void logCallRequest();
      void callSpecialist(gpon, contextMapping.changeUserInfo);
      tags.tagClickChangeEmailError(texts.getCallSpecialistText());
    },
    onPressChatButton({ startChat }) {
      void startChat({ userFlow: chatFlows.USER_INFO_CHANGE });
      tags.tagClickChangeEmailError(texts.getChatSpecialistText());
    },
    chatNoticeEvent: tags.changeEmailError,
    onMountAction: () => tags.tagScreenChangeEmailError(),
  },
  SUCCESS_CHANGE_EMAIL: {
    ...success(texts.getEmailChangedText(), 'CHANGE_REG_DATA_EMAIL', tags.regDataTypes.email),
    // This one leads to the profile, which shows the new address.
    onPressTopButton: ({ navigation }) => navigateAndClearStack(navigation, 'UserProfileStack'),
    onMountAction: ({ isCompany }) => tags.tagScreenEmailChangedSuccessfully(isCompany),
  },
  SUCCESS_CHANGE_PHONE: {
    ...success(texts.getPhoneChangedText(), 'CHANGE_REG_DATA_PHONE', tags.regDataTypes.phone),
    onPressTopButtonTagId: 'btn_ir_tela_inicial',
    onMountAction: ({ analytics }) =>
      analytics.changeScreen('telefone_alterado_sucesso', tagFlows.changePhone),
  },
  SUCCESS_CHANGE_PASSWORD: {
    ...success(
      texts.getPasswordChangedSuccessfullyText({ punctuation: '' }),
      'CHANGE_REG_DATA_PASSWORD',
      tags.regDataTypes.password,
    ),
    onMountAction: ({ isCompany }) => tags.tagScreenPasswordChangedSuccessfully(isCompany),
  },
} satisfies FeedbackTable;

export type ChangeUserInfoResult = keyof typeof config;

/** How a change of e-mail address, phone or password has ended. */
export const ChangeUserInfoFeedbackScreen = resultScreenByType(config);
