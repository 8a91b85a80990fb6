/*
 * Builds the result shown when one or more services are down. The names from the route are cleaned
 * once, and their number then decides the wording of both the title and the body, where `Outage`
 * draws the list, the explanation and the alert. One button continues through the callback in the
 * params, the other goes home.
 */
import { StyleSheet, Text, View } from 'react-native';

import { exitToHome } from '@/core/navigation/exits';
import { useAnalytics, useTheme } from '@/hooks';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { MessageText } from '@/ui/atoms/texts';
import { RoundExclamation } from '@/ui/icons/Icon';
import { resultScreen } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { images } from '@/ui/theme/images';

export type ServiceUnavailableParams = {
  /** The services that are down, by name. */
  vt_channels?: string[];
  /** Goes on with the diagnosis. */
  verifyOpenOs?: () => void;
};

const waitForIt = texts.getServiceUnavailableFBContentSubTitleText();
const otherMatter = 'Quer tratar sobre outro assunto? Escolha “Continuar”.';

/**
 * Two or more names get the plural title and are listed in the body. With one name, ['A'], the
 * title reads "O serviço A está indisponível."; with none the spread adds nothing and it reads "O
 * serviço está indisponível."
 */
const dynamicTextInfo = (channels: string[]) =>
  channels.length > 1
    ? {
        title: 'Estes serviços não estão disponíveis:',
        textContent: `${waitForIt.trim()} ${otherMatter}`,
      }
    : {
        title: ['O serviço', ...channels, 'está indisponível.'].join(' '),
        textContent: otherMatter,
      };

/**
 * Used both as props of `MessageText` and as styles of `Text`, so these objects may hold only keys
 * that both accept.
 */
const regular = { fontFamily: fontFamily.simplonRegular };
const medium = { fontFamily: fontFamily.simplonMedium };

function Outage({ channels }: { channels: string[] }) {
  const { colors } = useTheme().theme;
  const { tagView } = useAnalytics();
  // Must agree with the test in `dynamicTextInfo`: the waiting text stands in the paragraph for a
  // single service and in `textContent` for several, so that it appears exactly once.
  const areSeveral = channels.length > 1;
  const warning = { color: colors.orange_dark };
  // Only the first name is reported, however many are down; an empty list reports nothing.
  const tagFirstChannel = () => {
    if (channels[0]) tagView(channels[0]);
  };
  return (
    <View style={styles.content} onLayout={tagFirstChannel}>
      {areSeveral && (
        <MessageText {...regular} textContent={channels.map((name) => `• ${name}`).join('\n')} />
      )}
      <Text style={[styles.paragraph, { color: colors.almost_black }]}>
        <Text style={medium}>{texts.getServiceUnavailableFBContentTitleText()}</Text>
        {!areSeveral && waitForIt}
      </Text>
      <MessageText {...regular} textContent={dynamicTextInfo(channels).textContent} />
      <AlertSimple
        backgroundColor={colors.orange_peach_dark}
        icon={<RoundExclamation style={warning} />}
      >
        <MessageText
          {...medium}
          {...warning}
          textContent={texts.getServiceUnavailableFBAlertTitleText()}
        />
        <MessageText
          {...regular}
          {...warning}
          textContent={texts.getServiceUnavailableFBAlertSubTitleText()}
        />
      </AlertSimple>
    </View>
  );
}

/** What the customer misses is down for everybody, whichever the provider. */
export const ServiceUnavailableFbScreen = resultScreen<ServiceUnavailableParams>(({ params }) => {
  // Anything but an array counts as no names, and empty entries are dropped: ['A', ''] becomes
  // ['A'] and gets the singular wording.
  const channels = Array.isArray(params.vt_channels) ? params.vt_channels.filter(Boolean) : [];
  return {
    dynamicV2: true,
    image: images.insucesso,
    title: dynamicTextInfo(channels).title,
    middleContent: () => <Outage channels={channels} />,
    isMarginTopScrollView: true,
    topButtonTitle: texts.getServiceUnavailableFBFirstButtonTitleText(),
    topButtonType: 'secondary',
    onPressTopButton({ analytics }) {
      // Without the callback there is nothing to continue with, so the press is not tagged either.
      if (!params.verifyOpenOs) return;
      analytics.tagClick('btn_continuar');
      params.verifyOpenOs();
    },
    middleButtonTitle: texts.getServiceUnavailableFBSecondButtonTitleText(),
    onPressMiddleButton({ analytics, navigation }) {
      analytics.tagClick('btn_ir_tela_inicial');
      exitToHome(navigation);
    },
  };
});

/**
 * Declared below its use, which works because `Outage` reads it only when rendering, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  content: { marginTop: 16, gap: 16 },
  paragraph: { ...regular, fontSize: 16, lineHeight: 24 },
});
