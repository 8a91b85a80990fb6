/*
 * Takes a new password and sends it for all the networks chosen before. `usePasswordForm` holds
 * the text and its validity and is shared with the input component; on submit,
 * `handlePasswordReset` passes the request to `run` of `useChangeRequest`. That hook drives the
 * overlay and opens the error sheet, from which the same handler can be called again. A separate
 * dialog reminds the customer to write the password down.
 */
import { exitToSupport } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAnalytics } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';

import { resetMultiNetworkPassword } from '../common/wifiServices';
import { PasswordDialogOrganism } from '../password/PasswordDialogOrganism';
import { PasswordInsertOrganism } from '../password/PasswordInsertOrganism';
import { usePasswordForm } from '../password/usePasswordForm';
import { CHANGE_NETWORK_SCOPES } from './changeFlow';
import { ExitPage } from './ExitPage';
import {
  tagConfirmNewPasswordFieldClick,
  tagNewPasswordChangeButtonClick,
  tagNewPasswordFieldClick,
  tagNewPasswordLeaveButtonClick,
  tagNewPasswordScreen,
  tagWritePasswordContinueButtonClick,
} from './passwordChangeTags';
import { useChangeRequest } from './useChangeRequest';

export function ChangeNetworkSetInfo({ navigation, route }: ScreenProps<'ChangeNetworkSetInfo'>) {
  // The params are required here, unlike on the name screen: opened without them, this line
  // throws.
  const { networks } = route.params;
  const { tagClick } = useAnalytics();
  const form = usePasswordForm();
  const { run, loading, refRBSheet } = useChangeRequest(navigation, route.params);
  useWhenShown(tagNewPasswordScreen);

  // Called by the form's button and by the error sheet, so validity is tested here for both. A
  // retry reads the form anew and sends what it holds at that moment.
  function handlePasswordReset() {
    if (!form.isValid) return;
    void run({
      scope: CHANGE_NETWORK_SCOPES.resetPassword,
      networks,
      // The password is reached only through this closure. `run` is given the scope and the
      // networks, so nothing it puts into a route can contain the password.
      send: (gpon) => resetMultiNetworkPassword(gpon, networks, form.password),
    });
  }

  return (
    <>
      <ExitPage
        tagId="btn_sair"
        onPressExit={() => {
          // The exit comes first and the tag after it; both run in the same press.
          exitToSupport(navigation);
          tagNewPasswordLeaveButtonClick();
        }}
      >
        <PasswordInsertOrganism
          flow="change"
          form={form}
          tagNewPasswordInput={tagNewPasswordFieldClick}
          tagConfirmNewPasswordInput={tagConfirmNewPasswordFieldClick}
          handleSetPasswordButton={() => {
            // Tagged ahead of the validity test, so a press on the button is counted even if the
            // form is not valid and nothing is sent.
            tagNewPasswordChangeButtonClick();
            handlePasswordReset();
          }}
        />
      </ExitPage>
      <PasswordDialogOrganism
        tagId="modal_anote_nova_senha"
        titleFontSize={18}
        subTitle="A nova senha não fica guardada aqui no aplicativo. É importante que você anote pra consultar quando quiser."
        outlinedButtonTestID="initialButton"
        onPressOutlined={() => {
          // The one press is reported twice, under the dialog's own id and through the tag of the
          // password change.
          tagClick('modal_anote_nova_senha_btn_continuar');
          tagWritePasswordContinueButtonClick();
        }}
      />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={handlePasswordReset} />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}
