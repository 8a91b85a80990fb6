/*
 * Draws texts whose segments name their styles. Each name is looked up in the shared style table,
 * and its style is laid over that of the paragraph, which supplies whatever the segment leaves
 * open. A plain string counts as one segment without a style.
 */
import { Text, type TextStyle } from 'react-native';

import { withWholeAmounts } from '@/core/format/money';

import type { RichTextSegment } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { themed } from '../theme/theme';

/** The styles that the segments of rich texts name. */
export const useTextStyles = themed((theme) => ({
  defaultOpenSans: {
    fontFamily: fontFamily.openSansRegular,
    fontSize: 14,
    color: theme.colors.light_black_text,
    lineHeight: 18,
  },
  boldOpenSans: { fontFamily: fontFamily.openSansBold },
  mediumOpenSans: { fontFamily: fontFamily.openSansSemiBold },
  defaultSimplon: {
    fontFamily: fontFamily.simplonRegular,
    fontSize: 16,
    color: theme.colors.light_black_text,
    lineHeight: 24,
  },
  regularSimplon: { fontFamily: fontFamily.simplonRegular },
  boldSimplon: { fontFamily: fontFamily.simplonBold },
  mediumSimplon: { fontFamily: fontFamily.simplonMedium },
  greenSimplonRegular: {
    fontFamily: fontFamily.simplonRegular,
    color: theme.colors.green5,
  },
}));

type Props = {
  content?: string | RichTextSegment | readonly RichTextSegment[];
  /**
   * Replaces the default paragraph style instead of adding to it, so size, colour and line height
   * have to be given here if they matter.
   */
  rootStyle?: TextStyle;
};

/** A rich text in one paragraph; segments without a known style take that of the paragraph. */
export function StyleTextV2({ content, rootStyle }: Props) {
  // The wider type admits any name and makes a missing one `undefined`, which leaves the segment
  // with the inherited style. A segment with `boldSimplon` changes only the face and keeps the
  // default size of 16.
  const textStyles: Partial<Record<string, TextStyle>> = useTextStyles();
  const segments = typeof content === 'string' ? [{ text: content }] : [content ?? []].flat();
  // Absent content or an empty list draws nothing, not even an empty line. The hook has to stay
  // above this return.
  if (segments.length === 0) return null;
  return (
    <Text style={rootStyle ?? textStyles.defaultSimplon}>
      {segments.map(({ text, custom = '' }: RichTextSegment, index) => (
        // eslint-disable-next-line react/no-array-index-key -- segments have no key and never move
        <Text key={index} style={textStyles[custom]}>
          {withWholeAmounts(text)}
        </Text>
      ))}
    </Text>
  );
}
