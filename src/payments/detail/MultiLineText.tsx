import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = { title: string; content?: string; extra?: ReactNode; bold?: boolean };

/** A fact about a bill: its name, the fact, and what there is to add. */
export function MultiLineText({ title, content, extra, bold = false }: Props) {
  const { text } = useTheme().theme;
  return (
    <View style={styles.lines}>
      <SimpleText
        textContent={title}
        fontSize={12}
        lineHeight={20}
        fontFamily={fontFamily.simplonMedium}
        color={text.message.color}
      />
      <SimpleText
        textContent={content}
        fontSize={16}
        fontFamily={bold ? fontFamily.simplonMedium : fontFamily.simplonRegular}
      />
      {extra}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { flexShrink: 1, gap: 2 } });
