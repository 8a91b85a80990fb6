/*
 * Draws the addresses that a search found as a scrolling list of touchable rows. Each row formats
 * its own address into two lines, and a press hands those same lines back together with the raw
 * item, so the receiver can draw the address without formatting it again. The list keeps no state:
 * the addresses and the press handler come from its parent.
 */
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';

import { Separator } from '@/ui/atoms/Separator';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';

import type { PartialAddress } from './addressServices';
import { type AddressLines, formatAddress } from './formatAddress';

export type ChosenAddress = AddressLines & { item: PartialAddress };
type Props = {
  addressesList: readonly PartialAddress[];
  onPressItem: (address: ChosenAddress) => void;
};

/**
 * Every field of a `PartialAddress` is optional, so rows are keyed by position; a row should hold
 * no state of its own, since a new result reuses it for another address. With "handled" the first
 * tap reaches a row while the keyboard is up, instead of only closing it.
 */
export const AddressesListOrganism = ({ addressesList, onPressItem }: Props) => (
  <FlatList
    testID="addressesList"
    data={addressesList}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item, index }) => <AddressesListItem {...{ item, index, onPressItem }} />}
    initialNumToRender={10}
    keyboardShouldPersistTaps="handled"
    onScrollBeginDrag={() => Keyboard.dismiss()}
    style={styles.fill}
  />
);

type ItemProps = Pick<Props, 'onPressItem'> & { item: PartialAddress; index: number };

function AddressesListItem({ item, index, onPressItem }: ItemProps) {
  const lines = formatAddress(item);
  return (
    <>
      <Touchable
        testID={`item_${index}`}
        onPress={() => onPressItem({ item, ...lines })}
        style={styles.row}
      >
        <Icon name="location-outline" width={15} />
        <View style={styles.lines}>
          <SimpleText
            textContent={item.streetName}
            fontFamily={fontFamily.openSansBold}
            fontSize={14}
          />
          <SimpleText textContent={lines.addressLineTwo} fontSize={12} />
          <SimpleText textContent={lines.addressLineThree} fontSize={12} />
        </View>
      </Touchable>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 12 },
  lines: { flex: 1, gap: 2 },
});
