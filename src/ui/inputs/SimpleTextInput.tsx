import { useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextStyle, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';

import { MessageText, SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { FieldError } from './FieldError';
import { type FieldProps, useField } from './useField';

type Props = FieldProps & {
  /** Counts the characters against `maxLengthFake`, or against `maxLength` while an error shows. */
  showInputValueMaxLength?: boolean;
  maxLengthFake?: number;
  /** Characters that the counter leaves out. */
  maxLengthFakeText?: number;
};

/** A text field under its title. */
export function SimpleTextInput(props: Props) {
  const { colors, inputText } = useTheme().theme;
  const { tagFill } = useAnalytics();
  const [isTagged, setIsTagged] = useState(false);
  const { tagId, editable = true, rightIcon } = props;
  const { text, tintColor, input } = useField(props);
  const type = (next: string) => {
    if (tagId && !isTagged) tagFill(tagId);
    setIsTagged(true);
    input.onChangeText(next);
  };

  const { showInputValueMaxLength: hasCounter = false, maxLength, maxLengthFake = 0 } = props;
  const error = props.showErrorMessage ? props.errorMessage : undefined;
  const counted = Math.max(0, text.length - (props.maxLengthFakeText ?? 0));
  return (
    <View style={[styles.column, props.containerStyle]}>
      <SimpleText
        textContent={props.title}
        fontSize={16}
        fontFamily={fontFamily.simplonMedium}
        style={styles.title}
      />
      <View style={[styles.box, { borderColor: tintColor }, props.inputContainerStyle]}>
        <TextInput
          {...input}
          onChangeText={type}
          aria-label={props['aria-label'] ?? (props.title || props.hint)}
          placeholder={props.hint}
          placeholderTextColor={colors.gray_text}
          selectionColor={colors.gray_text}
          style={[
            styles.input,
            props.multiline && styles.lines,
            { color: editable ? inputText.filledTintColor : inputText.unfilledTintColor },
          ]}
        />
        {rightIcon !== undefined && (
          <View testID={props.rightIconiTestID ?? 'rightIcon'} style={styles.icon}>
            {rightIcon}
          </View>
        )}
      </View>
      <View style={styles.below}>
        <FieldError
          message={error}
          fontSize={14}
          testID={props.erroMessageTextID}
          style={[styles.error, props.containerErrorMessageStyles]}
        />
        {hasCounter && (
          <MessageText
            textContent={error ? `${text.length}/${maxLength}` : `${counted}/${maxLengthFake}`}
            fontSize={14}
            textTestID={props.erroMessageTextID}
            style={styles.counter}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%' },
  title: { marginBottom: 10 },
  box: {
    minHeight: 60,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    paddingRight: 40,
  },
  input: {
    width: '100%',
    minHeight: 58,
    paddingHorizontal: 8,
    fontFamily: fontFamily.simplonRegular,
    fontSize: 14,
    // The border shows where the field is.
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object as TextStyle)),
  },
  lines: { paddingTop: 10, paddingBottom: 10 },
  icon: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center' },
  below: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  error: { flex: 1, paddingTop: 4 },
  counter: { marginTop: 4 },
});
