/*
 * Wraps the app's text field as a password field with an eye button that shows or hides the text.
 * The text itself goes up through `onChangeText`; kept here are just three flags: shown, focused
 * and whether there is text. They decide the masking, the border colour and whether leaving the
 * field is reported.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import type { FieldProps } from '@/ui/inputs/useField';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

type Props = Pick<
  FieldProps,
  | 'inputTestID'
  | 'refTextInput'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'showErrorMessage'
  | 'errorMessage'
> & {
  /**
   * Also names the field in the spoken label of the eye button.
   */
  title: string;
  onChangeText: (text: string) => void;
  /** Reported when the field is left with text in it. */
  tagId: string;
  /**
   * Called whenever the field loses focus, even when it is empty.
   */
  onBlur: () => void;
};

/** Hidden until its eye is pressed. Neither the clipboard nor the keyboard's dictionary gets the text. */
export function PasswordInput({ tagId, onBlur, onChangeText, ...field }: Props) {
  const { colors } = useTheme().theme;
  const { tagFill } = useAnalytics();
  const [isShown, setIsShown] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // Remembers that there is text, not the text, because the blur handler needs no more than that.
  const [hasText, setHasText] = useState(false);
  // Used while there is no error; the error colour takes precedence over focus.
  const border = isFocused ? colors.almost_black : colors.checkbox_border_grey;
  return (
    <SimpleTextInput
      {...field}
      hint={texts.getPasswordText()}
      secureTextEntry={!isShown}
      contextMenuHidden
      autoComplete="off"
      autoCorrect={false}
      tintColor={field.showErrorMessage ? colors.error : border}
      erroMessageTextID="ErrorPassword"
      onChangeText={(text) => {
        setHasText(text !== '');
        onChangeText(text);
      }}
      onFocus={() => setIsFocused(true)}
      onBlur={() => {
        // The flag is up to date here because each change of the text has set it.
        setIsFocused(false);
        if (hasText) tagFill(tagId);
        onBlur();
      }}
      rightIcon={
        <Touchable
          aria-label={(isShown ? spokenTexts.hide : spokenTexts.show)(field.title)}
          onPress={() => setIsShown(!isShown)}
          style={styles.eye}
        >
          <Icon name={isShown ? 'eye' : 'eye-off'} style={{ color: colors.gray_text }} />
        </Touchable>
      }
    />
  );
}

/**
 * The padding enlarges the area that can be pressed, and the negative margin moves the icon back
 * towards the edge.
 */
const styles = StyleSheet.create({ eye: { padding: 10, marginRight: -14 } });
