import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import type { FieldProps } from '@/ui/inputs/useField';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

type Judged = (text: string, isValid: boolean) => void;
type Props = Omit<
  FieldProps,
  | 'inputValue'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'rightIcon'
  | 'showErrorMessage'
  | 'errorMessage'
  | 'tintColor'
> & {
  initInputValue?: string;
  validateFunction?: (text: string) => boolean;
  /** What of the typed text is kept. */
  transform?: (text: string) => string;
  onBlur?: Judged;
  onSubmitEditing?: Judged;
  bottomHint?: ReactNode;
  bottomError?: ReactNode;
  /** Shown in place of the typed text while the field cannot be edited. */
  nonEditableValue?: string;
  /** Marks a valid text, too. */
  enabledPositiveFeedback?: boolean;
  successIcon?: string;
  errorIcon?: string;
};

/** A field that judges its text when it is left or submitted, never while somebody types. */
export function ValidateTextInputV2({
  initInputValue = '',
  validateFunction = () => true,
  transform = (text) => text,
  onChangeText,
  onBlur,
  onSubmitEditing,
  bottomHint,
  bottomError,
  editable = true,
  nonEditableValue,
  enabledPositiveFeedback = false,
  successIcon = texts.getCheckIconText(),
  errorIcon = texts.getCloseIconText(),
  ...field
}: Props) {
  const { colors } = useTheme().theme;
  const [text, setText] = useState(initInputValue);
  const [isValid, setIsValid] = useState(true);

  const change = (typed: string) => {
    const kept = transform(typed);
    setIsValid(true);
    setText(kept);
    onChangeText?.(kept);
  };
  const judge = (tell?: Judged) => () => {
    const verdict = validateFunction(text);
    setIsValid(verdict);
    tell?.(text, verdict);
  };

  let mark;
  if (!isValid) mark = { icon: errorIcon, color: colors.error };
  else if (enabledPositiveFeedback) mark = { icon: successIcon, color: colors.green1 };
  return (
    <View>
      <SimpleTextInput
        containerErrorMessageStyles={styles.gap}
        {...field}
        editable={editable}
        inputValue={editable ? text : nonEditableValue || text}
        onChangeText={change}
        onBlur={judge(onBlur)}
        onSubmitEditing={judge(onSubmitEditing)}
        {...(mark && {
          tintColor: mark.color,
          rightIcon: <Icon name={mark.icon} style={{ color: mark.color }} />,
        })}
      />
      <View aria-live="polite">{isValid ? bottomHint : bottomError}</View>
    </View>
  );
}

/** What would stand in the field's own line of errors stands below it. */
const styles = StyleSheet.create({ gap: { minHeight: 8, paddingTop: 0 } });
