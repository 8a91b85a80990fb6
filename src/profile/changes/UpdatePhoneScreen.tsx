import { useEffect, useRef } from 'react';

import { phoneFormatter } from '@/core/format/phone';
import { digitsOf } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { chatFlows, useAnalytics, useAuthentication } from '@/hooks';
import { AlertBlockMessageConstants } from '@/shell/alertBlockMessages';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import * as tags from '../user/profileTags';
import { updateUserPhone } from '../user/userInfoServices';
import { useUserInfoChange } from '../user/useUserInfoChange';
import { RefusedContactSheet } from './RefusedContactSheet';
import { UpdateUserInfoTemplate } from './UpdateUserInfoTemplate';
import { UpdateUserPhoneOrganism } from './UpdateUserPhoneOrganism';

export function UpdatePhoneScreen({ navigation }: ScreenProps<'ChangePhone'>) {
  const { userInfo } = useAuthentication();
  const { changeScreen } = useAnalytics();
  const beginChange = useUserInfoChange();
  const alreadyRegistered = useRef<SheetRef>(null);
  useEffect(() => {
    changeScreen('digite_seu_telefone', tagFlows.changePhone);
    tags.tagScreenChangePhoneNumber();
  }, [changeScreen]);

  const { run, retry, loading, refRBSheet } = useRetryableRequest(
    async (phone: string) => {
      const keep = beginChange();
      const answer = await updateUserPhone(phone);
      keep({ phone: phoneFormatter(phone) }, AlertBlockMessageConstants.changeWhatsapp);
      return answer?.protocol;
    },
    {
      onAnswer: (protocol) =>
        navigation.push('ChangeUserInfoFeedback', {
          type: 'SUCCESS_CHANGE_PHONE',
          ...getProtocolNavigationParams(protocol),
        }),
    },
  );

  function change(phone: string) {
    if (phone === digitsOf(userInfo?.phone)) alreadyRegistered.current?.open();
    else void run(phone);
    tags.tagFilledInPhoneNumber();
    tags.tagFilledInPhoneNumberConfirmation();
    tags.tagClickPhoneNumberChangeConfirmation();
  }

  return (
    <UpdateUserInfoTemplate>
      <UpdateUserPhoneOrganism onUpdatePhone={change} />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={refRBSheet}
        onPressRetry={retry}
        userFlow={chatFlows.USER_INFO_CHANGE}
      />
      <RefusedContactSheet
        refRBSheet={alreadyRegistered}
        tagId="modal_telefone_ja_cadastrado"
        title={texts.getPhoneAlreadyRegisteredTitleText()}
        subTitle={texts.getPhoneAlreadyRegisteredText()}
        primaryButtonText={texts.getChangePhoneText()}
      />
    </UpdateUserInfoTemplate>
  );
}
