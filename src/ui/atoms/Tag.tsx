/*
 * Draws a short text in a rounded pill that is as wide as its text, up to the width of its parent,
 * where the text is cut with an ellipsis. One `style` serves both the pill and the text.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';

type Props = {
  text?: string;
  /** The colour of the pill. */
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  containerID?: string;
};

/** A pill with a word or two on one line. */
export function Tag({ text, color, style, testID, containerID }: Props) {
  const { colors } = useTheme().theme;
  const {
    color: textColor = colors.black,
    fontSize = 14,
    ...given
  } = StyleSheet.flatten(style) ?? {};
  // Colour, size, face and weight go to the text, the rest to the pill. From `{ color: 'white',
  // margin: 4 }` the text turns white and the pill gets the margin; a `backgroundColor` would
  // override `color`.
  const { fontFamily: face = fontFamily.openSansRegular, fontWeight, ...box } = given;
  return (
    <View testID={containerID} style={[styles.pill, { backgroundColor: color }, box]}>
      <Text
        testID={testID}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={{ color: textColor, fontSize, fontFamily: face, fontWeight }}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: 30,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
});
