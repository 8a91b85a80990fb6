/*
 * Holds the shared building blocks of the guides: the page with its bar and foot, the texts, the
 * link rows, the paired buttons and the bottom sheet. The screens keep all state and pass in
 * texts, callbacks and the ref of a sheet. GuideSheet is opened from outside through that ref; its
 * cross closes it, but the buttons handed to it have to close it themselves.
 */
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { IconControl } from '@/ui/bars/ActionBarBase';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { ChevronRight, type Drawing } from '@/ui/icons/Icon';
import { ResultBody } from '@/ui/results/ResultBody';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import { takeFocus } from '@/ui/sheets/Overlay';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type PageProps = {
  title: string;
  /** With another key the page begins at its top, for the eye and for a screen reader. */
  pageKey: string;
  /**
   * Lands on the content view inside the scrolling body, not on the page as a whole.
   */
  testID?: string;
  onPressBack: () => void;
  onPressExit: () => void;
  buttons: ReactNode;
  children: ReactNode;
};

/** One page of a guide that is leafed through on a single screen. */
export const GuidePage = ({ title, pageKey, testID, buttons, children, ...bar }: PageProps) => (
  <Page>
    <ActionBarWithIcon
      rounded
      hasExit
      title={title}
      titleFontFamily={fontFamily.simplonMedium}
      onPressLeft={bar.onPressBack}
      onPressExit={bar.onPressExit}
    />
    <ResultBody pageKey={pageKey} buttons={buttons}>
      <View testID={testID} ref={takeFocus} tabIndex={-1} style={styles.content}>
        {children}
      </View>
    </ResultBody>
  </Page>
);

/**
 * Without isCentred the alignment is left undefined, so that TitleText applies its own.
 */
export const GuideTitle = ({ text, isCentred }: { text: string; isCentred?: boolean }) => (
  <TitleText
    textContent={text}
    fontSize={20}
    lineHeight={24}
    textAlign={isCentred ? 'center' : undefined}
  />
);

/**
 * The text may be missing, which lets a step pass its optional fields straight in.
 */
export const Paragraph = ({ text }: { text?: string }) => (
  <MessageText textContent={text} fontFamily={fontFamily.simplonRegular} />
);

type Choice = { title: string; onPress: () => void };

/**
 * The title fills the width that is left, which keeps the chevron at the far edge with or without
 * a picture.
 */
export function LinkRow({ title, onPress, Picture }: Choice & { Picture?: Drawing }) {
  const { colors, separator } = useTheme().theme;
  const green = { color: colors.green };
  return (
    <Touchable
      role="link"
      onPress={onPress}
      style={[styles.link, { borderColor: separator.background }]}
    >
      {Picture && <Picture style={green} />}
      <MessageText textContent={title} fontFamily={fontFamily.simplonMedium} style={styles.fill} />
      <ChevronRight style={green} />
    </Touchable>
  );
}

/** Side by side, and one below the other where large type needs the room. */
export function ButtonPair({ outlined, primary }: { outlined: Choice; primary: Choice }) {
  // Each half asks for 110 times the text scale, and the gap is 12. At scale 1 the pair fits in
  // 232; at 1.5 it needs 342, so in a row of 300 the second button wraps, and both grow to the
  // full width.
  const half = { flexGrow: 1, flexBasis: 110 * useTextScale() };
  return (
    <View style={styles.pair}>
      <View style={half}>
        <ButtonSecondary {...outlined} />
      </View>
      <View style={half}>
        <ButtonPrimary {...primary} />
      </View>
    </View>
  );
}

/**
 * Says nothing about closing or tags; both handlers have to see to that.
 */
export const NoAndYes = ({ onNo, onYes }: { onNo: () => void; onYes: () => void }) => (
  <ButtonPair
    outlined={{ title: 'Não', onPress: onNo }}
    primary={{ title: texts.getYesText(), onPress: onYes }}
  />
);

type SheetProps = {
  /**
   * Null until the sheet is mounted, hence the optional calls on it.
   */
  refRBSheet: RefObject<SheetRef | null>;
  height?: number;
  title: string;
  paragraphs?: string[];
  buttons: ReactNode;
  /**
   * Called for the cross alone, so a caller that reports the closing in other cases does it in its
   * own buttons.
   */
  onPressClose?: () => void;
};

/**
 * The rest holds the ref and the height, which go to the dialog untouched. The title serves twice,
 * as the label of the dialog and as its visible heading. Paragraphs use their text as key, so two
 * equal ones in a sheet would clash.
 */
export function GuideSheet({
  title,
  paragraphs = [],
  buttons,
  onPressClose,
  ...sheet
}: SheetProps) {
  const { colors } = useTheme().theme;
  return (
    <DefaultDialogOrganismV2
      {...sheet}
      label={title}
      contentStyle={styles.sheet}
      buttonsContent={buttons}
      bodyContent={
        <View style={styles.content}>
          <View style={styles.sheetHeader}>
            <View style={styles.fill}>
              <GuideTitle text={title} />
            </View>
            <IconControl
              name={texts.getCloseIconText()}
              color={colors.black}
              onPress={() => {
                // The caller is told first, while the sheet is still open.
                onPressClose?.();
                sheet.refRBSheet.current?.close();
              }}
            />
          </View>
          <Separator style={styles.across} />
          {paragraphs.map((text) => (
            <Paragraph key={text} text={text} />
          ))}
        </View>
      }
    />
  );
}

/**
 * content is used by both the page and the sheet, so a change of its spacing moves both. The
 * negative margin of across lets the separator run 24 beyond the body on either side.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, paddingTop: 16 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    borderBottomWidth: 1,
  },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  sheet: { paddingBottom: 28 },
  sheetHeader: { flexDirection: 'row', alignItems: 'flex-start', gap: 20 },
  across: { marginHorizontal: -24 },
});
