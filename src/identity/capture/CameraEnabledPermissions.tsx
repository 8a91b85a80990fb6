import { StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/ui/atoms/buttons';
import { Photography } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { IdentityPage } from '../page/IdentityPage';
import { documentStep, Heading, Paragraph, StepLabel } from '../page/pageTexts';
import { openSettings } from './useCamera';

export function CameraEnabledPermissions() {
  const { colors } = useTheme().theme;
  return (
    <IdentityPage
      foot={
        <ButtonPrimary
          title="Habilitar acesso à câmera"
          tagId="btn_habilitar_camera"
          onPress={openSettings}
        />
      }
    >
      <StepLabel>{documentStep}</StepLabel>
      <View style={styles.middle}>
        <Photography width={96} style={{ color: colors.green }} />
        <Heading textAlign="center" fontFamily={fontFamily.simplonBold}>
          Habilite o acesso à sua câmera
        </Heading>
        <Paragraph textAlign="center">
          Precisamos acessar a sua câmera pra você conseguir tirar as fotos por aqui.
        </Paragraph>
      </View>
    </IdentityPage>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
