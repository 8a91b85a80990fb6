/*
 * Stacks a title, a subtitle and an extra message in one left-aligned column. The texts go on to
 * the shared text components as they come, undefined included, so nothing here decides how a
 * missing one is drawn. The two lower texts take their colour from the theme.
 */
import { StyleSheet, View } from 'react-native';

import { MessageText, TitleText } from '../atoms/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';

type Props = { title?: string; subtitle?: string; subtitleBold?: boolean; extraMessage?: string };

/** What happened, in up to three texts. */
export function FeedbackMessage({ title, subtitle, subtitleBold = false, extraMessage }: Props) {
  const color = useTheme().theme.colors.light_black_text;
  return (
    <View style={styles.column}>
      <TitleText
        textContent={title}
        fontSize={24}
        fontFamily={fontFamily.simplonMedium}
        lineHeight={32}
      />
      <MessageText
        textContent={subtitle}
        color={color}
        fontFamily={fontFamily.simplonRegular}
        subtitleBold={subtitleBold}
      />
      <MessageText
        textContent={extraMessage}
        color={color}
        fontFamily={fontFamily.simplonRegular}
        fontSize={15}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-start', gap: 16 } });
