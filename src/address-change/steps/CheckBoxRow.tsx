/*
 * Restyles `TextCheckBox`: `row-reverse` swaps its parts so the box leads, and `flex: 1` gives the
 * text the remaining width.
 */
import { StyleSheet } from 'react-native';

import { TextCheckBox } from '@/ui/atoms/TextCheckBox';

type Props = { text: string; selected: boolean; onPress: () => void };

/** A box before its text. */
export const CheckBoxRow = (props: Props) => (
  <TextCheckBox {...props} containerStyle={styles.row} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', gap: 12, minHeight: 44 },
  text: { flex: 1, marginRight: 0 },
});
