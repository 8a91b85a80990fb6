/*
 * Draws a card in a row: one icon, then a column with the styled paragraph and an optional footer.
 * Colours come from the theme unless the caller gives a background.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { Alert, type Drawing, type DrawingProps } from '../icons/Icon';
import { useTheme } from '../theme/theme';
import { StyleText, type StyledPart } from './StyleText';

type Props = Pick<ViewProps, 'onLayout'> & {
  /**
   * Parts for StyleText rather than nodes; left out, they become an empty list. Other elements
   * belong in `footer`.
   */
  children?: StyledPart | readonly StyledPart[];
  /** Stands under the paragraph. */
  footer?: ReactNode;
  /** Drawn with the props of `IconStyle`, in place of `Icon`. */
  svgIcon?: Drawing;
  /**
   * Reaches `svgIcon` alone and is ignored when `Icon` is drawn, which gets its colour from the
   * theme.
   */
  IconStyle?: DrawingProps;
  /**
   * Alert unless another is given; not drawn at all when `svgIcon` is set.
   */
  Icon?: Drawing;
  backgroundColor?: string;
  /**
   * Applied last, so it can override the padding, the corners and even `backgroundColor`.
   */
  customStyle?: StyleProp<ViewStyle>;
};

/** A coloured card with an icon and a paragraph. */
export function AlertInfoPaymentMethod({
  children = [],
  svgIcon: SvgIcon,
  IconStyle,
  Icon = Alert,
  backgroundColor,
  customStyle,
  footer,
  onLayout,
}: Props) {
  const { colors } = useTheme().theme;
  return (
    <View
      onLayout={onLayout}
      style={[styles.card, { backgroundColor: backgroundColor ?? colors.blue_info }, customStyle]}
    >
      {SvgIcon ? <SvgIcon {...IconStyle} /> : <Icon style={{ color: colors.light_black_text }} />}
      <View style={styles.text}>
        <StyleText content={children} customStyle={{ fontSize: 16, lineHeight: 22 }} />
        {footer}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves, so long paragraphs wrap inside the
 * card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: 8, padding: 16 },
  text: { flex: 1, marginHorizontal: 16 },
});
