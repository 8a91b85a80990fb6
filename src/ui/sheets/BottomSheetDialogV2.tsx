import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { themed } from '../theme/theme';
import { Sheet } from './Sheet';
import { type SheetSettings, useSheetReports } from './useSheetReports';

export type BottomSheetDialogV2Props = SheetSettings & {
  /** The sheet grows beyond it when its texts need more room. */
  height: number;
  /** Name of the dialog for screen readers. */
  label?: string;
  /** For a list that scrolls by itself: the sheet keeps its height. */
  hasOwnScroll?: boolean;
  hasDragBar?: boolean;
  rounded?: boolean;
  flex?: number;
  testId?: string;
  children?: ReactNode;
};

/** The rounded sheet without a close icon; it also closes when dragged down. */
export function BottomSheetDialogV2(props: BottomSheetDialogV2Props) {
  const { refRBSheet, height, label, hasOwnScroll, hasDragBar, children } = props;
  const { closeOnPressBack, closeOnPressMask, closeOnDragDown = true } = props;
  const { rounded = true, flex = 0, testId } = props;
  const reports = useSheetReports(props);
  const themeStyles = useStyles();
  const minHeight = height - (hasDragBar ? 20 : 0);
  return (
    <Sheet
      ref={refRBSheet}
      height={hasOwnScroll ? height : undefined}
      label={label}
      panelStyle={rounded && styles.rounded}
      header={hasDragBar && <View style={themeStyles.dragBar} />}
      {...{ closeOnPressBack, closeOnPressMask, closeOnDragDown }}
      {...reports}
    >
      <View testID={testId} style={hasOwnScroll ? styles.fill : { minHeight, flexGrow: flex }}>
        {children}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  rounded: { borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  fill: { flex: 1 },
});
const useStyles = themed((theme) => ({
  dragBar: {
    alignSelf: 'center',
    marginTop: 10,
    width: '30%',
    height: 10,
    borderRadius: 10,
    backgroundColor: theme.greyBackground,
  },
}));
