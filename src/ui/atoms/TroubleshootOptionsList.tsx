import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ScrollArea } from './ScrollArea';
import { TroubleshootTile, type TroubleshootTileProps } from './TroubleshootTile';

export type OptionsListProps = Pick<TroubleshootTileProps, 'disabled' | 'iconColor'> & {
  /** What a tile says itself wins over what the row says for all. */
  tiles: readonly TroubleshootTileProps[];
  propStyles?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
  /** The margin of the page, in a row that scrolls from edge to edge. */
  inset?: number;
  isSelectable?: boolean;
  initialSelected?: string;
  onChangeSelect?: (selectionID: string | undefined, title: string) => void;
  /** Draws each tile in place of the square one. */
  Tile?: ComponentType<TroubleshootTileProps>;
};

/** A row of large tiles to choose from. */
export function TroubleshootOptionsList({ Tile = TroubleshootTile, ...props }: OptionsListProps) {
  const { tiles, disabled, iconColor, isSelectable = false } = props;
  const [selected, setSelected] = useState(props.initialSelected);
  function select(selectionID: string | undefined, title: string) {
    setSelected(selectionID);
    props.onChangeSelect?.(selectionID, title);
  }
  return (
    <View style={[styles.row, props.propStyles]}>
      <ScrollArea
        horizontal
        showsHorizontalScrollIndicator={false}
        testID="fixoraTileScroll"
        style={styles.scroll}
        contentContainerStyle={{ paddingHorizontal: props.inset }}
      >
        {tiles.map((tile, index) => (
          <Tile
            key={tile.title}
            testID={tile.title}
            {...{ disabled, iconColor }}
            wasSelected={isSelectable && selected !== undefined && selected === tile.selectionID}
            changeSelected={isSelectable ? select : undefined}
            {...tile}
            containerStyle={[{ marginStart: index === 0 ? 0 : 16 }, props.tileStyle]}
          />
        ))}
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 152 }, scroll: { flexGrow: 0 } });
