import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { MessageText, SimpleText, SimpleTextInputPixBarCode, TitleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { BottomSheetDialog, type BottomSheetDialogProps } from './BottomSheetDialog';
import { DialogButtons, type DialogButtonsProps } from './DialogButtons';

/** What the dialogs of both looks show. */
export type DialogContent = DialogButtonsProps & {
  icon?: () => ReactNode;
  title?: string;
  titleFontSize?: number;
  /** Stands before the title. */
  iconMessage?: ReactElement;
  subTitle?: string;
  subtitleColor?: string;
  subTextFontSize?: number;
  subFooter?: string;
  /** Style of the column of buttons, in place of pushing it to the bottom. */
  buttonStyle?: StyleProp<ViewStyle>;
};
export type DialogSheet = Omit<BottomSheetDialogProps, 'height' | 'children'> & { height?: number };

export type DefaultDialogOrganismProps = DialogSheet &
  DialogContent & {
    customTitleStyle?: StyleProp<TextStyle>;
    /** Stands before the title, and shows the field with `barCode`. */
    iconBarCode?: ReactElement;
    barCode?: string;
    /** Stands after the messages. */
    childText?: () => ReactNode;
    middleContent?: ReactNode;
  };

/** The standard dialog: title, message and up to four buttons, each of which closes it and then acts. */
export function DefaultDialogOrganism(props: DefaultDialogOrganismProps) {
  const { title, titleFontSize = 24, customTitleStyle } = props;
  const { iconBarCode, iconMessage, barCode } = props;
  const { subTitle, subTextFontSize = 16, subFooter } = props;
  const { theme } = useTheme();
  const { subtitleColor = theme.text.message.color } = props;
  const titleIcon = iconBarCode ?? iconMessage;
  return (
    <BottomSheetDialog label={title} {...props} height={props.height ?? 360}>
      {props.icon?.()}
      {titleIcon ? (
        <View style={styles.titleRow}>
          {titleIcon}
          <TitleText textContent={title} fontSize={18} {...semiBold} style={styles.shrink} />
        </View>
      ) : (
        <TitleText
          textContent={title}
          fontSize={titleFontSize}
          {...semiBold}
          style={customTitleStyle}
        />
      )}
      <View style={styles.messages}>
        {iconBarCode && (
          <View style={styles.barCode}>
            <SimpleTextInputPixBarCode value={barCode} />
          </View>
        )}
        <MessageText textContent={subTitle} fontSize={subTextFontSize} color={subtitleColor} />
        <SimpleText textContent={subFooter} fontSize={subTextFontSize} style={styles.subFooter} />
        {props.childText?.()}
      </View>
      {props.middleContent}
      <View style={props.buttonStyle ?? styles.buttons}>
        <DialogButtons {...props} />
      </View>
    </BottomSheetDialog>
  );
}

const semiBold = { fontFamily: fontFamily.openSansSemiBold };
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', gap: 10, paddingRight: 48 },
  shrink: { flexShrink: 1 },
  messages: { marginTop: 30 },
  barCode: { height: 60 },
  subFooter: { marginTop: 30 },
  buttons: { marginTop: 'auto', paddingTop: 24, gap: 8 },
});
