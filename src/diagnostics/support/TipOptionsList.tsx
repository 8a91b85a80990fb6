import { StyleSheet } from 'react-native';

import { useTheme } from '@/hooks';
import { MessageText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { type OptionsListProps, TroubleshootOptionsList } from '@/ui/atoms/TroubleshootOptionsList';
import type { TroubleshootTileProps } from '@/ui/atoms/TroubleshootTile';
import { Icon } from '@/ui/icons/Icon';

/** A row of low tiles, each with its icon beside its title. */
export const TipOptionsList = (props: Pick<OptionsListProps, 'tiles' | 'inset' | 'iconColor'>) => (
  <TroubleshootOptionsList {...props} Tile={TipsTile} propStyles={styles.row} />
);

function TipsTile({
  title,
  icon,
  iconColor,
  onPress,
  testID,
  containerStyle,
}: TroubleshootTileProps) {
  const { tipsTile, defaultBackground } = useTheme().theme;
  const look = { borderColor: tipsTile.borderColor, backgroundColor: defaultBackground };
  return (
    <Touchable {...{ testID, onPress }} style={[styles.tile, look, containerStyle]}>
      {icon && <Icon name={icon} width={30} style={{ color: iconColor }} />}
      <MessageText textContent={title} fontSize={14} lineHeight={20} color={tipsTile.textColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 0 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 2,
    borderRadius: 8,
  },
});
