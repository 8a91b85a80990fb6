/*
 * Stacks the given parts in a left-aligned column, 16 apart; a part that is left out draws nothing
 * and adds no gap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { iconContent?: ReactNode; headerContent?: ReactNode; bodyContent?: ReactNode };

/** Up to three parts below each other. */
export const TextIconBody = ({ iconContent, headerContent, bodyContent }: Props) => (
  <View style={styles.column}>
    {iconContent}
    {headerContent}
    {bodyContent}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', paddingTop: 16, gap: 16 },
});
