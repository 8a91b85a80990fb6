import { StyleSheet, View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ChevronRight, Icon, type IconName } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

export type Option = {
  iconName: IconName;
  title: string;
  subtitle?: string;
  tagId?: string;
  onPress: () => void;
};

/** One way to pay a bill, or another thing to do with it. */
export function OptionRow({ iconName, title, subtitle, tagId, onPress }: Option) {
  const { colors, text } = useTheme().theme;
  return (
    <Touchable tagId={tagId} onPress={onPress} style={styles.row}>
      <Icon name={iconName} style={{ color: colors.green }} />
      <View style={styles.texts}>
        <SimpleText textContent={title} fontSize={16} fontFamily={fontFamily.simplonMedium} />
        <SimpleText
          textContent={subtitle}
          fontSize={12}
          fontFamily={fontFamily.simplonMedium}
          color={text.message.color}
        />
      </View>
      <ChevronRight style={{ color: colors.green }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
});
