/*
 * Draws a count between a minus and a plus sign. The count belongs to the parent: a press just
 * calls back, and the new number returns as a prop. The range is kept by disabling the signs at
 * its ends.
 */
import { Text, View } from 'react-native';

import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

type Props = {
  /** The count. */
  increment: number;
  /** The highest count. */
  listItem?: number;
  /**
   * Called without the new count; the parent works it out.
   */
  onIncrementPress: () => void;
  onDecrementPress: () => void;
};

/**
 * With a limit of 5 the plus is disabled at 5 and the minus at 0, so 0 itself can be reached.
 * Without a limit Infinity keeps the plus enabled. The live region has screen readers announce a
 * changed count.
 */
export function QuantitySelector({ increment, listItem = Infinity, ...props }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Sign name="minus" disabled={increment <= 0} onPress={props.onDecrementPress} />
      <Text testID="quantity" aria-live="polite" style={styles.count}>
        {increment}
      </Text>
      <Sign name="plus" disabled={increment >= listItem} onPress={props.onIncrementPress} />
    </View>
  );
}

/**
 * The name selects both the icon and the spoken label, so the two cannot disagree.
 */
type SignProps = { name: 'minus' | 'plus'; disabled: boolean; onPress: () => void };

/**
 * disabled and onPress go on to the Touchable together, and disabled also greys the icon.
 */
function Sign({ name, ...press }: SignProps) {
  const { light_gray, almost_black } = useTheme().theme.colors;
  return (
    <Touchable {...press} aria-label={spokenTexts[name]} style={useStyles().sign}>
      <Icon name={name} style={{ color: press.disabled ? light_gray : almost_black }} />
    </Touchable>
  );
}

/**
 * The row grows to fill the space beside the sheet's button and is at least 48 high.
 */
const useStyles = themed(({ colors }) => ({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: colors.gray_text,
  },
  sign: { padding: 12 },
  count: { fontFamily: fontFamily.simplonMedium, fontSize: 18, color: colors.almost_black },
}));
