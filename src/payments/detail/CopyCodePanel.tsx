import { StyleSheet, View } from 'react-native';

import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

type Props = {
  iconName: IconName;
  label?: string;
  /** Shown as far as there is room for it. */
  code?: string;
  buttonTitle: string;
  tagId: string;
  onPress: () => void;
};

/** A payment code with the button that copies it, and what to do then. */
export function CopyCodePanel({ iconName, label, code, buttonTitle, tagId, onPress }: Props) {
  const styles = useStyles();
  return (
    <View style={fixed.panel}>
      <View style={styles.box}>
        <Icon name={iconName} />
        <View style={fixed.texts}>
          <SimpleText textContent={label} fontSize={12} />
          <SimpleText textContent={code} fontSize={16} numberOfLines={1} />
        </View>
      </View>
      <SimpleText
        textContent={texts.getPasteCodeInYourPaymentAppText()}
        fontSize={14}
        fontFamily={fontFamily.simplonRegular}
      />
      <ButtonPrimaryV2
        title={buttonTitle}
        icon={<Icon name="content-copy" width={20} />}
        tagId={tagId}
        onPress={onPress}
      />
    </View>
  );
}

const fixed = StyleSheet.create({ panel: { gap: 16 }, texts: { flex: 1, gap: 2 } });
const useStyles = themed((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: theme.colors.light_gray,
    backgroundColor: theme.greyBackground,
  },
}));
