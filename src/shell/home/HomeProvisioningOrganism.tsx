import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { Gradient } from '@/ui/atoms/Gradient';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SimpleText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { SelectedContract } from './SelectedContract';

type Props = { userName: string; contractTitle?: string };

/** The contract's fibre is still to be installed. */
export function HomeProvisioningOrganism({ userName, contractTitle }: Props) {
  const onLayout = useViewTag('alerta_cliente_contrato_inativo');
  const onProductsLayout = useViewTag('alerta_aguardando_instalacao_sem_pendencia');
  return (
    <>
      <View onLayout={onLayout}>
        <ProvisioningAlertOrganism userName={userName} contractTitle={contractTitle} />
      </View>
      <Gradient horizontal colors={['#00AB0F', '#00AB0F', '#A7D507']} style={styles.line} />
      <SelectedContract onProductsLayout={onProductsLayout} />
    </>
  );
}

function ProvisioningAlertOrganism({ userName, contractTitle }: Props) {
  const { text, colors } = useTheme().theme;
  return (
    <View style={styles.alert}>
      <SimpleText
        textContent={texts.getWelcomeText({ name: userName })}
        fontSize={16}
        color={text.alertSubtitle.color}
      />
      <TitleText textContent={texts.getAlmostToHaveAllSpeedProvisioningText()} fontSize={24} />
      <SimpleText
        textContent={contractTitle}
        fontSize={16}
        fontFamily={fontFamily.openSansSemiBold}
      />
      <StyleTextV2
        content={texts.getYourInternetIsntInstalledText()}
        rootStyle={{
          fontFamily: fontFamily.openSansRegular,
          fontSize: 16,
          lineHeight: 24,
          color: colors.neutral_black_text,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  alert: { gap: 8, paddingHorizontal: 24, paddingBottom: 24 },
  line: { height: 5 },
});
