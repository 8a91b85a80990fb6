/*
 * Shows the chosen plan with its payment and an alert, and sends the order on confirmation. The
 * route params carry the request that was put together when the offer was chosen; the direction,
 * the alert and the tags are derived from them on each render. usePlanOrder does the ordering, and
 * its loading flag and sheet drive the overlay and the error dialog. Post-paid customers get a
 * shorter page without the way back to the offers.
 */
import { StyleSheet, View } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { configNames, useAuthentication, useRemoteConfig } from '@/hooks';
import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { tagClickBSChat } from '../change-results/planResultTags';
import { findDirection } from './directions';
import {
  NewDataPlanInfoOrganism,
  NewDataPlanInfoOrganismV2,
  NewDataPlanPaymentInfoOrganism,
} from './NewDataPlanOrganisms';
import { isPostPaid } from './paymentCompliance';
import type { PlanChangeRequestParams } from './planChangeParams';
import { PlanChangeTemplate } from './PlanChangeTemplate';
import * as tags from './planTags';
import { usePlanOrder } from './usePlanOrder';

/**
 * The keys dacc and creditcard must equal the paymentMean values, since alertOf uses the mean as
 * the key. Text and tag share a row, so the report matches the alert that was picked.
 */
const alerts = {
  nextBill: {
    text: texts.getTheValueOfYourPlanWillBeChangedText(),
    tag: 'alerta_valor_alterado_proxima_fatura',
  },
  dacc: {
    text: texts.getThisTimeYouWillPayWithBilletDaccText(),
    tag: 'alerta_pagamento_boleto_prox_mes_sera_paga_no_dacc',
  },
  creditcard: {
    text: texts.getThisTimeYouWillPayWithBilletCreditCardText(),
    tag: 'alerta_pagamento_boleto_prox_mes_sera_paga_no_cc',
  },
};

/**
 * Without an open bill the next-bill alert applies, whatever the payment. With one, a mean of dacc
 * gives alerts.dacc, and any mean other than the two listed, or missing payment data, gives no
 * alert.
 */
function alertOf({ shouldNotifyAboutOpenBill, paymentInfo }: PlanChangeRequestParams) {
  if (!shouldNotifyAboutOpenBill) return alerts.nextBill;
  const mean = paymentInfo?.paymentMean;
  return mean === 'dacc' || mean === 'creditcard' ? alerts[mean] : undefined;
}

/** The last look at the chosen plan, and its order. */
export function UpDownSellingRequestScreen(props: ScreenProps<'UpDownSellingRequests'>) {
  const { navigation, route } = props;
  const { selectedOffer, offerFilter, paymentInfo, offerDetailTexts } = route.params;
  // This is undefined for a filter that is no group, which is why the title, the chat flow and the
  // tag flow are read from it with optional chaining.
  const direction = findDirection(offerFilter);
  const alert = alertOf(route.params);
  const isCompany = useAuthentication().userInfo?.isCompany;
  const paysAfterwards = useSelector((state) => isPostPaid(state.contract.contract));
  const hasDetails = useRemoteConfig().getConfigAsBoolean(configNames.ENABLE_UPDOWN_OFFER_DETAILS);
  const { run, loading, refRBSheet } = usePlanOrder(props);

  const tagClickBtn = tags.useButtonTag(paymentInfo);
  const payment = tags.paymentOf(paymentInfo);
  // Entries that are missing or empty are dropped by the flatMap below, so each reported view has
  // an id. A payment of cartao_de_credito becomes forma_de_pagamento_cartao_de_credito.
  const seen = [
    tags.offerTag(selectedOffer.name, selectedOffer.totalPrice),
    payment.payment && `forma_de_pagamento_${payment.payment}`,
    alert?.tag,
  ];
  tags.useViewTags(
    seen.flatMap((id) => (id ? [[id, payment]] : [])),
    route.params.tagFlow,
  );

  function openDetails(linkText: string) {
    const detail = { selectedOffer, offerDetailTexts, paymentInfo, tagFlow: direction?.tagFlow };
    navigation.navigate('UpDownSellingOfferDetail', detail);
    tags.tagClickOfferDetails(linkText, selectedOffer.name, isCompany);
  }

  // The click is reported as soon as the order has been started, without waiting for its outcome.
  function confirm() {
    void run();
    tagClickBtn(texts.getConfirmText());
  }

  function changeRequest() {
    const { infoData, prevScreen } = route.params;
    // The offers keep what else they know: the state of the bills, the new address.
    const offers = { infoData, offerFilter, prevScreen, offerDetailTexts };
    // The named params overwrite those the offers screen holds, and merge leaves its others alone.
    // The offerFilter sent back is the one worked out for the chosen plan, so the offers may
    // reopen in a different group from the one they were left in.
    navigation.navigate('UpDownSelling', offers, { merge: true });
    tagClickBtn(texts.getChangeRequestText());
  }

  // Both variants of the page get the same offer and payment. The alert text, the details link and
  // the separate payment block belong to customers who are not post-paid.
  const order = { offer: selectedOffer, paymentInfo };
  return (
    <>
      <PlanChangeTemplate
        title={direction?.title}
        goBack={() => goBackOrHome(navigation)}
        tagBack={() => tagClickBtn('voltar')}
      >
        {paysAfterwards ? (
          <NewDataPlanInfoOrganismV2 {...order} />
        ) : (
          <>
            <NewDataPlanInfoOrganism
              {...order}
              alertText={alert?.text}
              onPressDetails={hasDetails ? openDetails : undefined}
            />
            <NewDataPlanPaymentInfoOrganism {...order} />
          </>
        )}
        <View style={styles.buttons}>
          <ButtonPrimary title={texts.getConfirmText()} onPress={confirm} />
          {!paysAfterwards && (
            <ButtonSecondary title={texts.getChangeRequestText()} onPress={changeRequest} />
          )}
        </View>
      </PlanChangeTemplate>
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorCallOrChatDialogOrganism
        refRBSheetError={refRBSheet}
        userFlow={direction?.chatFlow}
        onOpen={() => tagClickBSChat(texts.getChatSpecialistText(), isCompany)}
        onPressRetry={run}
        onPressSecondaryTag={() =>
          tags.tagClickNetworkErrorBS(texts.getCallExpertText(), isCompany)
        }
        onPressTertiaryTag={() =>
          tags.tagClickNetworkErrorBS(texts.getChatSpecialistText(), isCompany)
        }
      />
    </>
  );
}

/**
 * The automatic margin takes up the free height, which pushes the buttons to the bottom when the
 * content is short.
 */
const styles = StyleSheet.create({ buttons: { marginTop: 'auto', paddingTop: 24, gap: 16 } });
