/*
 * Draws the PIX part of a billet screen: an icon, title and tag in a row, then the code, then the
 * copy button. It holds no state and does not touch the clipboard itself. A press goes straight to
 * the caller's `onPress`, which has to do the copying and tell the customer how it went.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ButtonPrimary } from '@/ui/atoms/buttons';
import { Tag } from '@/ui/atoms/Tag';
import { SimpleText, SimpleTextInputPixBarCode } from '@/ui/atoms/texts';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = {
  icon: IconName;
  title: string;
  /**
   * Shown as given. The button stays active without it, so `onPress` has to cope with a missing
   * code, as `copyCode` does by showing its failure message.
   */
  pixValue?: string;
  tagId?: string;
  onPress: () => void;
  customStyle?: StyleProp<ViewStyle>;
};

/** The fastest way to pay: the beginning of the PIX code and the button that copies all of it. */
export function PixItemTile({ icon, title, pixValue, tagId, onPress, customStyle }: Props) {
  const { colors } = useTheme().theme;
  return (
    <View style={customStyle}>
      <View style={styles.header}>
        <Icon name={icon} style={{ color: colors.green }} />
        <SimpleText
          textContent={title}
          fontSize={16}
          fontFamily={fontFamily.simplonMedium}
          style={styles.title}
        />
        <Tag text="Novo" color={colors.green4} style={styles.badge} />
      </View>
      <View style={styles.code}>
        <SimpleTextInputPixBarCode value={pixValue} />
      </View>
      <ButtonPrimary
        title={texts.getCopyPixCodeText()}
        icon={<Icon name="content-copy" width={20} />}
        tagId={tagId}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * `flexShrink` on the title lets a long one wrap instead of pushing the tag out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flexShrink: 1 },
  badge: { alignSelf: 'center', paddingHorizontal: 12, paddingVertical: 4 },
  code: { flexDirection: 'row', marginBottom: 8 },
});
