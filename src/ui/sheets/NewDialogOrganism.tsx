/*
 * Lays out title, divider, message, footer and buttons inside `BottomSheetDialog`. The title is
 * drawn once: in the heading beside `iconMessage` when there is one, otherwise in the body under
 * the optional icon. The same props go on to the sheet and to `DialogButtons`, which picks its
 * texts, tags and actions from them.
 */
import { StyleSheet, View } from 'react-native';

import { MessageText, SimpleText, TitleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { BottomSheetDialog } from './BottomSheetDialog';
import type { DialogContent, DialogSheet } from './DefaultDialogOrganism';
import { DialogButtons } from './DialogButtons';

export type NewDialogOrganismProps = DialogSheet & DialogContent;

/** The dialog with a line under its title; with `iconMessage` the title stands beside the close icon. */
export function NewDialogOrganism(props: NewDialogOrganismProps) {
  const { title, titleFontSize = 24, iconMessage, subTitle, subTextFontSize = 16 } = props;
  const { colors } = useTheme().theme;
  const { subtitleColor = colors.black } = props;
  // The size is a parameter because the heading has a fixed 20; `titleFontSize` counts only for a
  // title in the body.
  const drawTitle = (fontSize: number) => (
    <TitleText
      textContent={title}
      fontSize={fontSize}
      fontFamily={fontFamily.openSansSemiBold}
      style={styles.shrink}
    />
  );
  const heading = iconMessage && (
    <View style={styles.titleRow}>
      {iconMessage}
      {drawTitle(20)}
    </View>
  );
  // The order of the props matters: `label` stands before the spread, so a given one wins over the
  // title. `height` and `heading` stand after it, so a height passed as undefined still becomes
  // 360 and the heading is the one built here.
  return (
    <BottomSheetDialog label={title} {...props} height={props.height ?? 360} heading={heading}>
      {props.icon?.()}
      {!heading && drawTitle(titleFontSize)}
      <View style={[styles.divider, { backgroundColor: colors.light_gray }]} />
      <MessageText textContent={subTitle} fontSize={subTextFontSize} color={subtitleColor} />
      <SimpleText
        textContent={props.subFooter}
        fontSize={subTextFontSize}
        style={styles.subFooter}
      />
      <View style={props.buttonStyle ?? styles.buttons}>
        <DialogButtons {...props} />
      </View>
    </BottomSheetDialog>
  );
}

/**
 * The divider's negative margins draw it 24 beyond the content on both sides. The automatic top
 * margin pushes the buttons down into free space, and their padding keeps 24 above them when there
 * is none.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  shrink: { flexShrink: 1 },
  divider: { height: 0.5, marginTop: 12, marginHorizontal: -24, marginBottom: 20 },
  subFooter: { marginTop: 20 },
  buttons: { marginTop: 'auto', paddingTop: 24, gap: 8 },
});
