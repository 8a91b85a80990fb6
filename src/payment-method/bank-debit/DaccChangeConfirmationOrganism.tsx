/*
 * Lays out the entered account for checking, with the buttons to confirm or cancel below it. It
 * neither changes nor sends anything: `info` is displayed as given, and both presses go to the
 * parent.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import type { DaccInfo } from './daccInfo';

type Props = {
  info: DaccInfo;
  onPressConfirm: () => void;
  /**
   * Gets the caption of the button; a caller with no use for it can pass a function without
   * parameters.
   */
  onPressCancel: (title: string) => void;
};

export function DaccChangeConfirmationOrganism({ info, onPressConfirm, onPressCancel }: Props) {
  // The account and its digit are joined for display alone: '12345' and '6' are shown as
  // '12345-6'.
  const { bank, branch, account, digit } = info;
  return (
    <ScrollArea contentContainerStyle={styles.column}>
      <View style={styles.texts}>
        <TitleText textContent={texts.getConfirmDaccChangeDataText()} fontSize={22} />
        <SimpleText
          textContent={texts.getConfirmDaccChangeDataSubtitleText()}
          fontSize={17}
          lineHeight={24}
        />
        <Value label={texts.getBankText({ colon: '' })} value={`${bank.name} (${bank.code})`} />
        <View style={styles.row}>
          <Value label={texts.getBankAgencyText()} value={branch} />
          <Value label={texts.getBankAccounntText()} value={`${account}-${digit}`} />
        </View>
      </View>
      <View>
        <ButtonPrimaryV2
          title={texts.getConcludeText()}
          tagId="btn_concluir"
          onPress={onPressConfirm}
        />
        <ButtonHyperLinkV2
          title={texts.getCancelText()}
          tagId="btn_cancelar"
          onPress={() => onPressCancel(texts.getCancelText())}
        />
      </View>
    </ScrollArea>
  );
}

/**
 * Marking the View as accessible makes a screen reader treat label and value as one element, read
 * from the aria-label, for example "label: 12345-6", instead of stopping at two separate texts.
 */
function Value({ label, value }: { label: string; value: string }) {
  const { hyperlink } = useTheme().theme.button;
  return (
    <View accessible aria-label={`${label}: ${value}`} style={styles.value}>
      <SimpleText textContent={label} fontSize={16} fontFamily={fontFamily.simplonRegular} />
      <SimpleText
        textContent={value}
        fontSize={20}
        fontFamily={fontFamily.simplonBold}
        color={hyperlink.textColor}
      />
    </View>
  );
}

/**
 * Two values fit side by side: in a row 320 wide each takes at least 144, and with the gap of 16
 * that makes 304. Shrinking stops at the 45% minimum.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  texts: { gap: 24 },
  row: { flexDirection: 'row', gap: 16 },
  value: { minWidth: '45%', flexShrink: 1, gap: 4 },
});
