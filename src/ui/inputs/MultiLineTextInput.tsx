import {
  type ComponentRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
} from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';

import { SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { themed, useTheme } from '../theme/theme';

type Props = Pick<
  TextInputProps,
  | 'placeholder'
  | 'onChangeText'
  | 'maxLength'
  | 'keyboardType'
  | 'numberOfLines'
  | 'editable'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'testID'
  | 'aria-label'
> & {
  /** The caller owns the text. */
  inputValue: string;
  title?: string;
  refTextInput?: RefObject<ComponentRef<typeof TextInput> | null>;
  /** The field is emptied each time this turns true. */
  resetInputs?: boolean;
  onBlur?: () => void;
  rightIcon?: ReactNode;
  /** Below the field, spread to both ends. */
  hintMessages?: string[];
  tagId?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
};

export function MultiLineTextInput(props: Props) {
  const { inputValue, title, refTextInput, resetInputs = false, onBlur, ...field } = props;
  const { rightIcon, hintMessages = [], tagId, containerStyle, textInputStyle, ...input } = field;
  const { tagFill } = useAnalytics();
  const { inputText, colors, multiLineTextInput } = useTheme().theme;
  const styles = useStyles();

  const empty = useEffectEvent(() => {
    refTextInput?.current?.clear();
    input.onChangeText?.('');
  });
  useEffect(() => {
    if (resetInputs) empty();
  }, [resetInputs]);

  const borderColor = inputValue ? inputText.filledTintColor : inputText.unfilledTintColor;
  return (
    <View style={containerStyle}>
      <SimpleText
        textContent={title}
        fontFamily={fontFamily.openSansSemiBold}
        fontSize={16}
        style={styles.title}
      />
      <View style={[styles.field, { borderColor }]}>
        <TextInput
          ref={refTextInput}
          multiline
          numberOfLines={2}
          autoCapitalize="none"
          aria-label={title ?? input.placeholder}
          cursorColor={colors.gray_text}
          selectionColor={colors.gray_text}
          placeholderTextColor={colors.gray_text}
          {...input}
          value={inputValue}
          onBlur={() => {
            if (tagId && inputValue) tagFill(tagId);
            onBlur?.();
          }}
          style={[styles.input, textInputStyle]}
        />
        {rightIcon}
      </View>
      <View style={styles.hints}>
        {hintMessages.map((hint) => (
          <View key={hint}>
            <SimpleText textContent={hint} fontSize={14} color={multiLineTextInput.hintTextColor} />
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  title: { marginBottom: 10 },
  field: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 4 },
  input: {
    flex: 1,
    padding: 12,
    textAlignVertical: 'top',
    fontFamily: fontFamily.openSansRegular,
    fontSize: 16,
    color: colors.almost_black,
  },
  hints: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 30,
    marginTop: 8,
  },
}));
