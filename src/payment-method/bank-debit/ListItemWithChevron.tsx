/*
 * Draws one pressable row, with the small subTitle above the larger title and a chevron after
 * them. It holds no state; a press goes straight to handleClick.
 */
import { StyleSheet, View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

type Props = { handleClick: () => void; title: string; subTitle: string; tagId?: string };

export function ListItemWithChevron({ handleClick, title, subTitle, tagId }: Props) {
  const { chevronColor } = useTheme().theme.button.buttonChevron;
  return (
    <Touchable tagId={tagId} onPress={handleClick} style={styles.row}>
      <View style={styles.texts}>
        <SimpleText textContent={subTitle} fontSize={12} />
        <SimpleText textContent={title} fontSize={16} />
      </View>
      <Icon name="chevron-right" style={{ color: chevronColor }} />
    </Touchable>
  );
}

/**
 * The texts take all the width that the chevron leaves, which keeps it at the right edge. As 56 is
 * only a minimum, the row can grow when a text wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: 8, gap: 8 },
  texts: { flex: 1 },
});
