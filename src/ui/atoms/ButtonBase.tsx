/*
 * Draws the app's buttons in two layers. PlainButton lays out title and icon inside a Touchable
 * and takes its styles as given. ButtonBase works out those styles from a named look, the theme
 * and the disabled state, then hands everything else on to PlainButton.
 */
import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { IconColor } from '../icons/Icon';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import type { Theme } from '../theme/themes';
import { Touchable } from './Touchable';

export type ButtonProps = {
  title?: string;
  onPress?: () => void;
  /** Reported as a click before `onPress` runs. */
  tagId?: string;
  testID?: string;
};
type PlainButtonProps = ButtonProps & {
  disabled?: boolean;
  icon?: ReactNode;
  iconRight?: boolean;
  iconContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A title with an icon before or after it. The button grows when the text is large. */
export function PlainButton({ title, icon, iconRight, ...props }: PlainButtonProps) {
  // What remains in `press`, such as `onPress`, `tagId`, `testID` and `disabled`, goes to
  // Touchable untouched.
  const { iconContainerStyle, style, titleStyle, ...press } = props;
  // `Boolean` keeps an empty value such as 0 from being drawn, since a bare number outside a Text
  // is an error in React Native. The style is flattened because it may be a nested list, and the
  // icon is offered the title's final colour.
  const iconBox = Boolean(icon) && (
    <IconColor value={StyleSheet.flatten(titleStyle)?.color}>
      <View style={iconContainerStyle}>{icon}</View>
    </IconColor>
  );
  return (
    <Touchable {...press} style={[styles.button, style]}>
      {!iconRight && iconBox}
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      {iconRight && iconBox}
    </Touchable>
  );
}

/**
 * Gets the colour already chosen for the enabled or disabled state. A look may ignore its
 * arguments: `red` takes its fill from the theme, so it looks the same when disabled.
 */
type Look = (color: string | undefined, borderWidth: number, theme: Theme) => ViewStyle;
const filled: Look = (color) => ({ backgroundColor: color });
const looks = {
  solid: filled,
  clear: filled,
  // Without a colour the border is still there, in the platform's default colour.
  outline: (color, borderWidth) => ({ borderWidth, borderColor: color }),
  noOutline: (_, __, { colors }) => ({ backgroundColor: colors.transparent }),
  yellow: (_, __, { button }) => ({ backgroundColor: button.yellow.backgroundColor }),
  red: (_, __, { colors }) => ({ backgroundColor: colors.light_red }),
  withIcon: (_, __, { colors }) => ({
    borderWidth: 1,
    borderColor: colors.with_icon_border,
    boxShadow: '13px 1px 2px rgba(0, 0, 0, 0.05)',
    justifyContent: 'space-between',
  }),
  // Fixed at 3 wide whatever `borderWidth` says, and its corners replace the 32 of the base style.
  withIconV2: (color) => ({ borderWidth: 3, borderColor: color, borderRadius: 4 }),
} satisfies Record<string, Look>;
/**
 * Taken from the table's keys, so a new look is added there alone; `satisfies` checks the entries
 * without widening the keys to string.
 */
export type ButtonType = keyof typeof looks;

/**
 * `style` and `titleStyle` are left out because ButtonBase builds both itself; callers adjust the
 * title through `customTitleStyle`.
 */
type ButtonBaseProps = Omit<PlainButtonProps, 'style' | 'titleStyle'> & {
  type?: ButtonType;
  /** Chooses the look in place of `type`. */
  styleType?: ButtonType;
  /** The fill, or the border of an outlined button. */
  color?: string;
  /**
   * Replaces `color` while disabled, with no fallback to it: left out, a look that uses the colour
   * gets undefined.
   */
  disabledColor?: string;
  textColor?: string;
  disabledTextColor?: string;
  width?: DimensionValue;
  borderWidth?: number;
  /**
   * Comes after the text colour, so a colour in here wins, even when the button is disabled.
   */
  customTitleStyle?: StyleProp<TextStyle>;
};

export function ButtonBase({ title = '', disabled = false, ...props }: ButtonBaseProps) {
  const { theme } = useTheme();
  const { color, disabledColor, textColor, disabledTextColor, customTitleStyle, ...rest } = props;
  // `styleType` falls back to `type`. Both are taken out here, so neither reaches PlainButton.
  const { type, styleType = type, width = '100%', borderWidth = 2, ...others } = rest;
  // With neither type given, `look` is undefined and the button keeps just the base style and its
  // width.
  const look = styleType && looks[styleType](disabled ? disabledColor : color, borderWidth, theme);
  // `testID` stands before the spread so that a caller's own replaces it. Only the first letter is
  // raised: `enviar agora` becomes `Enviar agora`, and an empty title stays empty.
  return (
    <PlainButton
      testID="button"
      {...others}
      disabled={disabled}
      title={title.charAt(0).toUpperCase() + title.slice(1)}
      style={[{ width }, look]}
      titleStyle={[{ color: disabled ? disabledTextColor : textColor }, customTitleStyle]}
    />
  );
}

/**
 * `minHeight` lets the button grow with its title, and `flexShrink` makes a long title wrap
 * instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  title: {
    fontFamily: fontFamily.simplonMedium,
    fontSize: 16,
    textAlign: 'center',
    flexShrink: 1,
  },
});
