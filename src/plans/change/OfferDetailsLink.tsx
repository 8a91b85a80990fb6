import { StyleSheet } from 'react-native';

import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

export function OfferDetailsLink({ onPress }: { onPress: (linkText: string) => void }) {
  const { offerDetailLinkColor } = useTheme().theme.updown;
  const text = texts.getOfferDetailsLinkText();
  return (
    <Touchable
      role="link"
      testID="itemOfferDetails"
      onPress={() => onPress(text)}
      style={styles.link}
    >
      <SimpleText
        textContent={text}
        fontSize={16}
        fontFamily={fontFamily.simplonMedium}
        textAlign="center"
        color={offerDetailLinkColor}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { minHeight: 48, justifyContent: 'center' } });
