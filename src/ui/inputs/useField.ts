import {
  type ComponentRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { keepCaret } from '@/core/platform/caret';

import { useTheme } from '../theme/theme';

/** What both text fields take. */
export type FieldProps = Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'contextMenuHidden'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'secureTextEntry'
> & {
  title?: string;
  /** For a title that does not speak for itself. */
  'aria-label'?: string;
  /** Shown in the field while it is empty. */
  hint?: string;
  inputValue?: string;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Reported when a field that holds text is left. */
  tagId?: string;
  /** The colour of the border, in place of the field's own. */
  tintColor?: string;
  rightIcon?: ReactNode;
  errorMessage?: string;
  showErrorMessage?: boolean;
  refTextInput?: RefObject<ComponentRef<typeof TextInput> | null>;
  /** Empties the field, once each time that it turns true. */
  resetInputs?: boolean;
  inputTestID?: string;
  rightIconiTestID?: string;
  erroMessageTextID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  containerErrorMessageStyles?: StyleProp<ViewStyle>;
};

/** The text of a field with its events, its tint, its tag and its reset. */
export function useField(props: FieldProps) {
  const { inputValue, editable = true, refTextInput, resetInputs = false, tagId } = props;
  const { tagFill } = useAnalytics();
  const { filledTintColor, unfilledTintColor } = useTheme().theme.inputText;
  const [typed, setTyped] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const text = inputValue ?? typed;

  const change = (next: string) => {
    keepCaret(next);
    setTyped(next);
    props.onChangeText?.(next);
  };
  const reset = useEffectEvent(() => {
    refTextInput?.current?.clear();
    change('');
  });
  useEffect(() => {
    if (resetInputs) reset();
  }, [resetInputs]);

  return {
    text,
    isFocused,
    tintColor: props.tintColor ?? (text && editable ? filledTintColor : unfilledTintColor),
    input: {
      ref: refTextInput,
      testID: props.inputTestID ?? 'input',
      value: text,
      onChangeText: change,
      onFocus: () => {
        setIsFocused(true);
        props.onFocus?.();
      },
      onBlur: () => {
        if (tagId && text) tagFill(tagId);
        setIsFocused(false);
        props.onBlur?.();
      },
      onSubmitEditing: props.onSubmitEditing,
      returnKeyType: props.returnKeyType,
      editable,
      multiline: props.multiline,
      maxLength: props.maxLength,
      keyboardType: props.keyboardType,
      autoCapitalize: props.autoCapitalize ?? 'none',
      autoComplete: props.autoComplete,
      autoCorrect: props.autoCorrect,
      contextMenuHidden: props.contextMenuHidden,
      secureTextEntry: props.secureTextEntry,
    } satisfies TextInputProps & { ref?: unknown },
  };
}
