/*
 * Holds the pages for a customer whose phone is not in the contract's own Wi-Fi, all drawn by one
 * shared layout. The connect page opens the phone's settings and at once puts the follow-up page
 * in its place. From there a new check leads on to the contact page or back to the connect page,
 * so the two form a loop until the network is right or the customer leaves. The cancellation data
 * is passed along at each turn, because the contact page needs it in the end.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome, exitToProducts } from '@/core/navigation/exits';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { openWifiSettings } from '@/core/platform/otherApps';
import type { ButtonProps } from '@/ui/atoms/ButtonBase';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { resetTo } from '../steps/cancelExits';
import type { Warning } from './confirmationTexts';
import { useOwnNetworkCheck } from './useOwnNetworkCheck';

type Props = {
  title: string;
  /**
   * Exactly two paragraphs, drawn one below the other.
   */
  body: [Warning, Warning];
  button: ButtonProps;
  /** Home, unless told otherwise. */
  onBack?: () => void;
  /**
   * Shown unless set to false.
   */
  hasLater?: boolean;
};

function NetworkPage({ title, body, button, onBack, hasLater = true }: Props) {
  const navigation = useNavigation<Navigation>();
  // The arrow in the bar and the phone's own back button share this handler, so they cannot lead
  // to different places.
  const goBack = onBack ?? (() => exitToHome(navigation));
  useHardwareBack(goBack);
  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getCancelPlanText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" onGoBack={goBack} />}
    >
      <ContentBlockTemplate
        iconType="warning"
        title={title}
        bodyContent={
          <>
            <StyleTextV2 content={body[0]} />
            <StyleTextV2 content={body[1]} />
          </>
        }
        bottomContent={
          <View style={styles.buttons}>
            <ButtonPrimaryV2 {...button} />
            {hasLater && (
              <ButtonHyperLinkV2
                title={texts.getComeBackLaterText()}
                tagId="btn_voltar_mais_tarde"
                onPress={() => exitToProducts(navigation)}
              />
            )}
          </View>
        }
      />
    </DefaultScreenWrapper>
  );
}

export function CancelWithoutFiberConnectionFeedback({
  navigation,
  route,
}: ScreenProps<'CancelWithoutFiberConnectionFeedback'>) {
  // Whoever comes back from the phone's settings finds the next screen.
  function connect() {
    // Not awaited, and a failure is swallowed: the customer moves on to the next page even if the
    // settings do not open.
    openWifiSettings().catch(() => {});
    // Runs while the settings are opening, so the follow-up page is already there when the
    // customer returns to the app.
    resetTo(navigation, {
      screen: 'AllowedToContinueCancellationFeedback',
      params: {
        infos: route.params?.infos,
        tagName: 'conseguiu_conectar_a_rede_zelto_fibra',
        tagFlow: tagFlows.cancelPlan,
      },
    });
  }
  return (
    <NetworkPage
      title={texts.getYouNotConectedWithZeltoFiberText()}
      body={[texts.getConnectYourDeviceToZeltoFiberText(), texts.getUseTheBottomBellowText()]}
      button={{ title: texts.getConnectText(), tagId: 'btn_conectar', onPress: connect }}
    />
  );
}

/** A check that fails changes nothing here: the button can be pressed again. */
export function AllowedToContinueCancellationFeedback({
  navigation,
  route,
}: ScreenProps<'AllowedToContinueCancellationFeedback'>) {
  // May be undefined when the page is opened without params; it is then passed on as it is.
  const infos = route.params?.infos;
  // No tags are given here, so a second refusal for another Wi-Fi reaches the connect page with
  // the cancellation data alone.
  const check = useOwnNetworkCheck(infos);
  return (
    <>
      <NetworkPage
        title={texts.getWereYouAbleToConnectZeltoFiberText()}
        body={[
          texts.getConnectedToZeltoFiberYouCanContinueText(),
          texts.getComeBackLaterAndTryAgainText(),
        ]}
        button={{
          title: texts.getContinueCancellationText(),
          tagId: 'btn_continuar_cancelamento',
          // The answer is handled inside the check, which does the navigating, so the promise is
          // dropped on purpose.
          onPress: () => void check.run(),
        }}
        onBack={() =>
          resetTo(navigation, { screen: 'CancelWithoutFiberConnectionFeedback', params: { infos } })
        }
      />
      <LoadingOverlay isVisible={check.loading} />
    </>
  );
}

/**
 * A dead end by design of its buttons: nothing here repeats the check or carries cancellation
 * data. Going back leads home, as no other target is given.
 */
export const CancelationNotAllowedFeedback = ({
  navigation,
}: ScreenProps<'CancelationNotAllowedFeedback'>) => (
  <NetworkPage
    title={texts.getYouNeedConnectZeltoFibraText()}
    body={[texts.getForSafetyMeasureText(), texts.getWithDeviceConnectedText()]}
    button={{
      title: texts.getOkIUnderstandText(),
      tagId: 'btn_entendi',
      // Leads to the same place as the link for coming back later, which is why that link is
      // switched off on this page.
      onPress: () => exitToProducts(navigation),
    }}
    hasLater={false}
  />
);

/**
 * The gap has an effect only when the link stands below the main button.
 */
const styles = StyleSheet.create({ buttons: { gap: 8 } });
