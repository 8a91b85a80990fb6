import { StyleSheet } from 'react-native';

import { TextCheckBox } from '@/ui/atoms/TextCheckBox';
import { texts } from '@/ui/texts/texts';

/** The promise that an adult will let the technician in. */
export const AdultCheckBox = (props: { selected: boolean; onPress: () => void }) => (
  <TextCheckBox
    {...props}
    text={texts.getWillBeOverEighteenText()}
    containerStyle={styles.row}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', gap: 12, paddingVertical: 16 },
  text: { flex: 1, marginRight: 0 },
});
