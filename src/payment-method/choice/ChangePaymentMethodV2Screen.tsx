import { StyleSheet, View } from 'react-native';

import { normalizeTag } from '@/core/analytics/events';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { configNames, useAnalytics, useAuthentication, useRemoteConfig, useTheme } from '@/hooks';
import { ButtonOutlineV2 } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';

import { getPaymentMethodDescription, PaymentMean, paymentMeans } from '../paymentMeans';
import { ChangeNotPossibleDialog } from './ChangeNotPossibleDialog';
import { NewPriceDialogOrganism } from './NewPriceDialogOrganism';
import { PaymentMethodList, type PaymentMethodTile } from './PaymentMethodList';
import { PaymentMethodNote } from './PaymentMethodNote';
import { PaymentUpdateRestrictionBottomSheet } from './PaymentUpdateRestrictionBottomSheet';
import { useMeanChoice } from './useMeanChoice';

/** Who owes a bill under post-paid rules cannot move to credit card. */
const getTiles = (isDelinquent: boolean) =>
  [PaymentMean.CREDIT_CARD, PaymentMean.DACC, PaymentMean.BILLET].map(
    (mean): PaymentMethodTile => ({
      title: paymentMeans[mean].title,
      SvgIcon: paymentMeans[mean].icon,
      selectionID: mean,
      tagName: `btn_${normalizeTag(paymentMeans[mean].title)}`,
      isAvailable: mean !== PaymentMean.CREDIT_CARD || !isDelinquent,
    }),
  );

/** The change order is open: the customer picks the new payment mean. */
export function ChangePaymentMethodV2Screen({
  navigation,
  route,
}: ScreenProps<'ChangePaymentMethodV2'>) {
  const paymentMean = route.params?.paymentMean;
  const choice = useMeanChoice(route.params);
  const { isDelinquent, newMethod, refPrices, refRestriction } = choice;
  const { userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { tagClick } = useAnalytics();
  const { theme } = useTheme();
  const canShowCreditCard =
    userInfo?.isCompany !== true || getConfigAsBoolean(configNames.ENABLE_COMPANY_CREDIT_CARD);
  useHardwareBack(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else exitToPayments(navigation);
  });

  return (
    <DefaultScreenWrapper
      actionBarTitle={texts.getChangePaymentMethodText()}
      actionBarLeft={<ArrowBack tagId="btn_voltar" onGoBack={choice.giveUp} />}
    >
      <ScrollArea contentContainerStyle={styles.page}>
        <TitleText textContent={texts.getHowYouWantToPayText()} fontSize={20} />
        <MessageText textContent={texts.getChangePaymentMethodBelowText()} />
        <PaymentMethodList
          tiles={getTiles(isDelinquent)}
          paymentMean={paymentMean}
          canShowCreditCard={canShowCreditCard}
          handlePaymetMethodClick={(mean) => void choice.pick(mean)}
        />
        <PaymentMethodNote paymentMean={paymentMean} isDelinquent={isDelinquent} />
        <View style={styles.bottom}>
          <ButtonOutlineV2
            title={texts.getCancelText()}
            tagId="btn_cancelar"
            tintColor={theme.button.outlinedBlack.enabled.tintColor}
            onPress={choice.giveUp}
          />
        </View>
      </ScrollArea>

      <ChangeNotPossibleDialog refRBSheet={choice.refError} newMethod={newMethod} />
      <NewPriceDialogOrganism
        refRBSheet={refPrices}
        oldPrice={choice.oldPrice}
        newPrice={choice.newPrice}
        newMethod={newMethod}
        onClickPrimary={() => {
          refPrices.current?.close();
          choice.start();
        }}
      />
      <PaymentUpdateRestrictionBottomSheet
        refRBSheet={refRestriction}
        height={532}
        currentPayMethod={getPaymentMethodDescription(paymentMean)}
        newPayMethod={getPaymentMethodDescription(newMethod)}
        date={choice.date}
        onPressPrimaryBtn={() => {
          tagClick('btn_continuar');
          refRestriction.current?.close();
          void choice.checkPrice();
        }}
        onPressSecondaryBtn={() => {
          tagClick('btn_cancelar');
          refRestriction.current?.close();
        }}
      />
      <LoadingOverlay isVisible={choice.isBusy} />
    </DefaultScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16 },
  bottom: { flex: 1, justifyContent: 'flex-end', paddingTop: 16 },
});
