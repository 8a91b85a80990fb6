import type { ReactNode } from 'react';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';

import { WarningRed } from '@/ui/icons/Icon';
import { AnimatedTextInput } from '@/ui/inputs/AnimatedTextInput';
import { FieldError } from '@/ui/inputs/FieldError';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { Paragraph } from '../page/pageTexts';

type Props = {
  label: string;
  value: string;
  onChange: (text: string) => void;
  maxLength: number;
  /** What the counter counts up to, in place of `maxLength`. */
  maxLengthFake?: number;
  /** The signs of a mask, which the counter leaves out. */
  maxLengthFakeText?: number;
  error: boolean;
  errorMessage: string;
  keyboardType?: KeyboardTypeOptions;
  icon?: ReactNode;
};

/** A field with an icon before its text, and its error and a counter below. */
export function TextInputRedesign({ value, maxLength, error, ...props }: Props) {
  const { colors } = useTheme().theme;
  const { maxLengthFake = maxLength, maxLengthFakeText = 0 } = props;
  return (
    <View>
      <AnimatedTextInput
        title={props.label}
        inputValue={value}
        onChangeText={props.onChange}
        // Only a full field is limited: else a pasted text would be cut before the mask has cleaned it.
        maxLength={value.length >= maxLength ? value.length : undefined}
        keyboardType={props.keyboardType}
        tintColor={error ? colors.error : undefined}
        leftIcon={props.icon}
        rightIcon={error ? <WarningRed style={{ color: colors.error }} /> : undefined}
        containerErrorMessageStyles={styles.hidden}
      />
      <View style={styles.below}>
        <FieldError
          message={error && props.errorMessage}
          fontSize={14}
          fontFamily={fontFamily.simplonRegular}
          style={styles.error}
        />
        <Paragraph fontSize={14} lineHeight={18} color={colors.gray_text}>
          {`${Math.max(0, value.length - maxLengthFakeText)}/${maxLengthFake}`}
        </Paragraph>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  below: { flexDirection: 'row', gap: 16, paddingTop: 4, paddingHorizontal: 8 },
  error: { flex: 1 },
});
