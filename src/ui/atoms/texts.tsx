/*
 * Draws the app's texts through one component, `SimpleText`, which settles font, colour, role and
 * growth. The title, subtitle, message and headline variants only fill in defaults and pass the
 * rest on. They spread their settled values after the props, so a setting passed as undefined
 * still gets its default. The payment code is a read-only field and stands apart from this.
 */
import { type StyleProp, StyleSheet, Text, TextInput, type TextStyle } from 'react-native';

import { spokenTexts } from '../texts/spokenTexts';
import { fontFamily as faces } from '../theme/fonts';
import { themed, useTheme } from '../theme/theme';
import { growth } from './growth';

export type SimpleTextProps = {
  /** Nothing is drawn without it. */
  textContent?: string | number | false | null;
  color?: TextStyle['color'];
  fontSize?: number;
  fontFamily?: string;
  letterSpacing?: number;
  fontWeight?: TextStyle['fontWeight'];
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
  lineHeight?: number;
  numberOfLines?: number;
  ellipsizeMode?: 'head' | 'middle' | 'tail' | 'clip';
  onPress?: () => void;
  textTestID?: string;
  /** For margins and the like: colour and typography come from the settings above alone. */
  style?: StyleProp<TextStyle>;
  role?: 'heading' | 'link' | 'button' | 'alert';
};

/**
 * Compared by value, so the number 0 is dropped but the string '0' is drawn. A count that may be
 * zero has to be passed as a string.
 */
const empty: SimpleTextProps['textContent'][] = [undefined, null, false, '', 0];

export function SimpleText({ textContent, style, textTestID = 'text', ...rest }: SimpleTextProps) {
  const { colors } = useTheme().theme;
  // Must stay below `useTheme`: React needs the same hooks on each render, and the content may
  // change between empty and filled.
  if (empty.includes(textContent)) return null;
  const { color = colors.black, fontSize, letterSpacing, fontWeight, textAlign, ...others } = rest;
  const { fontFamily = faces.openSansRegular, textDecorationLine = 'none', ...more } = others;
  // `role` falls back to 'link' when there is an `onPress`, so `onPress` has to be unpacked before
  // it. Whatever is still left in `more` is not handed to `Text`.
  const { lineHeight, onPress, role = onPress && 'link', numberOfLines, ellipsizeMode } = more;
  // Settings that were not given stay in this object as undefined. Spread after `style`, they blot
  // out the same keys there.
  const typography = { color, fontSize, letterSpacing, fontWeight, textAlign, lineHeight };
  // With a `fontSize` of 32 the limit is 40 / 32 = 1.25; without a size, `growth` reckons with 14.
  const { maxFontSizeMultiplier, style: growing } = growth(fontSize);
  return (
    <Text
      {...{ role, onPress, numberOfLines, ellipsizeMode, maxFontSizeMultiplier }}
      testID={textTestID}
      style={[
        { fontStyle: 'normal' },
        StyleSheet.flatten(style),
        { fontFamily, textDecorationLine, ...typography },
        growing,
      ]}
    >
      {textContent}
    </Text>
  );
}

/** `bold` is accepted and changes nothing: the face is bold enough. */
export function TitleText(props: SimpleTextProps & { bold?: boolean }) {
  const { text } = useTheme().theme;
  const { fontSize = 32, fontFamily = faces.simplonMedium, color = text.title.color } = props;
  return <SimpleText role="heading" {...props} {...{ fontSize, fontFamily, color }} />;
}

/**
 * Sets no role, unlike the two titles: a subtitle is not announced as a heading unless the caller
 * asks for it.
 */
export function SubtitleText(props: SimpleTextProps) {
  const { text } = useTheme().theme;
  const { fontSize = 18, fontWeight = '500', fontFamily = faces.simplonMedium } = props;
  const { color = text.subTitle.color } = props;
  return <SimpleText {...props} {...{ fontSize, fontWeight, fontFamily, color }} />;
}

export function MessageText({
  subtitleBold = false,
  ...props
}: SimpleTextProps & { subtitleBold?: boolean }) {
  const { colors } = useTheme().theme;
  // The line height does not follow the font size: a message of 12 still has lines of 24.
  const { fontSize = 16, lineHeight = 24, color = colors.almost_black } = props;
  // A given `fontWeight` wins over `subtitleBold`, which only changes the default.
  const { fontWeight = subtitleBold ? 'bold' : 'normal' } = props;
  return <SimpleText {...props} {...{ fontSize, lineHeight, color, fontWeight }} />;
}

export function MainTitleText({
  customFontFamily = faces.simplonZelto,
  ...props
}: SimpleTextProps & { customFontFamily?: string }) {
  const { text } = useTheme().theme;
  // `fontFamily` goes before `customFontFamily`. No font size is set here, so the caller has to
  // pass one for a large headline.
  const { letterSpacing = -1, fontFamily = customFontFamily, color = text.title.color } = props;
  return <SimpleText role="heading" {...props} {...{ letterSpacing, fontFamily, color }} />;
}

/** The beginning of a payment code. */
export function SimpleTextInputPixBarCode({ value = '' }: { value?: string }) {
  // The dots are added whatever the length: a code of 40 characters shows its first 32 and '...',
  // an empty one just '...'.
  const styles = useStyles();
  return (
    <TextInput
      readOnly
      testID="pixBarCodeInputId"
      aria-label={spokenTexts.paymentCode}
      style={styles.code}
      value={`${value.slice(0, 32)}...`}
    />
  );
}

const useStyles = themed(({ colors }) => ({
  code: {
    flex: 10,
    minWidth: 0, // in the browser a field would else keep the width of twenty letters
    height: 50,
    fontFamily: faces.openSansRegular,
    fontSize: 16,
    color: colors.black,
    backgroundColor: colors.disable_container,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.gray_text,
    borderRadius: 4,
    marginVertical: 10,
    padding: 10,
  },
}));
