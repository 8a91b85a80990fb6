import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, TextInput, type TextStyle, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';

import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { FieldError } from './FieldError';
import { type FieldProps, useField } from './useField';

/** A text field whose title rests in it like a placeholder and floats up while the field is in use. */
export function AnimatedTextInput(props: FieldProps & { leftIcon?: ReactNode }) {
  const { colors } = useTheme().theme;
  const { text, isFocused, tintColor, input } = useField(props);
  const isUp = isFocused || text !== '';
  const [progress] = useState(() => new Animated.Value(isUp ? 1 : 0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(progress, { toValue: isUp ? 1 : 0, duration: 200, useNativeDriver }).start();
  }, [isUp, progress]);

  // Title and text share the height of the field, which grows with the system's text size.
  const scale = Math.max(1, useTextScale());
  const float = (up: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [0, up] });
  return (
    <View style={props.containerStyle}>
      <View style={[styles.box, { borderColor: tintColor }, props.inputContainerStyle]}>
        {props.leftIcon !== undefined && <View style={styles.leftIcon}>{props.leftIcon}</View>}
        <Animated.Text
          aria-hidden
          numberOfLines={1}
          style={[
            styles.title,
            props.leftIcon !== undefined && styles.afterIcon,
            { top: 20 * scale, color: colors.gray_placeholder_redesign },
            {
              transform: [
                { translateY: float(-12 * scale) },
                { scale: Animated.add(1, float(-0.2)) },
              ],
            },
          ]}
        >
          {props.title}
        </Animated.Text>
        <TextInput
          {...input}
          aria-label={props['aria-label'] ?? props.title}
          placeholder={isUp ? props.hint : undefined}
          placeholderTextColor={colors.gray_text}
          cursorColor={colors.gray_text}
          selectionColor={colors.gray_text}
          style={[
            styles.input,
            { minHeight: 60 * scale, paddingTop: 20 * scale, color: colors.black },
          ]}
        />
        {props.rightIcon !== undefined && (
          <View testID={props.rightIconiTestID ?? 'rightIcon'} style={styles.icon}>
            {props.rightIcon}
          </View>
        )}
      </View>
      <FieldError
        message={props.showErrorMessage === true && props.errorMessage}
        fontSize={12}
        fontFamily={fontFamily.simplonRegular}
        testID={props.erroMessageTextID}
        style={[styles.error, props.containerErrorMessageStyles]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    paddingHorizontal: 8,
  },
  title: {
    position: 'absolute',
    left: 16,
    right: 16,
    fontFamily: fontFamily.simplonRegular,
    fontSize: 16,
    fontWeight: '500',
    lineHeight: 20,
    transformOrigin: 'left center',
    pointerEvents: 'none',
  },
  input: {
    flex: 1,
    paddingHorizontal: 8,
    paddingBottom: 4,
    fontFamily: fontFamily.simplonRegular,
    fontSize: 16,
    // The border and the title show where one is.
    ...(Platform.OS === 'web' && ({ outlineStyle: 'none' } as object as TextStyle)),
  },
  leftIcon: { width: 24, marginLeft: 8 },
  afterIcon: { left: 48 },
  icon: { marginLeft: 8, marginRight: 7 },
  error: { paddingTop: 2, paddingLeft: 8 },
});
