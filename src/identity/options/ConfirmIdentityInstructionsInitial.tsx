import { Text } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { ScreenProps } from '@/core/navigation/navigation';
import { openExternal } from '@/core/platform/links';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { IdentityPage } from '../page/IdentityPage';
import { Attention, Caption, Heading, Paragraph } from '../page/pageTexts';

function PrivacyNote() {
  const { getConfigAsString } = useRemoteConfig();
  const { colors, button } = useTheme().theme;
  const openLink = () => {
    const address = getConfigAsString(configNames.PRIVACY_PORTAL_URL);
    if (address) void openExternal(address);
  };
  const small = { fontSize: 12, lineHeight: 18 };
  return (
    <Text style={small}>
      <Paragraph {...small} color={colors.gray_text}>
        Este processo é feito de maneira segura e conforme a Lei Geral de Proteção de Dados (LGPD).
        Pra mais informações, acesse
      </Paragraph>{' '}
      <Caption
        {...small}
        color={button.hyperlink.textColor}
        textDecorationLine="underline"
        onPress={openLink}
      >
        o Portal de Privacidade da Zelto.
      </Caption>
    </Text>
  );
}

export const ConfirmIdentityInstructionsInitial = ({
  navigation,
}: ScreenProps<'ConfirmIdentityInstructionsInitial'>) => (
  <IdentityPage
    foot={
      <>
        <ButtonPrimary
          title={texts.getContinueText()}
          tagId="btn_continuar"
          onPress={() => navigation.navigate('ConfirmIdentityOptionsDocuments')}
        />
        <PrivacyNote />
      </>
    }
  >
    <Heading fontSize={24} lineHeight={30}>
      Tenha em mãos ou em arquivo digital um documento oficial seu com foto
    </Heading>
    <Paragraph>
      Vamos pedir pra você nos enviar uma foto ou arquivo digital de um documento seu, como carteira
      de habilitação, e uma selfie.
    </Paragraph>
    <Attention title="Você só precisa confirmar a sua identidade se a Zelto tiver solicitado">
      Se não pedimos pra você fazer isso, não é necessário fazer.
    </Attention>
  </IdentityPage>
);
