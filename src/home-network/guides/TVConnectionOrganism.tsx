/*
 * Turns the data of one TV step into its content and its buttons. The two components are separate
 * because the page takes its buttons apart from its children; both get the same step. They keep no
 * state and decide nothing about navigation: each press goes to a callback of the screen, and
 * buttonType settles which callback a button gets.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { SimpleText } from '@/ui/atoms/texts';
import { CableInternet, Icon, Network, WiFiInternet } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { ButtonPair, GuideTitle, LinkRow, Paragraph } from './guidePieces';
import type { TVConnectionStep, TVLink } from './tvStep';

/**
 * Keyed by the same names as onPressLink, so one link of a step finds both its looks and its
 * action. A new TVLink needs an entry in each.
 */
const linkRows = {
  cable: { title: texts.getConnectViaCableText(), Picture: CableInternet },
  wifi: { title: texts.getConnectViaWiFiText(), Picture: WiFiInternet },
  checkNetwork: { title: texts.getVerifyInternetConnectionText(), Picture: Network },
};

/**
 * The const assertion keeps the looks as literal keys, with which the theme's icons can be
 * indexed.
 */
const alerts = {
  warn: { name: texts.getExclamationAlertText(), look: 'warningIcon' },
  success: { name: texts.getRoundedCheckIconText(), look: 'checkIcon' },
} as const;

function AlertIcon({ alertType }: { alertType: keyof typeof alerts }) {
  const { name, look } = alerts[alertType];
  return <Icon name={name} width={40} style={useTheme().theme.icons[look]} />;
}

const SubFlowText = ({ text }: { text?: string }) => (
  <SimpleText
    textContent={text}
    fontSize={14}
    fontFamily={fontFamily.simplonMedium}
    color={useTheme().theme.colors.gray_mid_accent}
  />
);

type Props = { step: TVConnectionStep; onPressLink: Record<TVLink, () => void> };

/**
 * Optional texts are passed on as they are, without a check here. The picture is compared with
 * undefined because a bundled image is a number in React Native, and a plain truth test would
 * treat 0 as no picture.
 */
export const TVConnectionOrganism = ({ step, onPressLink }: Props) => (
  <>
    {step.icon && <AlertIcon alertType={step.icon} />}
    <SubFlowText text={step.subFlow} />
    <GuideTitle text={step.titleText} />
    <Paragraph text={step.secondaryText} />
    <Paragraph text={step.tertiaryText} />
    {step.imageStep !== undefined && (
      <Image source={step.imageStep} alt="" resizeMode="contain" style={styles.picture} />
    )}
    {step.links && (
      <View>
        {step.links.map((link) => (
          <LinkRow key={link} {...linkRows[link]} onPress={onPressLink[link]} />
        ))}
      </View>
    )}
  </>
);

type ButtonsProps = {
  step: TVConnectionStep;
  /**
   * Not always a move: for a step with showConfirmationModal the screen passes the function that
   * opens the question.
   */
  onPressOn: () => void;
  onPressBack: () => void;
  onPressChangeCable: () => void;
  onPressBackToHome: () => void;
};

/**
 * There is no default case. A new buttonType without a case of its own would fall through and
 * leave the page with no buttons.
 */
export function TVConnectionButtons({ step, onPressOn, onPressBack, ...props }: ButtonsProps) {
  switch (step.buttonType) {
    case 'not':
      return null;
    case 'advance':
      return <ButtonPrimary title="Ok, vamos lá!" onPress={onPressOn} />;
    case 'backToHome':
      return <ButtonPrimary title="Voltar pro inicio" onPress={props.onPressBackToHome} />;
    case 'advanceAndBack':
      return (
        <ButtonPair
          outlined={{ title: texts.getBackText(), onPress: onPressBack }}
          primary={{ title: 'Avançar', onPress: onPressOn }}
        />
      );
    // These two look the same and differ only in where "no" goes. In the cable branch "Não está
    // conectada" opens the change of the cable instead of going back.
    case 'yesAndNo':
    case 'yesAndNoIsConnected':
      return (
        <View style={styles.column}>
          <ButtonPrimary title={step.buttonTextYes} onPress={onPressOn} />
          <ButtonHyperLink
            title={step.buttonTextNo}
            onPress={step.buttonType === 'yesAndNo' ? onPressBack : props.onPressChangeCable}
          />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  picture: { width: 221, height: 148, alignSelf: 'center' },
  column: { gap: 8 },
});
