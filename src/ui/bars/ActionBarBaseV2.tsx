/*
 * Lays out a bar as a row of three: a left slot, a heading and a right slot. The caller fills the
 * slots, and the style sheet gives both the same share of the free width, which centres the
 * heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleText } from '../atoms/texts';
import { fontFamily, fontSize } from '../theme/fonts';

/** The title stays in the middle of the screen, whatever stands at its sides. */
export function ActionBarBaseV2({
  title,
  testID = 'actionbarV2',
  left,
  right,
}: {
  title?: string;
  testID?: string;
  left?: ReactNode;
  right?: ReactNode;
}) {
  return (
    <View testID={testID} style={styles.bar}>
      <View style={[styles.side, styles.start]}>{left}</View>
      <SimpleText
        role="heading"
        textContent={title}
        fontFamily={fontFamily.simplonRegular}
        fontSize={fontSize.h3}
        textAlign="center"
        style={styles.title}
      />
      <View style={[styles.side, styles.end]}>{right}</View>
    </View>
  );
}

/**
 * On a bar 360 wide the sides keep at least 32 each, so a long title shrinks to 296 at most.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 20, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, minWidth: 32 }, // equally wide, whatever they hold
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  title: { flexShrink: 1 },
});
