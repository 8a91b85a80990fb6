import { StyleSheet, View } from 'react-native';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { routesNames, tagFlows } from '@/core/navigation/routesNames';
import type { PlanOffer } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { AvailableDataPlansUpDownSellingOrganism } from '@/plans/AvailableDataPlansUpDownSellingOrganism';
import { hasOverdueBillet, offersOf } from '@/plans/planOffers';
import { ButtonHyperLink } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';

import { gatheredOf } from '../steps/cancelParams';

const offerFilter = 'downSelling';

/** Slower and cheaper plans in place of the cancellation. Choosing one leaves it for a change of plan. */
export function CancelProductRetentionScreen({
  navigation,
  route: { params },
}: ScreenProps<'CancelProductRetention'>) {
  const { infoData, offerDetailTexts } = params;
  const analytics = useAnalytics();
  const mustPayFirst = useSelector((state) => hasOverdueBillet(state.contract.contract));
  const offers = offersOf(infoData, offerFilter);

  function onChooseOffer(selectedOffer: PlanOffer) {
    if (!infoData) return;
    analytics.tagClick('btn_eu_quero');
    const { currentFlow } = analytics;
    const request = {
      selectedOffer,
      offerFilter,
      infoData,
      offerDetailTexts,
      paymentInfo: infoData.paymentInfo,
      shouldNotifyAboutOpenBill: mustPayFirst,
      // By this the change of plan knows an offer that keeps a customer.
      tagFlow: currentFlow.includes('cancelamento') ? currentFlow : tagFlows.cancelPlan,
    } as const;
    if (!mustPayFirst) analytics.changeScreen(routesNames.UpDownSellingRequests.tagName);
    navigateAndClearStack(
      navigation,
      'UpDownSellingStack',
      mustPayFirst
        ? {
            screen: 'UpDownSellingFeedback',
            params: { ...request, type: 'BILLET_NO_COMPLIANCE_DOWNGRADE' },
          }
        : { screen: 'UpDownSellingRequests', params: request },
    );
  }

  const onViewNextOfferInCarousel = (index: number) =>
    analytics.tagView(`${offers[0]?.name ?? ''}_${Math.round(offers[index]?.totalPrice ?? 0)}`);

  const goOn = () =>
    navigation.navigate('CancelVerificationLoading', {
      ...gatheredOf(params),
      option: 'CANCEL_PRODUCT',
    });

  return (
    <TemplateOrganism testID="CancelProductRetentionScreen">
      <View style={styles.bar}>
        <ActionBarArrow />
      </View>
      <ScrollArea showsVerticalScrollIndicator={false}>
        <AvailableDataPlansUpDownSellingOrganism
          offers={offers}
          oldDownloadSpeed={infoData?.currentOffer?.downloadSpeed}
          titleText={texts.getCancelProductRetentionTitleText()}
          isTitleIconEnabled={false}
          changeSpeedText={texts.getIWantText()}
          isUpDownOfferDetailsEnabled={false}
          onChooseOffer={onChooseOffer}
          onViewNextOfferInCarousel={onViewNextOfferInCarousel}
        />
      </ScrollArea>
      <View style={styles.foot}>
        <ButtonHyperLink
          testID="cancelProductRetentionScreenButton"
          title={texts.getContinueCancellationText()}
          tagId="btn_continuar_cancelamento"
          onPress={goOn}
        />
      </View>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 24 },
  foot: { padding: 24, paddingTop: 8 },
});
