import { StyleSheet } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { openExternal } from '@/core/platform/links';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { RoundedInfo } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

/** Tells that the company's legal name changes. */
export function AlertInfoChangeCNPJ() {
  const { getConfigAsString } = useRemoteConfig();
  const { blue_dark: color, blue_light_bg: backgroundColor } = useTheme().theme.colors;
  const type = { fontSize: 14, lineHeight: 19.6, color };
  return (
    <AlertSimple backgroundColor={backgroundColor} icon={<RoundedInfo style={{ color }} />}>
      <SimpleText
        textContent="A razão social da Zelto Fibra vai mudar pra Brivon Serviços de Rede Nordeste S/A."
        {...type}
      />
      <Touchable
        role="link"
        tagId="btn_consultar_regulamento"
        hitSlop={12}
        onPress={() =>
          void openExternal(
            getConfigAsString(configNames.CONSULT_REGULATION_ALTERATION_CNPJ_URL_F52415),
          )
        }
        style={styles.link}
      >
        <SimpleText textContent="Saiba mais." {...type} fontFamily={fontFamily.openSansBold} />
      </Touchable>
    </AlertSimple>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
