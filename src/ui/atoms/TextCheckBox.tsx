/*
 * Puts a text beside a check box, with the box on either side. Only the box reacts to a press, not
 * the text. The text also labels the box, forms its `testID` and is what `onPress` receives, so it
 * should be unique among the boxes of one list.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DefaultCheckBox } from './DefaultCheckBox';
import { MessageText } from './texts';

type Props = {
  text: string;
  selected?: boolean;
  /** The box stands at the left edge, and the text fills the row. */
  isBoxFirst?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: ComponentProps<typeof MessageText>['style'];
  typography?: Pick<ComponentProps<typeof MessageText>, 'fontSize' | 'fontFamily'>;
  /** Settings of the box. */
  checkBoxStyle?: Partial<ComponentProps<typeof DefaultCheckBox>>;
  onPress?: (text: string) => void;
};

export const TextCheckBox = (props: Props) => {
  // `checkBoxStyle` is spread before `onPress`, so it can replace the label or `selected`, but an
  // `onPress` in it has no effect.
  const { text, selected, isBoxFirst, containerStyle, textStyle, checkBoxStyle, onPress } = props;
  return (
    <View style={[styles.row, isBoxFirst && styles.boxFirst, containerStyle]}>
      <MessageText
        {...props.typography}
        textContent={text}
        style={[isBoxFirst ? styles.fill : styles.text, textStyle]}
      />
      <DefaultCheckBox
        testID={`checkbox_${text}`}
        aria-label={text}
        selected={selected}
        {...checkBoxStyle}
        onPress={() => onPress?.(text)}
      />
    </View>
  );
};

/**
 * `row-reverse` moves the box to the left while the text stays first in the tree.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginRight: 10 },
  boxFirst: { flexDirection: 'row-reverse', gap: 12, paddingVertical: 16 },
  fill: { flex: 1 },
});
