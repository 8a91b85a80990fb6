/*
 * Lists options as rows in a bottom sheet and reports the one that is pressed. A press first
 * closes the sheet through its ref, and `onChoose` runs only if that call answers true. The footer
 * is part of the list and scrolls with it.
 */
import type { ReactElement, RefObject } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Separator } from '../atoms/Separator';
import { MessageText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { fontFamily } from '../theme/fonts';
import { BottomSheetDialog } from './BottomSheetDialog';
import type { SheetRef } from './Sheet';

type Props<Option> = {
  refRBSheet: RefObject<SheetRef | null>;
  /** What is being chosen, for screen readers. */
  label: string;
  options: readonly Option[];
  /**
   * Its result is both the visible text and, through the row's default, the test id.
   */
  textOf: (option: Option) => string;
  onChoose: (option: Option) => void;
  footer?: ReactElement;
  height?: number;
};

/** The choices of a drop-down, in a sheet that closes with the first that is pressed. */
export function OptionSheet<Option>(props: Props<Option>) {
  const { refRBSheet, label, options, textOf, onChoose, footer, height = 375 } = props;
  // `close` answers false when the sheet is closing already, so a quick press on a second row
  // chooses nothing. `onChoose` runs at once, while the sheet is still moving away. Keys are
  // positions, so equal options may appear twice.
  return (
    <BottomSheetDialog refRBSheet={refRBSheet} height={height} label={label} hasOwnScroll>
      <FlatList
        data={options}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <>
            <OptionRow
              title={textOf(item)}
              onPress={() => refRBSheet.current?.close() && onChoose(item)}
            />
            <Separator />
          </>
        )}
        ListFooterComponent={footer}
        keyboardShouldPersistTaps="handled"
      />
    </BottomSheetDialog>
  );
}

type RowProps = { title: string; onPress: () => void; color?: string; testID?: string };

/**
 * A row titled "Casa" gets the test id `item_Casa`; rows with the same title share one unless
 * `testID` is given.
 */
export const OptionRow = ({ title, onPress, color, testID = `item_${title}` }: RowProps) => (
  <Touchable testID={testID} onPress={onPress} style={styles.row}>
    <MessageText textContent={title} fontFamily={fontFamily.openSansSemiBold} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({ row: { minHeight: 75, justifyContent: 'center' } });
