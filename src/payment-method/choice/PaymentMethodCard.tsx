import { StyleSheet, View } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { type Drawing, Icon } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = {
  text: string;
  icon: Drawing;
  isAvailable: boolean;
  onPress: () => void;
  tagId?: string;
};

/** A payment mean to choose. */
export function PaymentMethodCard({ text, icon: MeanIcon, isAvailable, onPress, tagId }: Props) {
  const { theme } = useTheme();
  const grey = theme.colors.gray_text;
  return (
    <Touchable
      disabled={!isAvailable}
      onPress={onPress}
      tagId={tagId}
      style={[
        styles.card,
        { borderColor: theme.colors.light_gray },
        !isAvailable && { backgroundColor: theme.colors.gray_background_box },
      ]}
    >
      <MeanIcon style={isAvailable ? theme.text.greenText : { color: grey }} />
      <View style={styles.text}>
        <SimpleText
          textContent={text}
          fontSize={16}
          fontFamily={fontFamily.simplonMedium}
          color={isAvailable ? theme.text.title.color : grey}
        />
        {!isAvailable && <SimpleText textContent="Opção indisponível" fontSize={12} color={grey} />}
      </View>
      <Icon
        name="chevron-right"
        width={32}
        style={{ color: isAvailable ? theme.button.buttonChevron.chevronColor : grey }}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 72,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 16,
  },
  text: { flex: 1, gap: 4 },
});
