/*
 * Sets a key with a colon, its value and the copy button side by side. The button gets the whole
 * row, so no test for a protocol number is made here.
 */
import { StyleSheet, View } from 'react-native';

import { SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { CopyProtocolButton } from './CopyProtocolButton';
import type { KeyValueRow } from './feedbackConfig';

/**
 * `spacing` is the margin below the row; 0 is kept, as the default of 16 replaces undefined only.
 */
type Props = Omit<KeyValueRow, 'style'> & { spacing?: number };

/** A label, its value and, for a protocol number, the copy button on one line. */
export function KeyValueItemV2Row({ spacing = 16, ...row }: Props) {
  const color = useTheme().theme.colors.light_gray_2;
  const text = { color, fontSize: 14, lineHeight: 19.6 };
  return (
    <View style={[styles.line, { marginBottom: spacing }]}>
      <SimpleText {...text} textContent={`${row.keyName}:`} fontFamily={fontFamily.simplonMedium} />
      <View style={styles.value}>
        <SimpleText {...text} textContent={row.value} fontFamily={fontFamily.simplonRegular} />
      </View>
      <CopyProtocolButton row={row} size={18} />
    </View>
  );
}

/**
 * The value may shrink but does not grow: a short one has the button right behind it, a long one
 * gives way to the label and the button.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1, marginLeft: 8 },
});
