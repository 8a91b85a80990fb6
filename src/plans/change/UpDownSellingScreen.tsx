/*
 * Shows the current plan above the offers that can replace it, and turns a choice into a request
 * for the next screen. The group from the route decides which offers and wording appear, except in
 * an address change, where offers are not narrowed to one group. On a choice the direction is
 * worked out anew from the speeds, the request is completed, and obstacleOf decides between a
 * feedback screen and the order page. Params this screen does not use itself travel along inside
 * the request.
 */
import { StyleSheet, View } from 'react-native';

import { exitToTab, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { PlanOffer, PlanOfferResource } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { configNames, useRemoteConfig, useTheme } from '@/hooks';
import { Separator } from '@/ui/atoms/Separator';
import { SimpleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { AvailableDataPlansUpDownSellingOrganism } from '../AvailableDataPlansUpDownSellingOrganism';
import { directionOf, hasOverdueBillet, offersOf } from '../planOffers';
import { directions, findDirection } from './directions';
import { monthlyText } from './offerTexts';
import { isPostPaid } from './paymentCompliance';
import type { PlanChangeRequestParams } from './planChangeParams';
import { PlanChangeTemplate } from './PlanChangeTemplate';
import { obstacleOf } from './planDecisions';
import { offerTag, paymentOf, useButtonTag, useViewTags } from './planTags';
import { SectionTitle } from './SectionTitle';

/** The present plan, and those that the customer can choose in its place. */
export function UpDownSellingScreen({ navigation, route }: ScreenProps<'UpDownSelling'>) {
  // The rest object is what the request is built from, so params of another journey, such as the
  // addressId of an address change, reach the order without being named here. The three taken out
  // are not passed on as they came.
  const { offerFilter, compliantPayment, tagFlow, ...handedOn } = route.params;
  const { infoData, offerDetailTexts, prevScreen, fromChangeAddress } = handedOn;
  const { currentOffer, paymentInfo } = infoData;
  // A missing or unknown filter falls back to upSelling, so the lookup in directions finds a row.
  const group = offerFilter && findDirection(offerFilter) ? offerFilter : 'upSelling';
  const direction = directions[group];
  const contract = useSelector((state) => state.contract.contract);
  const { getConfigAsBoolean } = useRemoteConfig();
  const tagClickBtn = useButtonTag(paymentInfo);

  const currentTag = offerTag(currentOffer?.offerName, currentOffer?.price);
  // With the group upSelling and a tagFlow of alterar_plano_upgrade, the current plan and the flow
  // are both reported. A tagFlow that differs from the direction's own reports neither, unless the
  // address is being changed.
  useViewTags(
    fromChangeAddress || tagFlow === direction.tagFlow
      ? [[currentTag, paymentOf(paymentInfo)], [direction.tagFlow]]
      : [],
    tagFlow,
  );

  // Only the two tab names count as exits. Another prevScreen, such as the route name that
  // SelectBroadBandScreen passes, means one step back.
  function goBack() {
    if (prevScreen === 'HomeStack' || prevScreen === 'ProductsStack')
      exitToTab(navigation, prevScreen);
    else goBackOrHome(navigation);
  }

  // Going from 500 to 200 counts as downSelling even when the page was opened for upSelling; the
  // page's group stands in when the speeds give no direction.
  function onChooseOffer(offer: PlanOffer) {
    // The speeds decide, whichever group the offer came in.
    const chosen = directionOf(currentOffer?.downloadSpeed, offer.downloadSpeed) ?? group;
    // In an address change the offer's type is rewritten to match the chosen direction. The
    // comparison with false is strict, so a missing compliantPayment does not mark the customer as
    // non-compliant, and the mark is set for upSelling alone.
    const request: PlanChangeRequestParams = {
      ...handedOn,
      selectedOffer: fromChangeAddress ? { ...offer, type: chosen } : offer,
      offerFilter: chosen,
      paymentInfo,
      shouldNotifyAboutOpenBill: hasOverdueBillet(contract),
      isNonCompliantPostPaid:
        isPostPaid(contract) && compliantPayment?.isCompliant === false && chosen === 'upSelling',
    };
    tagClickBtn(direction.tagName);
    // The obstacle is judged from the finished request, so its fields must be set before this
    // call. A type that comes back is added to the same request for the feedback screen.
    const type = obstacleOf(request);
    if (type) navigation.navigate('UpDownSellingFeedback', { ...request, type });
    else
      navigation.navigate('UpDownSellingRequests', {
        ...request,
        tagFlow: directions[chosen].tagFlow,
      });
  }

  function onClickOfferDetail(linkText: string, selectedOffer: PlanOffer) {
    const detail = { selectedOffer, offerDetailTexts, paymentInfo, tagFlow: direction.tagFlow };
    navigation.navigate('UpDownSellingOfferDetail', detail);
    // The leading plus sign of the link is not part of the reported label.
    tagClickBtn(linkText.replace('+ ', ''));
  }

  return (
    <PlanChangeTemplate
      title={texts.getChangePlanText()}
      testID="UpDownSellingTemplate"
      isFullWidth
      goBack={goBack}
      tagBack={() => tagClickBtn('voltar')}
    >
      {Boolean(currentOffer) && <CurrentInternetDataPlanOrganism offer={currentOffer} />}
      <AvailableDataPlansUpDownSellingOrganism
        offers={offersOf(infoData, fromChangeAddress ? undefined : group)}
        oldDownloadSpeed={currentOffer?.downloadSpeed}
        changeSpeedText={direction.word}
        isUpDownOfferDetailsEnabled={getConfigAsBoolean(configNames.ENABLE_UPDOWN_OFFER_DETAILS)}
        {...{ fromChangeAddress, onChooseOffer, onClickOfferDetail }}
      />
    </PlanChangeTemplate>
  );
}

/**
 * The caller draws this only when there is a current offer, so the fields are read without a
 * check.
 */
function CurrentInternetDataPlanOrganism({ offer }: { offer: PlanOfferResource['currentOffer'] }) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.current}>
      <SectionTitle title={texts.getCurrentPlanText().toUpperCase()} />
      <SimpleText
        textContent={offer.offerName}
        textTestID="offerName"
        fontSize={20}
        fontFamily={fontFamily.simplonBold}
      />
      <SimpleText
        textContent={monthlyText(offer.price, ' /mês')}
        textTestID="offerPriceID"
        fontSize={16}
        color={colors.gray_text}
      />
      <Separator style={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  current: { marginHorizontal: 24 },
  divider: { marginTop: 15, marginBottom: 4 },
});
