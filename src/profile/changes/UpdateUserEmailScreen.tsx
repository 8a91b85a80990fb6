import { useEffect, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { fetchUserInfo } from '@/core/session/initialInfo';
import { useAnalytics } from '@/hooks';
import { UpdateUserEmailOrganism } from '@/payments/UpdateUserEmailOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { openUnasked } from '@/ui/sheets/openUnasked';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import * as tags from '../user/profileTags';
import { sendMailToGetToken } from '../user/userInfoServices';
import { useUserInfoChange } from '../user/useUserInfoChange';
import { RefusedContactSheet } from './RefusedContactSheet';
import { UpdateUserInfoTemplate } from './UpdateUserInfoTemplate';

/** Counts the addresses asked for: what is read after one was refused says nothing of a later one. */
let newest = 0;

/** The first step to a new e-mail address: the backend judges it and sends a code to it. */
export function UpdateUserEmailScreen({ navigation }: ScreenProps<'UpdateUserEmail'>) {
  const { changeScreen, tagClick } = useAnalytics();
  const beginChange = useUserInfoChange();
  const invalidSheet = useRef<SheetRef>(null);
  const registeredSheet = useRef<SheetRef>(null);
  const [resetInputs, setResetInputs] = useState(false);
  // Comes after the effects in which the fields empty themselves.
  useEffect(() => {
    if (resetInputs) setResetInputs(false);
  }, [resetInputs]);
  useEffect(() => {
    changeScreen('novo_email_pra_contato', tagFlows.changeEmail);
    tags.tagScreenUpdateUserEmail();
  }, [changeScreen]);

  const {
    run: checkIfEmailIsValid,
    retry,
    loading,
    refRBSheet,
  } = useRetryableRequest(
    async (newEmail: string) => {
      const keep = beginChange();
      const turn = ++newest;
      const answer = await sendMailToGetToken(newEmail);
      // It may be the customer's own by now: the answer to its code can have been lost.
      if (answer?.isEqualEmailError)
        void fetchUserInfo().then(
          (user) => turn === newest && user?.email && keep({ email: user.email }),
          () => {},
        );
      return answer;
    },
    {
      onAnswer(answer, newEmail) {
        if (answer?.isValidationError) openUnasked(invalidSheet, 500);
        else if (answer?.isEqualEmailError) openUnasked(registeredSheet, 500);
        else navigation.push('ValidationEmailToken', { newEmail });
      },
    },
  );

  /** What both refusals share: their button leads back to an empty form. */
  const refusal = (tagId: string, tagScreen: () => void, tagButton: () => void) => ({
    tagId,
    primaryButtonText: texts.getChangeEmailText(),
    onPressPrimary() {
      tagClick(`${tagId}_btn_alterar_email`);
      setResetInputs(true);
      tagScreen();
      tagButton();
    },
  });

  return (
    <UpdateUserInfoTemplate>
      <UpdateUserEmailOrganism
        checkEmail={(email) => void checkIfEmailIsValid(email)}
        resetInputs={resetInputs}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={retry} />
      <RefusedContactSheet
        refRBSheet={invalidSheet}
        title={texts.getInvalidEmailText()}
        subTitle={texts.getInvalidEmailWarningText()}
        {...refusal(
          'modal_email_invalido',
          tags.tagScreenModalInvalidEmail,
          tags.tagClickModalInvalidEmail,
        )}
      />
      <RefusedContactSheet
        refRBSheet={registeredSheet}
        title={texts.getEmailAlreadyRegisteredText()}
        subTitle={texts.getEmailAlreadyRegisteredWarningText()}
        {...refusal(
          'modal_email_ja_cadastrado',
          tags.tagScreenModalEmailExists,
          tags.tagClickModalEmailExists,
        )}
      />
    </UpdateUserInfoTemplate>
  );
}
