import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { normalizeTag } from '@/core/analytics/events';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { useSelector } from '@/core/store/store';
import {
  configNames,
  useAnalytics,
  useAuthentication,
  useChangePaymentMeanToCC,
  useChangePaymentMethod,
  useRemoteConfig,
} from '@/hooks';
import { ButtonOutlineV2 } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import type { SheetRef } from '@/ui/sheets/SheetMachine';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { CustomerPaymentMethodStatusModel } from '../changeOrderModels';
import { getPaymentMethodDescription, PaymentMean, paymentMeans, TYPES } from '../paymentMeans';
import { useSwitchPaymentMethod } from '../useSwitchPaymentMethod';
import { ChangeNotPossibleDialog } from './ChangeNotPossibleDialog';
import { NewPriceDialogOrganism } from './NewPriceDialogOrganism';
import { PaymentMethodList, type PaymentMethodTile } from './PaymentMethodList';
import { PaymentMethodNote } from './PaymentMethodNote';
import { PaymentUpdateRestrictionBottomSheet } from './PaymentUpdateRestrictionBottomSheet';

const means = [PaymentMean.CREDIT_CARD, PaymentMean.DACC, PaymentMean.BILLET];

/** Who owes a bill under post-paid rules cannot move to credit card. */
const getTiles = (isDelinquent: boolean): PaymentMethodTile[] =>
  means.map((mean) => ({
    title: paymentMeans[mean].title,
    SvgIcon: paymentMeans[mean].icon,
    selectionID: mean,
    tagName: `btn_${normalizeTag(paymentMeans[mean].title)}`,
    isAvailable: mean !== PaymentMean.CREDIT_CARD || !isDelinquent,
  }));

/** The change order is open: the customer picks the new payment mean. */
export function ChangePaymentMethodV2Screen({
  navigation,
  route,
}: ScreenProps<'ChangePaymentMethodV2'>) {
  const { paymentMean, orderNumber, customerPaymentStatus } = route.params ?? {};
  const status = CustomerPaymentMethodStatusModel.getInstance(
    customerPaymentStatus?.type,
    customerPaymentStatus?.isMonthlyBillPaid ?? null,
  );
  const oldPrice = useSelector(({ contract }) => contract.contract?.price);
  const { userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { tagClick } = useAnalytics();
  const { theme } = useTheme();
  const [newMethod, setNewMethod] = useState<PaymentMean>();
  const [date, setDate] = useState<string>();
  const refError = useRef<SheetRef>(null);
  const refPrices = useRef<SheetRef>(null);
  const refRestriction = useRef<SheetRef>(null);

  const { checkEligibleCanSwitchPaymentMethod, isLoading } = useSwitchPaymentMethod();
  const change = useChangePaymentMethod({
    refRBSheetNetworkError: refError,
    paymentMean,
    refRBSheetPrices: refPrices,
  });
  const card = useChangePaymentMeanToCC(orderNumber);
  const hasCardFailed = card.sessionIdError === true || card.protocolError === true;
  useEffect(() => {
    if (hasCardFailed) refError.current?.open();
  }, [hasCardFailed]);

  const startChange = {
    creditcard: () => card.openCreditCardBrowser(),
    dacc: () =>
      navigation.push('DaccChangeInstructions', {
        scope: 'migrar-cliente',
        orderNumber,
        tagFlow: tagFlows.changePaymentMethod,
      }),
    billet: () =>
      change.fetchChangePaymentMean({
        payMethod: { tpMethod: TYPES.BILLET },
        order: orderNumber,
      }),
  };

  const handleNewPrice = async (mean: PaymentMean) => {
    const isSamePrice = await change.fetchPaymentMeanPrice({
      oldPrice,
      oldPayMethod: paymentMean,
      newPayMethod: mean,
      _orderNumber: orderNumber,
    });
    if (isSamePrice) void startChange[mean]();
  };

  const handlePaymetMethodClick = async (mean: PaymentMean) => {
    const { eligible, newDom } = await checkEligibleCanSwitchPaymentMethod(paymentMeans[mean].code);
    setNewMethod(mean);
    if (!eligible) refError.current?.open();
    else if (mean === PaymentMean.CREDIT_CARD && status.isPostPaidCompliantWithPendingInvoice()) {
      setDate(newDom);
      refRestriction.current?.open();
    } else await handleNewPrice(mean);
  };

  const leave = () => {
    change.cancelChangeOrder(orderNumber);
    exitToPayments(navigation);
  };
  useHardwareBack(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else exitToPayments(navigation);
  });

  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getChangePaymentMethodText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" onGoBack={leave} />}
    >
      <ScrollArea contentContainerStyle={styles.page}>
        <TitleText textContent={texts.getHowYouWantToPayText()} fontSize={20} />
        <MessageText textContent={texts.getChangePaymentMethodBelowText()} />
        <PaymentMethodList
          tiles={getTiles(status.isPostPaidDelinquent())}
          paymentMean={paymentMean}
          canShowCreditCard={
            userInfo?.isCompany !== true ||
            getConfigAsBoolean(configNames.ENABLE_COMPANY_CREDIT_CARD)
          }
          handlePaymetMethodClick={(mean) => void handlePaymetMethodClick(mean)}
        />
        <PaymentMethodNote paymentMean={paymentMean} isDelinquent={status.isPostPaidDelinquent()} />
        <View style={styles.bottom}>
          <ButtonOutlineV2
            title={texts.getCancelText()}
            tagId="btn_cancelar"
            tintColor={theme.button.outlinedBlack.enabled.tintColor}
            onPress={leave}
          />
        </View>
      </ScrollArea>

      <ChangeNotPossibleDialog refRBSheet={refError} newMethod={newMethod} />
      <NewPriceDialogOrganism
        refRBSheet={refPrices}
        oldPrice={oldPrice}
        newPrice={change.newPrice}
        newMethod={newMethod}
        onClickPrimary={() => {
          refPrices.current?.close();
          if (newMethod) void startChange[newMethod]();
        }}
      />
      <PaymentUpdateRestrictionBottomSheet
        refRBSheet={refRestriction}
        height={532}
        currentPayMethod={getPaymentMethodDescription(paymentMean)}
        newPayMethod={getPaymentMethodDescription(newMethod)}
        date={date}
        onPressPrimaryBtn={() => {
          tagClick('btn_continuar');
          refRestriction.current?.close();
          if (newMethod) void handleNewPrice(newMethod);
        }}
        onPressSecondaryBtn={() => {
          tagClick('btn_cancelar');
          refRestriction.current?.close();
        }}
      />
      <LoadingOverlay
        isVisible={
          isLoading ||
          change.fetchChangePaymentMethodLoading ||
          card.sessionIdLoading ||
          card.protocolLoading
        }
      />
    </DefaultScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16 },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingTop: 16 },
});
