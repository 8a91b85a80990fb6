/*
 * A pressable label with a border and an optional icon, used to show whether something is
 * selected.
 */
import { MessageText } from '@/ui/atoms/texts';
import { Touchable, type TouchableProps } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { themed, useTheme } from '@/ui/theme/theme';

/**
 * Everything a Touchable accepts can be passed as well, such as `onPress` or `testID`.
 */
type Props = TouchableProps & { label: string; selected: boolean; icon?: string };

/**
 * The remaining props are spread before `style`, so a `style` from the caller is replaced by the
 * chip's own.
 */
export function Chip({ label, selected, icon, ...press }: Props) {
  const { colors, requestList } = useTheme().theme;
  const styles = useStyles();
  // This colour reaches the icon alone; for the chip itself, selection shows in the border.
  const color = selected ? colors.light_black_text : requestList.requestFilterShip.iconColor;
  return (
    <Touchable {...press} style={[styles.chip, selected && styles.selected]}>
      <MessageText textContent={label} fontSize={17} style={styles.label} />
      {icon && <Icon name={icon} width={28} style={[styles.icon, { color }]} />}
    </Touchable>
  );
}

const useStyles = themed(({ colors }) => ({
  chip: {
    minHeight: 44,
    maxWidth: '100%',
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.light_gray,
  },
  selected: { borderColor: '#00D318' },
  label: { flexShrink: 1 },
  icon: { marginLeft: -3, marginRight: -8 },
}));
