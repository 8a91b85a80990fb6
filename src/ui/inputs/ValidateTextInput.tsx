import { useEffect, useEffectEvent, useState } from 'react';

import { InfoRoundCheck, InfoWarning } from '../icons/Icon';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { AnimatedTextInput } from './AnimatedTextInput';
import type { FieldProps } from './useField';

export type ValidateTextInputProps = Omit<
  FieldProps,
  'tintColor' | 'rightIcon' | 'showErrorMessage' | 'onChangeText'
> & {
  /** Whether a text is valid; asked of the text as typed, with its mask. */
  validateFunction?: (text: string) => boolean;
  /** Whether a text is ripe to be judged at all. */
  canValidate?: (text: string) => boolean;
  forceError?: boolean;
  /** Marks a valid text, too. */
  enabledPositiveFeedback?: boolean;
  /** The mask, laid over the text without its `metachars`. */
  transform?: (text: string) => string;
  /** Classes of characters that belong to the mask, such as "\\s". */
  metachars?: readonly string[];
  successIcon?: string;
  errorIcon?: string;
  /** Gets the text as typed, without its mask, and whether it is valid. */
  onChangeText?: (typed: string, bare: string, isValid: boolean) => void;
  onShowErrorChange?: (hasError: boolean) => void;
};

const icons = {
  [texts.getCloseIconText()]: InfoWarning,
  [texts.getCheckIconText()]: InfoRoundCheck,
};

/** A field that judges what is typed into it, and shows it through a mask. `inputValue` is its first text. */
export function ValidateTextInput({
  inputValue = '',
  validateFunction = () => true,
  canValidate = () => false,
  forceError = false,
  enabledPositiveFeedback = true,
  transform = (text) => text,
  metachars = [],
  successIcon = texts.getCheckIconText(),
  errorIcon = texts.getCloseIconText(),
  onChangeText,
  onShowErrorChange,
  ...field
}: ValidateTextInputProps) {
  const { colors } = useTheme().theme;
  const [shown, setShown] = useState(() => transform(inputValue));
  const isRipe = shown !== '' && canValidate(shown);
  const [isInvalid, setIsInvalid] = useState(() => isRipe && !validateFunction(inputValue));
  const hasError = forceError || (isRipe && isInvalid);

  const tellError = useEffectEvent(() => {
    onShowErrorChange?.(hasError);
  });
  useEffect(() => tellError(), [hasError]);

  function change(typed: string) {
    const bare = metachars.reduce(
      (rest, sign) => rest.replace(new RegExp(`[${sign}]`, 'g'), ''),
      typed,
    );
    const isValid = validateFunction(typed);
    if (canValidate(typed)) setIsInvalid(!isValid);
    // A mask laid over a shorter text would bring back the sign that was just deleted.
    setShown(typed.length < shown.length ? typed : transform(bare));
    onChangeText?.(typed, bare, isValid);
  }

  const mark = hasError
    ? { color: colors.error, icon: errorIcon }
    : isRipe && enabledPositiveFeedback
      ? { color: colors.green1, icon: successIcon }
      : undefined;
  const MarkIcon = mark && icons[mark.icon];
  return (
    <AnimatedTextInput
      {...field}
      inputValue={shown}
      onChangeText={change}
      tintColor={mark?.color}
      rightIcon={MarkIcon && <MarkIcon style={{ color: mark?.color }} />}
      showErrorMessage={hasError}
    />
  );
}
