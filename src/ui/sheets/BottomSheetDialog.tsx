import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '../atoms/Touchable';
import { Icon } from '../icons/Icon';
import { texts } from '../texts/texts';
import { useTheme } from '../theme/theme';
import { Sheet } from './Sheet';
import { type SheetSettings, useSheetReports } from './useSheetReports';

export type BottomSheetDialogProps = SheetSettings & {
  /** The sheet grows beyond it when its texts need more room. */
  height: number;
  /** Name of the dialog for screen readers. */
  label?: string;
  /** For a list that scrolls by itself: the sheet keeps its height. */
  hasOwnScroll?: boolean;
  hasCloseIcon?: boolean;
  /** Test identifier of the close icon. */
  closeIcon?: string;
  customIconStyle?: StyleProp<ViewStyle>;
  paddingToCloseIcon?: number;
  /** What `height` holds beside the content when the close icon is shown. */
  closeIconHeight?: number;
  /** Laid over the content area, which then has no side margins. */
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  justifyContentToBottom?: boolean;
  /** Stands beside the close icon, above what scrolls. */
  heading?: ReactNode;
  children?: ReactNode;
};

/** The sheet with a close icon. Closed by that icon, it reports "closeIcon". */
export function BottomSheetDialog(props: BottomSheetDialogProps) {
  const { refRBSheet, height, label, hasOwnScroll, hasCloseIcon = true } = props;
  const { closeOnPressBack, closeOnPressMask, closeOnDragDown } = props;
  const { childrenWrapperStyle, justifyContentToBottom, children } = props;
  const reports = useSheetReports(props);
  const contentHeight = height - (hasCloseIcon ? (props.closeIconHeight ?? 94) : 54);

  return (
    <Sheet
      ref={refRBSheet}
      height={hasOwnScroll ? height : undefined}
      label={label}
      panelStyle={styles.panel}
      header={
        <View style={styles.header}>
          <View style={styles.heading}>{props.heading}</View>
          {hasCloseIcon && <CloseIcon {...props} />}
        </View>
      }
      {...{ closeOnPressBack, closeOnPressMask, closeOnDragDown }}
      {...reports}
    >
      <View
        style={[
          hasOwnScroll ? { height: contentHeight, flexShrink: 1 } : { minHeight: contentHeight },
          justifyContentToBottom ? styles.toBottom : styles.bottomMargin,
          childrenWrapperStyle === undefined ? styles.sideMargins : childrenWrapperStyle,
        ]}
      >
        {children}
      </View>
    </Sheet>
  );
}

function CloseIcon(props: BottomSheetDialogProps) {
  const { refRBSheet, closeIcon = 'bottomsheetClose', customIconStyle } = props;
  const { paddingToCloseIcon = 0, childrenWrapperStyle } = props;
  const { theme } = useTheme();
  const space = (childrenWrapperStyle === undefined ? 24 : 0) + paddingToCloseIcon;
  return (
    <Touchable
      aria-label={texts.getCloseText()}
      testID={closeIcon}
      onPress={() => refRBSheet.current?.close('closeIcon')}
      style={[styles.closeIcon, { marginRight: Math.max(0, space - 10) }, customIconStyle]}
    >
      <Icon name="close" style={{ color: theme.colors.black }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  header: { flexDirection: 'row' },
  heading: { flex: 1, paddingTop: 30, marginLeft: 24 },
  /** A drawing of 24 with 30 above and 16 below, in a target of 44. */
  closeIcon: { alignSelf: 'flex-start', padding: 10, marginTop: 20, marginBottom: 6 },
  sideMargins: { marginHorizontal: 24 },
  bottomMargin: { marginBottom: 24 },
  toBottom: { justifyContent: 'flex-end' },
});
