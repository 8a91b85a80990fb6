/*
 * Takes a new password for one network inside a diagnosis and sends it. The form's state lives
 * here in `usePasswordForm` and is shared with the insert organism, while the request reads the
 * password from it. An accepted change goes on to the wait for its result; anything else goes
 * straight to the step where the customer tries the password out. The dialog about writing the
 * password down only reports its use.
 */
import { useEffect } from 'react';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { selectedGpon } from '@/core/store/store';
import { FixoraPage } from '@/diagnostics/FixoraActionBarTemplate';
import { useAnalytics } from '@/hooks';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { resetPassword } from '../common/wifiServices';
import { PasswordDialogOrganism } from '../password/PasswordDialogOrganism';
import { PasswordInsertOrganism } from '../password/PasswordInsertOrganism';
import { usePasswordForm } from '../password/usePasswordForm';
import { showStep } from './confirmationSteps';
import {
  tagClickFixoraSetPassword,
  tagClickFixoraWriteNewPassword,
  tagFilledInFixoraConfirmNewPassword,
  tagFilledInFixoraNewPassword,
  tagScreenFixoraSetPassword,
  tagViewedFixoraConfirmNewPassword,
  tagViewedFixoraWriteNewPassword,
} from './passwordTags';

export function FixoraSetPasswordScreen({
  navigation,
  route,
}: ScreenProps<'FixoraSetPasswordScreen'>) {
  const { network } = route.params;
  const { changeScreen, tagView, tagClick } = useAnalytics();
  const form = usePasswordForm();
  useWhenShown(tagScreenFixoraSetPassword);
  // Runs when the message appears or goes, not at each keystroke, and reports only the appearing.
  // A message that goes and comes back is reported again.
  useEffect(() => {
    if (form.showErrorMessage) tagViewedFixoraConfirmNewPassword();
  }, [form.showErrorMessage]);

  // A request that gets no answer may still have changed the password: the customer tries it out.
  const { run, loading } = useRetryableRequest(
    () => resetPassword(selectedGpon(), network, form.password).catch(() => undefined),
    {
      onAnswer(result) {
        // SUCCESS means the change was accepted, and its end is still to be polled for. A failed
        // request arrives here as undefined, because the `catch` above has swallowed the error,
        // and takes the same way as a refusal; it therefore never counts as a failed request for
        // the retry.
        if (result === 'SUCCESS')
          navigateAndClearStack(navigation, 'FixoraPasswordLoading', { network });
        else showStep(navigation, 'newPasswordVerification', network.ssid);
      },
    },
  );

  return (
    <>
      <FixoraPage tagObject={{ tagExit: () => tagClickFixoraSetPassword(texts.getQuitText()) }}>
        <PasswordInsertOrganism
          flow="diagnosis"
          form={form}
          tagNewPasswordInput={tagFilledInFixoraNewPassword}
          tagConfirmNewPasswordInput={tagFilledInFixoraConfirmNewPassword}
          handleSetPasswordButton={(buttonText) => {
            // Reported before the request starts, so the press is counted whatever becomes of the
            // change.
            tagClickFixoraSetPassword(buttonText);
            void run();
          }}
        />
      </FixoraPage>
      <PasswordDialogOrganism
        height={320}
        closeOnDragDown
        subTitle={texts.getNoticeWriteDownPasswordText()}
        outlinedButtonTestID="bottomSheetDialogPrimary"
        onOpen={() => {
          // Opening is reported twice over, through the analytics hook and through the diagnosis
          // tags; a change to one leaves the other as it is.
          changeScreen('etapa_5_dispos_conectados_sua_rede_wifi');
          tagView('modal_anote_nova_senha', null, true);
          tagViewedFixoraWriteNewPassword();
        }}
        onPressOutlined={() => {
          // Continuing sends nothing from here: the request starts only with the button of the
          // insert organism.
          tagClick('modal_anote_nova_senha_btn_continuar');
          tagClickFixoraWriteNewPassword(texts.getContinueText());
        }}
      />
      <LoadingOverlay isVisible={loading} />
    </>
  );
}
