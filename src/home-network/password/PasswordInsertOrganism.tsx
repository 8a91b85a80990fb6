/*
 * Lays out the step in which a new Wi-Fi password is typed twice. The state lives in the `form`
 * that the caller gets from `usePasswordForm`; this component passes keystrokes to it and draws
 * its verdicts as rules, mismatch message and button. Sending the password is left to the caller's
 * handler.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ResultBody } from '@/ui/results/ResultBody';
import { texts } from '@/ui/texts/texts';

import { Rules } from '../common/Rules';
import { PasswordInput } from './PasswordInput';
import type { usePasswordForm } from './usePasswordForm';

/**
 * Only the wording differs by key here; the rules and the comparison are the same for both flows.
 */
const wordings = {
  change: {
    mismatch: 'As senhas estão diferentes. Digite de novo',
    rules: 'Sua nova senha deve ter',
  },
  diagnosis: {
    mismatch: texts.getDifferentPasswordsText(),
    rules: texts.getFollowTheRequirementsText(),
  },
};

type Props = {
  /**
   * Held by the caller, who can therefore read the password when the button is pressed.
   */
  form: ReturnType<typeof usePasswordForm>;
  /** In a diagnosis the button appears only once it can be pressed. */
  flow: keyof typeof wordings;
  /**
   * Gets the label of the button, not the password.
   */
  handleSetPasswordButton: (buttonText: string) => void;
  /**
   * Runs each time the first field is left, in addition to the report that `PasswordInput` makes
   * when there is text.
   */
  tagNewPasswordInput: () => void;
  tagConfirmNewPasswordInput: () => void;
};

/** The two fields of a new Wi-Fi password, its rules and the button that sends it. */
export function PasswordInsertOrganism({ form, flow, ...props }: Props) {
  const { changeScreen, tagView } = useAnalytics();
  // Lets the "next" key of the first field move the focus to the second.
  const secondField = useRef<ComponentRef<typeof TextInput>>(null);
  const { showErrorMessage, isValid } = form;
  useEffect(() => changeScreen('digite_uma_nova_senha', 'alterar_senha_wifi'), [changeScreen]);
  // Reports the mismatch when the message appears, not at each further keystroke, because the
  // effect depends on the flag.
  useEffect(() => {
    if (showErrorMessage) tagView('erro_senhas_diferentes');
  }, [showErrorMessage, tagView]);

  const title = texts.getChangePasswordText();
  const button = (
    <ButtonPrimary
      title={title}
      disabled={!isValid}
      tagId="btn_alterar_senha"
      onPress={() => props.handleSetPasswordButton(title)}
    />
  );
  // With "Zelto@24" in both fields either flow gets a button that can be pressed. With the second
  // field still empty, "change" gets a disabled button and "diagnosis" gets `false`.
  return (
    <ResultBody buttons={(isValid || flow === 'change') && button}>
      <PasswordInput
        title={texts.getNewPasswordText()}
        inputTestID="PasswordField"
        tagId="campo_nova_senha"
        onChangeText={form.handlePasswordChange}
        onBlur={props.tagNewPasswordInput}
        returnKeyType="next"
        onSubmitEditing={() => secondField.current?.focus()}
      />
      <PasswordInput
        title={texts.getConfirmPasswordText()}
        inputTestID="InputPassword"
        tagId="campo_confirme_nova_senha"
        refTextInput={secondField}
        onChangeText={form.handleConfirmationChange}
        onBlur={props.tagConfirmNewPasswordInput}
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        showErrorMessage={showErrorMessage}
        errorMessage={wordings[flow].mismatch}
      />
      <Rules heading={wordings[flow].rules} rules={form.validationRules} />
    </ResultBody>
  );
}
