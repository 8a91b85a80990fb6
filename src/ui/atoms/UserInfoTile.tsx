import { StyleSheet, View } from 'react-native';

import { OutlineEdit } from '../icons/Icon';
import { spokenTexts } from '../texts/spokenTexts';
import { useTheme } from '../theme/theme';
import { SimpleText } from './texts';
import { Touchable } from './Touchable';

type Props = {
  label: string;
  infoValue?: string;
  /** Shows the button to change the value. */
  onPress?: () => void;
};

/** One piece of the customer's data under its label. */
export function UserInfoTile({ label, infoValue, onPress }: Props) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <SimpleText textContent={label} fontSize={12} color={colors.neutral_gray} />
        <SimpleText textContent={infoValue} fontSize={16} lineHeight={24} />
      </View>
      {onPress && (
        <Touchable
          testID={`change_${label}`}
          aria-label={spokenTexts.change(label)}
          onPress={onPress}
          style={styles.button}
        >
          <OutlineEdit width={16} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  /** The drawing ends where the texts of the page do. */
  button: { padding: 14, marginRight: -14 },
});
