import { StyleSheet, View } from 'react-native';

import { useTheme } from '../theme/theme';

type Props = {
  selected?: boolean;
  /** The ring is grey instead of green. */
  selectedInvertColor?: boolean;
};

/** A ring, with a dot when it is chosen. What is pressed, and speaks, is the row around it. */
export function SimpleRadioButton({ selected = false, selectedInvertColor = false }: Props) {
  const { colors } = useTheme().theme;
  const borderColor = selectedInvertColor ? colors.gray_mid_accent : colors.green;
  return (
    <View aria-hidden testID="simpleRadioButton" style={[styles.ring, { borderColor }]}>
      {selected && <View style={[styles.dot, { backgroundColor: colors.green }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
