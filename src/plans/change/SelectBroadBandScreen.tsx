/*
 * Builds a menu of up to three speed changes and a cancellation from remote switches, the offers
 * in the route params and the contract in the store. A press on an entry is reported first; then
 * it leads either into the journey itself or, for post-paid customers whose switch is off, to a
 * feedback screen. The cancellation runs through a hook, whose loading state and error sheet are
 * drawn beside the template. The sheet's primary button goes through the same press handler again,
 * so a retry is checked and reported like a first try.
 */
import { StyleSheet } from 'react-native';

import { exitToProducts } from '@/core/navigation/exits';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { configNames, useAnalytics, useRemoteConfig, useTheme } from '@/hooks';
import * as paymentResults from '@/payment-method/paymentResultTypes';
import { Separator } from '@/ui/atoms/Separator';
import { SubtitleText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ChevronRight } from '@/ui/icons/Icon';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { directions } from './directions';
import { isPostPaid } from './paymentCompliance';
import { PlanChangeTemplate } from './PlanChangeTemplate';
import { useCancellationRequest } from './useCancellationRequest';

/** `notInApp` is what post-paid customers get while the way is closed to them. */
const speedOptions = [
  {
    offerFilter: 'upSelling',
    setting: configNames.ENABLE_UP_SELLING,
    testID: 'increaseSpeed',
    notInApp: paymentResults.CHANGE_MIGRATION_JOURNEY_PREPAID_UP_CUSTOMERS,
  },
  {
    offerFilter: 'downSelling',
    setting: configNames.ENABLE_DOWN_SELLING,
    testID: 'decreaseSpeed',
    notInApp: paymentResults.CHANGE_MIGRATION_JOURNEY_PREPAID_DOWN_CUSTOMERS,
  },
  {
    offerFilter: 'sideSelling',
    setting: configNames.ENABLE_SIDE_SELLING,
    testID: 'keepSpeed',
    notInApp: paymentResults.CHANGE_MIGRATION_JOURNEY_PREPAID_SIDE_CUSTOMERS,
  },
] as const;

/** Asks what the customer wants to do with a product: change its speed, or cancel it. */
export function SelectBroadBandScreen(props: ScreenProps<'SelectBroadBandScreen'>) {
  const { navigation, route } = props;
  const { infoData, offerDetailTexts, compliantPayment, productDetail } = route.params;
  const { tagClick } = useAnalytics();
  const { getConfigAsBoolean: isOn } = useRemoteConfig();
  const paysAfterwards = useSelector((state) => isPostPaid(state.contract.contract));
  const cancellation = useCancellationRequest(props);

  function navigateBack() {
    // With a product at hand the stack is cleared and its detail page opened afresh; without one
    // there is no such page to show, and the products are the way out.
    if (!productDetail) exitToProducts(navigation);
    else
      navigateAndClearStack(navigation, 'AppStack', {
        screen: 'ProductDetail',
        params: { productDetail },
      });
    tagClick('btn_voltar');
  }

  // The option's offerFilter finds its row in directions: downSelling has the word Diminuir, so
  // the press is reported as btn_diminuir_velocidade and the next screen gets
  // alterar_plano_downgrade as its tagFlow.
  function navigateToUpDownSellingStack({ offerFilter, notInApp }: (typeof speedOptions)[number]) {
    const { word, tagFlow } = directions[offerFilter];
    tagClick(`btn_${word.toLowerCase()}_velocidade`);
    // This check comes before the offers are looked at, so a post-paid customer is turned away
    // while the switch is off. For the others the switch plays no part.
    if (paysAfterwards && !isOn(configNames.ENABLE_MIGRATION_JOURNEY_PREPAID_CUSTOMERS_F36059)) {
      navigation.navigate('FeedbackChangePaymentMethod', { type: notInApp });
    } else if (infoData) {
      // UpDownSelling takes currentOffer out of infoData at once and would throw without it, so
      // nothing is opened when it is absent.
      const offers = { infoData, offerDetailTexts, compliantPayment, offerFilter };
      navigation.navigate('UpDownSelling', { ...offers, prevScreen: route.name, tagFlow });
    }
  }

  function onPressCancel() {
    tagClick('btn_solicitar_cancelamento');
    const setting = configNames.ENABLE_NEW_CANCELLATION_FLOW_FOR_NEW_PREPAID_CUSTOMERS_F36058;
    // The result of run is returned, so the error sheet's button receives it when it calls this
    // handler for a retry.
    if (!paysAfterwards || isOn(setting)) return cancellation.run();
    navigation.navigate('FeedbackChangePaymentMethod', {
      type: paymentResults.CHANGE_NEW_CANCELLATION_FLOW_FOR_NEW_PREPAID_CUSTOMERS,
    });
  }

  // An option needs both its switch and an offer group of its own type. With all switches on and
  // groups upSelling and sideSelling, increaseSpeed and keepSpeed remain, in the order of
  // speedOptions. Without infoData no speed option is left, while the cancellation can still be
  // shown.
  const offered = speedOptions.filter(
    ({ setting, offerFilter }) =>
      isOn(setting) && infoData?.offers.some(({ type }) => type === offerFilter),
  );
  return (
    <>
      <PlanChangeTemplate title={texts.getChangeDataPlanText()} goBack={navigateBack}>
        <TitleText
          textContent={texts.getWhatDoYouWannaDoText()}
          fontSize={28}
          fontFamily={fontFamily.simplonBold}
          style={styles.title}
        />
        {offered.map((option) => (
          <Option
            key={option.offerFilter}
            title={directions[option.offerFilter].title}
            testID={option.testID}
            onPress={() => navigateToUpDownSellingStack(option)}
          />
        ))}
        {route.params.isCancelationEnabled && (
          <Option title={texts.getUnsubscribeText()} testID="cancelation" onPress={onPressCancel} />
        )}
      </PlanChangeTemplate>
      <LoadingOverlay isVisible={cancellation.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={cancellation.refRBSheet}
        attemptsRetryTimes={1}
        outlinedButtonTestID="networkError"
        onPressPrimary={onPressCancel}
      />
    </>
  );
}

/**
 * Whatever is not the title goes on to Touchable, so the testID and the press land on the same
 * element.
 */
function Option({ title, ...press }: { title: string; testID: string; onPress: () => unknown }) {
  const { green: color } = useTheme().theme.colors;
  return (
    <>
      <Touchable {...press} style={styles.option}>
        <SubtitleText textContent={title} style={styles.optionTitle} />
        <ChevronRight style={{ color }} />
      </Touchable>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 16 },
  option: { flexDirection: 'row', alignItems: 'center', paddingVertical: 36 },
  optionTitle: { flex: 1 },
});
