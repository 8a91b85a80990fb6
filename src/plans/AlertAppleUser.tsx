import { StyleSheet, View } from 'react-native';

import { StyleText } from '@/ui/atoms/StyleText';
import { SimpleText } from '@/ui/atoms/texts';
import { Vantel } from '@/ui/icons/Icon';
import { DefaultModal } from '@/ui/sheets/DefaultModal';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

type Props = { isVisible?: boolean; handleVisibility: () => void; tagId?: string };

/** On iOS, in place of the add-ons: the streaming product is bought in the browser. */
export function AlertAppleUser(props: Props) {
  const { green: color } = useTheme().theme.colors;
  const title = texts.getDoYouWantText();
  return (
    <DefaultModal label={title} {...props}>
      <View style={styles.content}>
        <Vantel width={48} height={48} style={{ color, alignSelf: 'center' }} />
        <SimpleText
          role="heading"
          textContent={title}
          fontSize={20}
          fontFamily={fontFamily.simplonBold}
        />
        <StyleText
          content={[
            texts.getAccessText(),
            { text: texts.getVantelTvText(), bold: true },
            texts.getInYourBrowserText(),
          ]}
          customStyle={{ fontSize: 16, lineHeight: 24 }}
        />
      </View>
    </DefaultModal>
  );
}

const styles = StyleSheet.create({ content: { gap: 16 } });
