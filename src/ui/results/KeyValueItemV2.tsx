/*
 * Puts a key above a line that holds its value and the copy button. The whole row goes to
 * `CopyProtocolButton`, so no test for a protocol number is made here.
 */
import { StyleSheet, View } from 'react-native';

import { SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { CopyProtocolButton } from './CopyProtocolButton';
import type { KeyValueRow } from './feedbackConfig';

type Props = Omit<KeyValueRow, 'style'> & { spacing?: number };

/** A label above its value; a protocol number can be copied. */
export function KeyValueItemV2({ spacing = 16, ...row }: Props) {
  const color = useTheme().theme.colors.light_gray_2;
  // The line height is 1.4 times the font size: 14 × 1.4 = 19.6.
  const text = { color, fontSize: 14, lineHeight: 19.6 };
  return (
    <View style={{ marginBottom: spacing }}>
      <SimpleText {...text} textContent={row.keyName} fontFamily={fontFamily.simplonMedium} />
      <View style={styles.line}>
        <View style={styles.value}>
          <SimpleText {...text} textContent={row.value} fontFamily={fontFamily.simplonRegular} />
        </View>
        <CopyProtocolButton row={row} size={20} />
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the value all the width that the button leaves, which keeps the button at the
 * right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
  value: { flex: 1 },
});
