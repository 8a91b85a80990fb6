import { View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { AlertBlockMessage } from '@/core/store/records';
import { Gradient } from '@/ui/atoms/Gradient';
import { LinkWithIcon } from '@/ui/atoms/links';
import { MessageText, SimpleText } from '@/ui/atoms/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed, useTheme } from '@/ui/theme/theme';

import { hasMainButton } from './hasMainButton';

/** One of several alerts. */
export function AlertInfoCard({ onPress, ...alert }: AlertBlockMessage & { onPress: () => void }) {
  const { getConfigAsBoolean } = useRemoteConfig();
  const { theme } = useTheme();
  const styles = useStyles();
  const { gradientColor1, gradientColor2 } = theme.cards;
  const text = alert.message || alert.alertTitle;
  const tag = `alerta_carrossel_${text}`;
  const onLayout = useViewTag(tag);
  return (
    <View testID={alert.contract} style={styles.card} onLayout={onLayout}>
      <View style={styles.content}>
        <SimpleText
          textContent={alert.contract}
          fontFamily={fontFamily.openSansSemiBold}
          fontSize={14}
          color={theme.colors.gray_text}
        />
        <MessageText textContent={text} />
      </View>
      {hasMainButton(alert, getConfigAsBoolean(configNames.ENABLE_INVOICE_DETAIL_V2)) && (
        <LinkWithIcon
          textContent={alert.button}
          bold
          marginBottom={0}
          tagId={`${tag}_btn_${alert.button}`}
          onPress={onPress}
        />
      )}
      <Gradient horizontal colors={[gradientColor1, gradientColor2]} style={styles.line} />
    </View>
  );
}

const useStyles = themed(({ cards }) => ({
  card: {
    width: 270,
    minHeight: 200,
    gap: 16,
    padding: 20,
    paddingBottom: 25,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: cards.backgroundColor,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  content: { flexGrow: 1, gap: 8 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 5 },
}));
