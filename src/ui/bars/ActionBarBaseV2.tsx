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
      <View style={styles.title}>
        <SimpleText
          role="heading"
          textContent={title}
          fontFamily={fontFamily.simplonRegular}
          fontSize={fontSize.h3}
          textAlign="center"
        />
      </View>
      <View>{left}</View>
      <View>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
