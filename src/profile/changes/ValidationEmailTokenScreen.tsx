import { useEffect, useRef, useState } from 'react';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { openEmailApp } from '@/core/platform/otherApps';
import { fetchUserInfo } from '@/core/session/initialInfo';
import { withinSession } from '@/core/session/tokenRecord';
import { useAnalytics } from '@/hooks';
import { AlertBlockMessageConstants } from '@/shell/alertBlockMessages';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ValidateTextInput } from '@/ui/inputs/ValidateTextInput';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { openUnasked } from '@/ui/sheets/openUnasked';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import * as tags from '../user/profileTags';
import { updateEmail } from '../user/userInfoServices';
import { useUserInfoChange } from '../user/useUserInfoChange';
import { Form, UpdateUserInfoTemplate } from './UpdateUserInfoTemplate';

const WRONG_CODE = '0001';
const CHANGE_FAILED = '0002';
const SHORTEST_CODE = 3;

/** The second step to a new e-mail address: the code that was sent to it. */
export function ValidationEmailTokenScreen({
  navigation,
  route,
}: ScreenProps<'ValidationEmailToken'>) {
  const { tagFill } = useAnalytics();
  const beginChange = useUserInfoChange();
  const noAppSheet = useRef<SheetRef>(null);
  /** The code whose answer is missing. If the company has taken it, it is used up, and wrong from then on. */
  const unanswered = useRef<string>(undefined);
  const [code, setCode] = useState('');
  /** The backend's last word; the field shows it only until the customer types again. */
  const [wasRejected, setWasRejected] = useState(false);
  const [invalidToken, setInvalidToken] = useState(false);
  useEffect(() => {
    setInvalidToken(wasRejected);
    tags.tagScreenValidationEmailToken();
  }, [wasRejected]);

  const {
    run: checkIfCodeIsValid,
    retry,
    loading,
    refRBSheet,
  } = useRetryableRequest(
    async (token: string) => {
      setWasRejected(false);
      const keep = beginChange();
      const isRepeated = unanswered.current === token;
      unanswered.current = token;
      let answer = (await withinSession(updateEmail(token))) ?? {};
      if (answer.code === WRONG_CODE && isRepeated) {
        const email = (await fetchUserInfo())?.email?.toLowerCase();
        if (email === route.params.newEmail.toLowerCase()) answer = {};
      }
      unanswered.current = undefined;
      if (answer.code !== WRONG_CODE && answer.code !== CHANGE_FAILED)
        keep({ email: route.params.newEmail }, AlertBlockMessageConstants.changeEmail);
      return answer;
    },
    {
      onAnswer(answer) {
        if (answer.code === WRONG_CODE) setWasRejected(true);
        else if (answer.code === CHANGE_FAILED)
          navigateAndClearStack(navigation, 'ChangeUserInfoFeedback', {
            type: 'FAILED_CHANGE_EMAIL',
          });
        else
          navigation.push('ChangeUserInfoFeedback', {
            type: 'SUCCESS_CHANGE_EMAIL',
            ...getProtocolNavigationParams(answer.protocol),
          });
      },
    },
  );

  function type(text: string) {
    setCode(text);
    if (text.length >= SHORTEST_CODE) setInvalidToken(false);
  }
  function confirm() {
    void checkIfCodeIsValid(code);
    tags.tagFilledInValidationEmailToken();
    tags.tagClickValidationEmailToken();
  }
  async function openEmail() {
    if (!(await openEmailApp())) openUnasked(noAppSheet, 500);
  }

  return (
    <UpdateUserInfoTemplate>
      <Form
        buttons={
          <>
            <ButtonPrimary
              title={texts.getConfirmText()}
              tagId="btn_confirmar"
              disabled={code.length < SHORTEST_CODE || invalidToken}
              onPress={confirm}
            />
            <ButtonHyperLink
              title={texts.getOpenEmailAppText()}
              tagId="btn_abrir_app_de_email"
              onPress={() => void openEmail()}
            />
          </>
        }
      >
        <TitleText textContent={texts.getSecurityConfirmationText()} fontSize={24} />
        <MessageText textContent={texts.getSecurityConfirmationTipText()} />
        <ValidateTextInput
          title={texts.getInsertCodeText()}
          errorMessage={texts.getInvalidVerificationCodeText()}
          forceError={invalidToken}
          autoComplete="one-time-code"
          autoCorrect={false}
          onChangeText={type}
          onBlur={() => tagFill('campo_digitar_codigo')}
        />
      </Form>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={retry} />
      <DefaultDialogOrganism
        refRBSheet={noAppSheet}
        height={300}
        title={texts.getNotIdentifiedAnyEmailApplicationsText()}
        subTitle={texts.getSeeThe4DigitCodeText()}
      />
    </UpdateUserInfoTemplate>
  );
}
