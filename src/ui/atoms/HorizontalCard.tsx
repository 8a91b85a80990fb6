/*
 * Lays out a warning with an icon and a title in one row and a message below them. The colours and
 * fonts fall back to the orange of the theme and the medium face when the caller leaves them out.
 * One colour serves both texts, while the icon has its own.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '../icons/Icon';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { MessageText } from './texts';

type Props = {
  title?: string;
  titleFontFamily?: string;
  message?: string;
  messageFontFamily?: string;
  /** Colours the title, too. */
  messageColor?: string;
  /**
   * A string is the name of an icon and takes `iconSize` and `iconColor`; an element is drawn as
   * it comes, without either of them.
   */
  icon?: string | ReactElement;
  iconColor?: string;
  /**
   * The message does not follow this size: its left margin is fixed at 40, the default 24 plus the
   * gap of 16. With 32 the title would start at 48.
   */
  iconSize?: number;
  /** Laid over the row of icon and title. */
  style?: StyleProp<ViewStyle>;
};

/** An orange card that warns. */
export function HorizontalCard({ icon = 'warning', iconSize = 24, ...props }: Props) {
  const { colors } = useTheme().theme;
  const { messageColor = colors.orange_dark, iconColor = colors.orange_dark } = props;
  const { titleFontFamily = fontFamily.simplonMedium } = props;
  const { messageFontFamily = fontFamily.simplonMedium } = props;
  return (
    <View style={[styles.card, { backgroundColor: colors.orange_peach_dark }]}>
      <View style={[styles.title, props.style]}>
        {typeof icon === 'string'
          ? icon !== '' && <Icon name={icon} width={iconSize} style={{ color: iconColor }} />
          : icon}
        <MessageText
          textContent={props.title}
          color={messageColor}
          fontFamily={titleFontFamily}
          style={styles.shrink}
        />
      </View>
      <MessageText
        textContent={props.message}
        color={messageColor}
        fontFamily={messageFontFamily}
        style={styles.message}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, padding: 16, boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.2)' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  shrink: { flexShrink: 1 },
  /** Under the title, which stands beside an icon of 24. */
  message: { marginTop: 4, marginLeft: 40, marginRight: 16 },
});
