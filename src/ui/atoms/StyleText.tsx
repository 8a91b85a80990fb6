/*
 * Joins plain and bold pieces into one flowing paragraph by nesting texts in a text. The inner
 * ones inherit from the paragraph, so plain parts need no style of their own.
 */
import { Text, type TextStyle } from 'react-native';

import { withWholeAmounts } from '@/core/format/money';

import { fontFamily } from '../theme/fonts';
import { themed } from '../theme/theme';

export type StyledPart = string | { text: string; bold?: boolean };
type Props = { content: StyledPart | readonly StyledPart[]; customStyle?: TextStyle };

/** One paragraph of plain and bold parts. */
export function StyleText({ content, customStyle }: Props) {
  const styles = useStyles();
  // Brings the accepted forms to one list: `'Total'` becomes `[{ text: 'Total' }]`, and an array
  // keeps its order.
  const parts = [content].flat().map((part) => (typeof part === 'string' ? { text: part } : part));
  return (
    <Text style={[styles.paragraph, customStyle]}>
      {parts.map(({ text, bold }: { text: string; bold?: boolean }, index) => (
        // eslint-disable-next-line react/no-array-index-key -- parts have no key and never move
        <Text key={index} style={bold && styles.bold}>
          {withWholeAmounts(text)}
        </Text>
      ))}
    </Text>
  );
}

/**
 * `bold` sets its own colour, so a colour in `customStyle` reaches the plain parts only.
 */
const useStyles = themed((theme) => ({
  paragraph: {
    fontFamily: fontFamily.openSansRegular,
    fontSize: 14,
    color: theme.colors.light_black_text,
    lineHeight: 18,
  },
  bold: { fontFamily: fontFamily.openSansBold, color: theme.colors.black },
}));
