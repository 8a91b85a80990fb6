import type { ReactNode } from 'react';

import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { Touchable } from '@/ui/atoms/Touchable';
import { themed } from '@/ui/theme/theme';

type Props<Item> = {
  /** What is being chosen, for screen readers. */
  label: string;
  data: readonly Item[];
  render: (item: Item) => ReactNode;
  selected?: Item;
  onPress: (item: Item) => void;
  testIdPrefix: string;
  /** Tiles grow beyond it with large type. */
  tileSize: { minWidth: number; minHeight: number };
};

/** A row of tiles that scrolls sideways, of which one can be chosen. */
export function Slider<Item>({ data, selected, testIdPrefix, ...props }: Props<Item>) {
  const styles = useStyles();
  const tiles = data.map((item, index) => ({ item, id: `${testIdPrefix}-${index}` }));
  return (
    <ScrollArea
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={props.label}
      style={styles.slider}
      contentContainerStyle={styles.row}
    >
      {tiles.map(({ item, id }) => (
        <Touchable
          key={id}
          testID={id}
          role="radio"
          aria-checked={item === selected}
          onPress={() => props.onPress(item)}
          style={[styles.tile, props.tileSize, item === selected && styles.chosen]}
        >
          {props.render(item)}
        </Touchable>
      ))}
    </ScrollArea>
  );
}

const useStyles = themed(({ colors }) => ({
  /** Up to the edges of the screen, where a cut tile shows that more follow. */
  slider: { flexGrow: 0, marginHorizontal: -24 },
  row: { gap: 8, paddingHorizontal: 24 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: colors.light_gray,
  },
  chosen: { borderColor: colors.green },
}));
