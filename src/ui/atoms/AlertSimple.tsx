/*
 * Lays out a ready-made icon and any content side by side in a card, with no theme involved.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'onLayout' | 'testID'> & {
  /**
   * Has no fallback: left out, the card has no fill of its own.
   */
  backgroundColor?: string;
  /**
   * An element, already sized and coloured by the caller; without it the content takes the whole
   * width.
   */
  icon?: ReactNode;
  children?: ReactNode;
};

/** A rounded card with an icon beside its content. */
export const AlertSimple = ({
  backgroundColor,
  icon,
  children,
  testID = 'alertInfoPriceChangeID',
  onLayout,
}: Props) => (
  <View testID={testID} onLayout={onLayout} style={[styles.card, { backgroundColor }]}>
    {icon}
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 16 },
  content: { flex: 1 },
});
