/*
 * Draws pressable texts that are announced as links, with or without icons. They differ in what
 * reacts to a press: in `Link` it is the title alone, in the two links with icons the whole row.
 * Unless the caller names a colour, it comes from the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon, IconColor, type IconName } from '../icons/Icon';
import { texts } from '../texts/texts';
import { fontFamily as faces } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import type { ButtonProps } from './ButtonBase';
import { MessageText, SimpleText, type SimpleTextProps, SubtitleText } from './texts';
import { Touchable } from './Touchable';

/**
 * The press handler is wrapped, so `SimpleText` receives a function even when the caller gives
 * none, and the text keeps the role of a link. An absent `fontSize` becomes the 16 of
 * `MessageText`.
 */
export function HyperlinkText({
  textDisplay = texts.getMyProfileNoWrapText({ puntuaction: '' }),
  onPress,
  fontSize,
}: {
  textDisplay?: string;
  onPress?: () => void;
  fontSize?: number;
}) {
  const { colors } = useTheme().theme;
  return (
    <MessageText
      textContent={textDisplay}
      color={colors.green}
      fontSize={fontSize}
      onPress={() => onPress?.()}
    />
  );
}

type LinkProps = ButtonProps & {
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

export function Link(props: LinkProps & { textColor?: string }) {
  // What remains in `press` after this goes to the `Touchable`, apart from `textColor`. The icons
  // and `containerStyle` belong to the row around it, so a press on an icon does not run the
  // link's `onPress`.
  const { title, leftIcon, rightIcon, containerStyle, testID = 'link', ...press } = props;
  const { textColor, ...rest } = press;
  const { hyperlink } = useTheme().theme.button;
  return (
    <View style={[styles.row, containerStyle]}>
      {leftIcon}
      <Touchable role="link" testID={testID} hitSlop={12} {...rest} style={styles.shrink}>
        <SubtitleText
          textContent={title}
          fontWeight="600"
          color={textColor ?? hyperlink.textColor}
        />
      </Touchable>
      {rightIcon}
    </View>
  );
}

/**
 * Takes its text as `textContent` instead of `title`. Props are picked by name below, so a new one
 * has no effect until it is passed on there as well.
 */
export function LinkWithIcon(
  props: Omit<ButtonProps, 'title'> &
    Pick<SimpleTextProps, 'textContent' | 'fontSize' | 'textDecorationLine' | 'fontFamily'> & {
      bold?: boolean;
      color?: string;
      iconName?: IconName;
      iconSize?: number;
      marginBottom?: number;
      marginTop?: number;
    },
) {
  const { colors } = useTheme().theme;
  // The colour is used for the text and the icon alike. Text and icon sizes are separate settings,
  // both 16 by default: a larger `fontSize` leaves the icon as it is.
  const { color = colors.green, fontSize = 16, fontFamily = faces.openSansRegular } = props;
  const { iconName = texts.getKeyboardArrowRightIconText(), iconSize = 16 } = props;
  // There is a margin of 28 below unless the caller sets another, 0 included.
  const { marginBottom = 28, marginTop, onPress, testID = 'LinkWithIconTestID', tagId } = props;
  const { textContent, textDecorationLine, bold } = props;
  return (
    <Touchable
      role="link"
      hitSlop={12}
      {...{ onPress, testID, tagId }}
      style={[styles.row, { marginBottom, marginTop }]}
    >
      <SubtitleText
        fontWeight={bold ? 'bold' : '500'}
        {...{ textContent, color, fontSize, fontFamily, textDecorationLine }}
        style={styles.shrink}
      />
      <Icon name={iconName} width={iconSize} style={{ color }} />
    </Touchable>
  );
}

export function LinkWithIconV2(props: LinkProps & { tintColor?: string }) {
  const { title, leftIcon, rightIcon, containerStyle, tintColor, ...press } = props;
  const { hyperlink } = useTheme().theme.button;
  // Goes to the title directly and to the icons through `IconColor`, which encloses them.
  // `containerStyle` comes last on the row and can change the gap of 8.
  const color = tintColor ?? hyperlink.textColor;
  return (
    <Touchable
      role="link"
      testID="linkWithIconV2TestId"
      hitSlop={12}
      {...press}
      style={[styles.row, { gap: 8 }, containerStyle]}
    >
      <IconColor value={color}>
        {leftIcon}
        <SimpleText
          textContent={title}
          color={color}
          fontFamily={faces.simplonMedium}
          fontSize={16}
          style={styles.shrink}
        />
        {rightIcon}
      </IconColor>
    </Touchable>
  );
}

/**
 * `shrink` lets a long title give way and wrap; without it the title could push the icon after it
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  shrink: { flexShrink: 1 },
});
