import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/theme';

/** The mark of a choice. What is pressed, and speaks, is the row around it. */
export function RadioButtonCustom({ selected = false }: { selected?: boolean }) {
  const { colors } = useTheme().theme;
  const look = selected
    ? { backgroundColor: colors.green }
    : { borderWidth: 3, borderColor: colors.light_gray };
  return (
    <View aria-hidden testID="radioButton" style={[styles.circle, look]}>
      {selected && <Icon testID="checkIcon" name="done" style={{ color: colors.white }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
