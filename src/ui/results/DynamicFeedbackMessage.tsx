import { StyleSheet, View } from 'react-native';

import { StyleTextV2 } from '../atoms/StyleTextV2';
import { MessageText, TitleText } from '../atoms/texts';
import type { RichTextSegment } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';

type Props = {
  title?: string;
  subtitle?: string | readonly RichTextSegment[];
  /** The subtitle is a rich text. */
  customText?: boolean;
  extraMessage?: string;
};

/** The texts of a result of the second generation. */
export function DynamicFeedbackMessage({ title, subtitle, customText, extraMessage }: Props) {
  const color = useTheme().theme.colors.light_black_text;
  return (
    <View style={styles.column}>
      <TitleText
        textContent={title}
        fontSize={24}
        fontFamily={fontFamily.simplonMedium}
        lineHeight={28}
      />
      {customText === true || typeof subtitle !== 'string' ? (
        <StyleTextV2 content={subtitle} />
      ) : (
        <MessageText textContent={subtitle} color={color} fontFamily={fontFamily.simplonMedium} />
      )}
      <MessageText
        textContent={extraMessage}
        color={color}
        fontFamily={fontFamily.simplonRegular}
        fontSize={16}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'flex-start', gap: 12 } });
