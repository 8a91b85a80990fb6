import { StyleSheet, Switch, View } from 'react-native';

import { Icon, OutlineEdit } from '../icons/Icon';
import { spokenTexts } from '../texts/spokenTexts';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { Loading } from './Loading';
import { SimpleText } from './texts';
import { Touchable } from './Touchable';

type Props = {
  label: string;
  infoValue?: string;
  /** A spinner takes the place of the row. */
  loading?: boolean;
  /** Shows the button to change the value. */
  onPress?: () => void;
  /** Shows the button to copy the value. */
  onCopy?: () => void;
  /** Shows a switch in place of a value. */
  select?: boolean;
  /** The switch is on. */
  enabled?: boolean;
  /** The switch cannot be moved. */
  deactivated?: boolean;
  /** Told what the switch is asked to become; it moves only when `enabled` does. */
  getStatus?: (isOn: boolean, label: string) => void;
};

/** One piece of the customer's data under its label, or one setting beside it. */
export function UserInfoTile(props: Props) {
  const { label, infoValue, onPress, onCopy, select } = props;
  const { colors } = useTheme().theme;
  if (props.loading) {
    return (
      <View accessible role="progressbar" aria-label={spokenTexts.loading} style={styles.wait}>
        <Loading size={70} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <SimpleText textContent={label} fontSize={12} color={colors.neutral_gray} />
        {!select && <SimpleText textContent={infoValue} fontSize={16} lineHeight={24} />}
      </View>
      {onCopy && (
        <Touchable
          testID={`copy_${label}`}
          aria-label={spokenTexts.copy(label)}
          onPress={onCopy}
          style={styles.copy}
        >
          <Icon name={texts.getContentCopyIconText()} />
        </Touchable>
      )}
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
      {select && <Toggle {...props} />}
    </View>
  );
}

function Toggle({ label, enabled = false, deactivated = false, getStatus }: Props) {
  const { colors } = useTheme().theme;
  const thumbColor = enabled && !deactivated ? colors.green : '#f4f3f4';
  return (
    <Switch
      testID={`switchOption_${label}`}
      aria-label={label}
      value={enabled}
      disabled={deactivated}
      onValueChange={() => getStatus?.(!enabled, label)}
      trackColor={{ true: '#9ee09e', false: colors.gray_text }}
      thumbColor={thumbColor}
      // The browser has a setting of its own for a switch that is on.
      {...{ activeThumbColor: thumbColor }}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  /** The drawings end where the texts of the page do. */
  button: { padding: 14, marginRight: -14 },
  copy: { padding: 10, marginRight: -10 },
  wait: { height: 130, alignItems: 'center', justifyContent: 'center' },
});
