import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollArea } from '../atoms/ScrollArea';
import { MessageText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { Icon } from '../icons/Icon';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { themed, useTheme } from '../theme/theme';

export type DropDownItem<Value = unknown> = { label: string; value: Value };

type HeaderProps = {
  onPress: () => void;
  /** The text of the choice. */
  chosen?: string;
  placeholder?: string;
  label?: string;
  icon?: string;
  isOpen?: boolean;
  testID?: string;
};

/** The closed box. */
function DropDownHeader(props: HeaderProps) {
  const { onPress, chosen, placeholder, label, isOpen, testID = 'dropDownHeader' } = props;
  const { icon = texts.getArrowDropDownIconText() } = props;
  const { colors, dropdown } = useTheme().theme;
  const { borderColor, borderColorSelected } = dropdown.header;
  const text = { fontFamily: fontFamily.simplonRegular, lineHeight: undefined };
  return (
    <Touchable
      testID={testID}
      aria-expanded={isOpen}
      onPress={onPress}
      style={[
        styles.header,
        { borderColor: chosen ? borderColorSelected : borderColor },
        isOpen && styles.openHeader,
      ]}
    >
      <View style={styles.headerTexts}>
        {chosen && label && (
          <MessageText
            {...text}
            textContent={label}
            fontSize={10}
            color={colors.gray_neutral_dark}
          />
        )}
        <MessageText
          {...text}
          textContent={chosen || placeholder}
          fontSize={14}
          color={chosen ? colors.black_neutral : colors.gray_neutral_dark}
        />
      </View>
      <Icon name={icon} style={{ color: colors.gray_neutral_dark }} />
    </Touchable>
  );
}

type ContentProps<Item> = {
  items: readonly Item[];
  chosen?: Item;
  onPressItem: (item: Item) => void;
};

/** The open list. It makes room for itself: laid over its neighbours, it would lie under those that are drawn later. */
export function DropDownContent<Item extends DropDownItem>(props: ContentProps<Item>) {
  const themedStyles = useStyles();
  return (
    <ScrollArea
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      testID="reason_scrollview_testID"
      role="radiogroup"
      style={[styles.content, themedStyles.content]}
    >
      {props.items.map((item, index) => (
        <Touchable
          key={item.label}
          role="radio"
          aria-checked={item === props.chosen}
          testID={item.label}
          onPress={() => props.onPressItem(item)}
          style={[styles.item, index > 0 && themedStyles.dividedItem]}
        >
          <MessageText textContent={item.label} />
        </Touchable>
      ))}
    </ScrollArea>
  );
}

type Props<Item> = {
  /** Without any, the box is a button that calls `onPressHeader`. */
  items?: readonly Item[];
  /** The value of the first choice. */
  selected?: unknown;
  /** Always shown as the choice. */
  preselected?: string;
  onSelectionChange?: (item: Item) => void;
  onPressHeader?: () => void;
  placeholder?: string;
  label?: string;
  testID?: string;
};

export function DropDown<Item extends DropDownItem>({ items = [], ...props }: Props<Item>) {
  const { placeholder = texts.getSelectText(), preselected, label, testID } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState(() => items.find(({ value }) => value === props.selected));

  const pick = (item: Item) => {
    setIsOpen(false);
    if (item === chosen) return;
    setChosen(item);
    props.onSelectionChange?.(item);
  };
  return (
    <View>
      <DropDownHeader
        onPress={() => (items.length > 0 ? setIsOpen(!isOpen) : props.onPressHeader?.())}
        chosen={preselected || chosen?.label}
        icon={isOpen ? texts.getChevronUpIconText() : texts.getChevronDownIconText()}
        {...{ placeholder, label, testID, isOpen }}
      />
      {isOpen && <DropDownContent items={items} chosen={chosen} onPressItem={pick} />}
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  content: { borderColor: colors.almost_black, backgroundColor: colors.surface },
  dividedItem: { borderTopWidth: 1, borderTopColor: colors.light_gray },
}));

const styles = StyleSheet.create({
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 4,
    paddingHorizontal: 8,
  },
  openHeader: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  headerTexts: { flex: 1, paddingHorizontal: 2 },
  content: {
    maxHeight: 200,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    paddingHorizontal: 8,
  },
  item: { minHeight: 56, justifyContent: 'center' },
});
