/*
 * Dresses a few shared pressables as the app's buttons. The older kinds choose a type and colours
 * for `ButtonBase`, those ending in V2 mostly hand finished styles to `PlainButton`, and the round
 * button and the menu row are built on `Touchable` directly. Colours come from the theme on each
 * render, and callers may replace some of them. The order in which props are spread decides
 * whether the caller or the default wins.
 */
import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '../icons/Icon';
import { fontFamily as faces } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { ButtonBase, type ButtonProps, type ButtonType, PlainButton } from './ButtonBase';
import { MessageText, SimpleText } from './texts';
import { Touchable } from './Touchable';

type WithState = ButtonProps & { disabled?: boolean; icon?: ReactNode };

/** The colours of one of the theme's buttons, as `ButtonBase` takes them. */
function useButtonColors(name: 'primary' | 'secondary' | 'outlinedBlackWhite' | 'cancel') {
  // A hook, so it must run on every render of its caller. The theme entry needs both an enabled
  // and a disabled state.
  const { enabled, disabled } = useTheme().theme.button[name];
  return {
    color: enabled.backgroundColor,
    textColor: enabled.textColor,
    disabledColor: disabled.backgroundColor,
    disabledTextColor: disabled.textColor,
  };
}

export function ButtonPrimary(
  props: WithState & {
    width?: DimensionValue;
    disabledColor?: string;
    disabledTextColor?: string;
    customTitleStyle?: StyleProp<TextStyle>;
  },
) {
  const colors = useButtonColors('primary');
  // Defaults in destructuring also replace an explicit undefined, which a plain spread of the
  // props would let through. That is why `disabledColors` is spread last:
  // `disabledColor={undefined}` still ends as the theme's colour.
  const { disabledColor = colors.disabledColor } = props;
  const { disabledTextColor = colors.disabledTextColor } = props;
  const disabledColors = { disabledColor, disabledTextColor };
  return (
    <ButtonBase testID="buttonPrimary" type="solid" {...colors} {...props} {...disabledColors} />
  );
}

/**
 * The type is set after the props, so that a `type` passed as undefined still gives 'outline'.
 */
export const ButtonSecondary = (props: WithState & { type?: ButtonType }) => (
  <ButtonBase
    testID="buttonSecondary"
    {...useButtonColors('secondary')}
    {...props}
    type={props.type ?? 'outline'}
  />
);

export function ButtonHyperLink(
  props: WithState & { textColor?: string; disabledTextColor?: string },
) {
  const { button, colors } = useTheme().theme;
  // Both text colours are settled here and spread after the props, so an undefined from the caller
  // cannot wipe out the theme's colour.
  const { textColor = button.hyperlink.textColor, disabledTextColor = colors.gray_text } = props;
  const textColors = { textColor, disabledTextColor };
  return <ButtonBase testID="buttonHyperLink" type="clear" {...props} {...textColors} />;
}

/** Stays red when disabled, and sends no tag. */
export const ButtonRed = (
  props: Omit<WithState, 'tagId'> & {
    width?: DimensionValue;
    customTitleStyle?: StyleProp<TextStyle>;
  },
) => <ButtonBase testID="ButtonRed" type="red" {...useButtonColors('cancel')} {...props} />;

/**
 * The caller's props come last and win over the text colour set here, while `type` has its default
 * from the parameter.
 */
export function ButtonYellow({ type = 'yellow', ...props }: ButtonProps & { type?: ButtonType }) {
  const { button } = useTheme().theme;
  return (
    <ButtonBase
      testID="buttonYellow"
      type={type}
      textColor={button.yellow.textColor}
      customTitleStyle={styles.capitals}
      {...props}
    />
  );
}

/**
 * Outlined as `ButtonSecondary` is by default, but in the colours of 'outlinedBlackWhite'. A
 * `borderWidth` goes through to `ButtonBase` with the other props.
 */
export const ButtonBlack = (props: WithState & { borderWidth?: number }) => (
  <ButtonBase
    testID="buttonSecondary"
    type="outline"
    {...useButtonColors('outlinedBlackWhite')}
    {...props}
  />
);

/**
 * The two custom colours are taken out of the props, so `PlainButton` receives them only as
 * finished styles.
 */
export function ButtonPrimaryV2({
  customTextColor,
  customButtonColor,
  ...props
}: WithState & { customTextColor?: string; customButtonColor?: string }) {
  const { button, colors } = useTheme().theme;
  const { enabled } = button.primary;
  const fill = customButtonColor ?? enabled.backgroundColor;
  // The disabled state beats the custom colours: with `customButtonColor="red"` and `disabled`,
  // the fill is `gray_disabled_redesign`, not red.
  const [backgroundColor, color] = props.disabled
    ? [colors.gray_disabled_redesign, colors.gray_text]
    : [fill, customTextColor ?? enabled.textColor];
  return (
    <PlainButton
      testID="buttonPrimary"
      {...props}
      style={[styles.below, { backgroundColor }]}
      titleStyle={{ color, fontFamily: faces.simplonBold }}
    />
  );
}

export function ButtonHyperLinkV2({
  customTextColor,
  customButtonStyle,
  ...props
}: Omit<WithState, 'icon'> & {
  customTextColor?: string;
  customButtonStyle?: StyleProp<ViewStyle>;
}) {
  const { button, colors } = useTheme().theme;
  // As in `ButtonPrimaryV2`, a disabled button turns grey whatever `customTextColor` says.
  // `customButtonStyle` stands last in the style list, so it can change the margin and the minimum
  // height of 48.
  const color = props.disabled ? colors.gray_text : (customTextColor ?? button.hyperlink.textColor);
  return (
    <PlainButton
      testID="buttonHyperLink"
      {...props}
      style={[styles.below, { minHeight: 48 }, customButtonStyle]}
      titleStyle={{ color }}
    />
  );
}

export function ButtonOutlineV2({ tintColor, ...props }: ButtonProps & { tintColor?: string }) {
  const { hyperlink } = useTheme().theme.button;
  // One colour serves both the border and the title, so a `tintColor` changes them together.
  const color = tintColor ?? hyperlink.textColor;
  return (
    <PlainButton {...props} style={{ borderWidth: 2, borderColor: color }} titleStyle={{ color }} />
  );
}

/** A round button over its caption. A press on the caption acts without a tag. */
export function ButtonWithIconV2({
  title,
  color,
  icon,
  onPress,
  testID = 'ButtonWithIconV2',
  tagId,
}: ButtonProps & { color?: string; icon?: ReactNode }) {
  // The round button already carries the title as its label. The caption is therefore hidden from
  // screen readers and skipped by the Tab key, or the same action would be met twice.
  const { borderColor } = useTheme().theme.button.ButtonWithIconV2;
  return (
    <View style={styles.stack}>
      <Touchable
        aria-label={title}
        {...{ onPress, testID, tagId }}
        style={[styles.round, { borderColor }]}
      >
        {icon}
      </Touchable>
      <Touchable aria-hidden tabIndex={-1} onPress={onPress}>
        <SimpleText textContent={title} fontFamily={faces.simplonMedium} color={color} />
      </Touchable>
    </View>
  );
}

/** A row of a menu, with a line under it. */
export function ButtonWithDivider<Item extends { title: string }>({
  item,
  handleClick,
  buttonId = 'buttonWithDivider',
}: {
  item: Item;
  /**
   * Receives the whole item, not just its title, so the caller can keep further fields on it for
   * the handler.
   */
  handleClick: (item: Item) => void;
  buttonId?: string;
}) {
  // The tag is made from the title, so the item 'pagar conta' sends 'btn_pagar conta'. Changing a
  // title changes its tag too.
  const { button, chat } = useTheme().theme;
  return (
    <Touchable
      testID={buttonId}
      tagId={`btn_${item.title}`}
      onPress={() => handleClick(item)}
      style={[styles.menuRow, { borderBottomColor: chat.dividerColor }]}
    >
      <MessageText textContent={item.title} fontWeight="400" style={styles.menuText} />
      <Icon
        name="chevron-right"
        width={32}
        style={{ color: button.primary.enabled.backgroundColor }}
      />
    </Touchable>
  );
}

/**
 * `capitals` alters only how the title is drawn; the string stays as it was, and the tests find
 * the yellow button by 'Pagar conta'. The radius of `round` exceeds half its side of 88, which
 * makes a full circle. `menuText` takes the free width and so pushes the chevron to the end of the
 * row.
 */
const styles = StyleSheet.create({
  capitals: {
    fontFamily: faces.simplonRegular,
    fontSize: 18,
    textTransform: 'uppercase',
    width: '100%',
  },
  below: { marginBottom: 8 },
  stack: { alignItems: 'center', gap: 12 },
  round: {
    width: 88,
    height: 88,
    borderRadius: 56,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  menuRow: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 2,
  },
  menuText: { flex: 1, paddingVertical: 11 },
});
