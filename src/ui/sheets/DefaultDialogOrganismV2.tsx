import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { BottomSheetDialogV2, type BottomSheetDialogV2Props } from './BottomSheetDialogV2';

export type DefaultDialogOrganismV2Props = Omit<BottomSheetDialogV2Props, 'height'> & {
  height?: number;
  bodyContent?: ReactNode;
  buttonsContent?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A body at the top and buttons at the bottom; the buttons act by themselves and do not close the sheet. */
export function DefaultDialogOrganismV2(props: DefaultDialogOrganismV2Props) {
  const { bodyContent, buttonsContent, contentStyle, height = 360, ...sheet } = props;
  return (
    <BottomSheetDialogV2 {...sheet} height={height} hasDragBar>
      <View style={[styles.content, { minHeight: height * 0.92 }, contentStyle]}>
        <View>{bodyContent}</View>
        <View>{buttonsContent}</View>
      </View>
    </BottomSheetDialogV2>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'space-between', gap: 16, paddingHorizontal: 24, paddingBottom: 52 },
});
