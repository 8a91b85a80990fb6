/*
 * Draws a row as two texts side by side, the key with a colon and a space after it, then the
 * value. The row's own container style comes last in the array and so can override the wrapping
 * layout.
 */
import { View } from 'react-native';

import { SimpleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import type { KeyValueRow } from './feedbackConfig';

/** A label and its value on one line, which wraps when it must. */
export function KeyValueItem({ keyName, value, style }: KeyValueRow) {
  const color = useTheme().theme.colors.light_gray_2;
  return (
    <View style={[{ flexDirection: 'row', flexWrap: 'wrap' }, style?.container]}>
      <SimpleText
        textContent={`${keyName}: `}
        fontFamily={fontFamily.simplonMedium}
        color={color}
      />
      <SimpleText textContent={value} fontFamily={fontFamily.simplonRegular} color={color} />
    </View>
  );
}
