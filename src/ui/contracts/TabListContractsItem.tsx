import { StyleSheet, type ViewProps } from 'react-native';

import type { Contract } from '@/core/store/records';

import { SimpleText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';

type Props = Pick<Contract, 'gpon' | 'title'> &
  Pick<ViewProps, 'onLayout'> & {
    currentSelectedContract?: Contract;
    onPressHandler?: () => void;
    first?: boolean;
    last?: boolean;
    tagId?: string;
  };

/** The tab of one contract. */
export function TabListContractsItem({ gpon, title, currentSelectedContract, ...props }: Props) {
  const { button, text, transparentBackground } = useTheme().theme;
  const isSelected = gpon === currentSelectedContract?.gpon;
  const color = isSelected ? button.hyperlink.textColor : text.title.color;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      testID={title}
      tagId={props.tagId}
      onPress={props.onPressHandler}
      onLayout={props.onLayout}
      style={[
        styles.tab,
        { paddingStart: props.first ? 24 : 12, paddingEnd: props.last ? 24 : 12 },
      ]}
    >
      <SimpleText
        textContent={title}
        fontFamily={isSelected ? fontFamily.openSansBold : fontFamily.openSansRegular}
        fontSize={text.sizes.regular}
        color={color}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={[styles.title, { borderBottomColor: isSelected ? color : transparentBackground }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { flexShrink: 1, minHeight: 44, justifyContent: 'flex-end' },
  title: { paddingTop: 14, borderBottomWidth: 2 },
});
