/*
 * Lists the conditions a typed text has to meet, each with an icon and colour for open, met or
 * broken. The caller judges the text and passes the results; nothing is checked here. The rule's
 * text is also its key in the list, so no two rules of one list may share it.
 */
import { StyleSheet, View } from 'react-native';

import { SimpleText, SubtitleText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { useTheme } from '@/ui/theme/theme';

/** `isValid` is null while there is nothing to judge. */
type Rule = { text: string; isValid: boolean | null };

const looks = {
  null: { icon: 'error-outline', color: 'light_black_text' },
  true: { icon: 'check', color: 'green' },
  false: { icon: 'close', color: 'error' },
} as const;

function ValidateText({ text, isValid }: Rule) {
  // The template turns the value into a key of `looks`: null becomes 'null' and true becomes
  // 'true'. An open rule thus has a look of its own instead of passing for a broken one, and its
  // spoken label is the bare text without a verdict.
  const look = looks[`${isValid}`];
  const color = useTheme().theme.colors[look.color];
  return (
    <View
      accessible
      role="listitem"
      aria-label={isValid === null ? text : spokenTexts.rule(text, isValid)}
      style={styles.line}
    >
      <Icon name={look.icon} width={20} style={{ color }} />
      <SimpleText textContent={text} fontSize={14} color={color} style={styles.text} />
    </View>
  );
}

/** What a typed text has to be, and how far it is. */
export const Rules = ({ heading, rules }: { heading: string; rules: Rule[] }) => (
  <View style={[styles.column, styles.apart]}>
    <SubtitleText textContent={heading} fontSize={16} />
    <View role="list" style={styles.column}>
      {rules.map((rule) => (
        <ValidateText key={rule.text} {...rule} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 8 },
  apart: { marginTop: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
