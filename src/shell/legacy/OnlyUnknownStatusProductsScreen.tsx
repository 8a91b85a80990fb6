import { useEffect } from 'react';
import { Image, View } from 'react-native';

import { openDeviceDialer } from '@/core/contact/callCompany';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication } from '@/core/session/Authentication';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { Link } from '@/ui/atoms/links';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { ActionBarBaseV2 } from '@/ui/bars/ActionBarBaseV2';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { images } from '@/ui/theme/images';
import { themed } from '@/ui/theme/theme';

const paragraphs = [
  texts.getAlmostConcludeInstallationText(),
  texts.getUntilInstallationConcludedText(),
  texts.getIfYouHaveDoubtOrNeedMoreInfoText(),
];

/** For a product that is still to be installed: the company can be called, and nothing else. */
export function OnlyUnknownStatusProductsScreen({
  navigation,
  route,
}: ScreenProps<'OnlyUnknownStatusProductsScreen'>) {
  const { userInfo, signOut, clearSession } = useAuthentication();
  const styles = useStyles();
  // Whoever has other products comes here from the choice among them, and goes back to it.
  const isOnlyProduct = route.params === undefined;
  const name = userInfo?.isCompany ? userInfo.corporateName : userInfo?.firstName?.trim();

  // The next start asks for a new sign-in, which tells whether the product is installed by then.
  useEffect(() => {
    if (isOnlyProduct) clearSession().catch(() => {});
  }, [isOnlyProduct, clearSession]);

  const exit = isOnlyProduct
    ? { title: texts.getCloseText(), tagId: 'btn_fechar', onPress: () => void signOut(true) }
    : { title: texts.getBackText(), tagId: 'btn_voltar', onPress: () => navigation.goBack() };

  return (
    <TemplateOrganism>
      <ScrollArea contentContainerStyle={styles.page}>
        <ActionBarBaseV2
          left={
            <Image source={images.logoZELTO} accessible aria-label="Zelto" style={styles.logo} />
          }
          right={<Link {...exit} />}
        />
        <Image source={images.almostInstalled} aria-hidden style={styles.picture} />
        <SimpleText
          textContent={texts.getWelcomeText({ name: name ?? '' })}
          fontSize={18}
          fontFamily={fontFamily.simplonRegular}
        />
        <TitleText textContent={texts.getLetsTalkText()} fontSize={24} />
        {paragraphs.map((paragraph) => (
          <StyleTextV2 key={paragraph[0]?.text} content={paragraph} rootStyle={styles.paragraph} />
        ))}
        <View style={styles.bottom}>
          <ButtonPrimary
            title={texts.getCallExpertText()}
            tagId="btn_ligar_pra_zelto"
            onPress={() => void openDeviceDialer()}
          />
        </View>
      </ScrollArea>
    </TemplateOrganism>
  );
}

const useStyles = themed(({ colors }) => ({
  page: { flexGrow: 1, padding: 24, gap: 16 },
  logo: { width: 56, height: 35 },
  picture: { width: 135, height: 157, alignSelf: 'center', marginVertical: 8 },
  paragraph: {
    fontFamily: fontFamily.simplonRegular,
    fontSize: 18,
    lineHeight: 26,
    color: colors.light_black_text,
  },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
}));
