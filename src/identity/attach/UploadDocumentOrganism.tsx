/*
 * Draws the box for one file in two states, chosen by whether the attachment has a file. The empty
 * box is one large button that starts the selection; the filled one shows name, size and progress,
 * with a button that resets the selection. It keeps no state: file, progress and actions come from
 * the `useAttachment` result that the parent passes in.
 */
import { View } from 'react-native';

import { Touchable } from '@/ui/atoms/Touchable';
import { Icon, OutlineAttachment, RoundedCheck } from '@/ui/icons/Icon';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { Caption, Paragraph } from '../page/pageTexts';
import type { useAttachment } from './useAttachment';

/**
 * The title is more than a label: it is also part of the press tag and of the spoken label for
 * removal.
 */
type Props = { title: string; attachment: ReturnType<typeof useAttachment> };

/** The box for one side of the document: empty, or with its file. */
export function UploadDocumentOrganism({ title, attachment }: Props) {
  const { colors, button } = useTheme().theme;
  const styles = useStyles();
  const { file, progress, isLoaded, selectDocument, resetSelection } = attachment;

  // Past this branch `file` is known to exist, which the reads of its name and size rely on.
  if (!file) {
    const color = button.hyperlink.textColor;
    return (
      <Touchable
        tagId={`anexar_${title}`}
        onPress={selectDocument}
        style={[styles.box, styles.empty]}
      >
        <Paragraph>{title}</Paragraph>
        <View style={styles.attach}>
          <OutlineAttachment style={{ color }} />
          <Paragraph color={color} fontFamily={fontFamily.simplonMedium}>
            Anexar
          </Paragraph>
        </View>
      </Touchable>
    );
  }
  // The check mark follows `isLoaded`, not the percentage. `progress` serves as both text and bar
  // width, so 40 gives "40% carregado" and a bar across 40% of the box.
  return (
    <View style={styles.box}>
      {isLoaded && <RoundedCheck style={{ color: colors.green }} />}
      <View style={styles.texts}>
        <Caption color={colors.gray_text}>{title}</Caption>
        <Paragraph numberOfLines={1}>{file.name}</Paragraph>
        <Paragraph fontSize={12} lineHeight={18} color={colors.gray_text}>
          {`${progress}% carregado | ${file.sizeLabel}`}
        </Paragraph>
      </View>
      <Touchable
        aria-label={spokenTexts.remove(title)}
        tagId="btn_tirar"
        onPress={resetSelection}
        style={styles.remove}
      >
        <Icon name="close" />
      </Touchable>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${progress}%` }]} />
      </View>
    </View>
  );
}

/**
 * Both states share `box` and its minimum height. Its hidden overflow clips the progress bar,
 * placed absolutely at the bottom, to the rounded corners. The remove button measures 44 by 44 to
 * be easy to press, but its margin of -10 on each side makes it take up just 24 in the row.
 */
const useStyles = themed(({ colors }) => ({
  box: {
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.light_gray,
    borderRadius: 8,
    overflow: 'hidden',
  },
  empty: { flexWrap: 'wrap', alignContent: 'center', justifyContent: 'space-between' },
  attach: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1 },
  remove: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { height: 4, backgroundColor: colors.green },
}));
