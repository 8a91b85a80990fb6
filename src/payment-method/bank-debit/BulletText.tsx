/*
 * Passes the same text properties to the bullet and the paragraph, so both share size, line height
 * and colour.
 */
import { StyleSheet, View } from 'react-native';

import { SimpleText, type SimpleTextProps } from '@/ui/atoms/texts';

/** A paragraph behind a bullet. */
export const BulletText = (props: SimpleTextProps) => (
  <View style={styles.row}>
    <SimpleText {...props} textContent="•" />
    <SimpleText {...props} style={styles.text} />
  </View>
);

/**
 * Shrinking lets a long paragraph wrap beside the bullet.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  text: { flexShrink: 1 },
});
