import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ContractChoice } from '@/ui/contracts/ContractChoice';
import { HeaderMenuTemplateOrganism } from '@/ui/frames/HeaderMenuTemplateOrganism';
import { texts } from '@/ui/texts/texts';

import { AlertInfoChangeCNPJ } from '../AlertInfoChangeCNPJ';
import { isEnableGenerateBillet } from '../invoiceRecord';
import { BillingListOrganism } from './BillingListOrganism';
import { useFreeMonth } from './freeMonth';
import { InvoiceExemptionOverlay } from './InvoiceExemptionOverlay';
import { PaymentDataOrganism } from './PaymentDataOrganism';
import type { usePaymentActions } from './usePaymentActions';

type Props = ScreenProps<'PaymentScreen'> & ReturnType<typeof usePaymentActions>;

export function PaymentContent({ contract, billActions, methodActions, ...screen }: Props) {
  const { getConfigAsBoolean } = useRemoteConfig();
  const freeMonth = useFreeMonth(contract);
  const scrolling = useScrolling(screen);

  const { gpon, paymentMean, paymentInfo = [], isProvisioning } = contract;
  const canChangeData =
    paymentMean === 'creditcard' || getConfigAsBoolean(configNames.ENABLE_DACC_CHANGE);

  return (
    <HeaderMenuTemplateOrganism title={texts.getPaymentsText()} scrollTo={scrolling.scrollTo}>
      {getConfigAsBoolean(configNames.ENABLE_CONSULT_REGULATION_ALTERATION_CNPJ_URL_F52415) && (
        <View style={styles.card}>
          <AlertInfoChangeCNPJ />
        </View>
      )}
      <ContractChoice />
      <View onLayout={scrolling.place('bills')}>
        <BillingListOrganism
          key={gpon}
          contract={contract}
          invoicesInfo={isProvisioning ? [] : paymentInfo.filter(isEnableGenerateBillet)}
          onPress={billActions.checkBilletStatus}
          loadingElegibility={billActions.isBusy}
          onChangePaymentData={methodActions.changePaymentData}
        />
      </View>
      {gpon !== undefined && (
        <View onLayout={scrolling.place('paymentData')}>
          <PaymentDataOrganism
            key={gpon}
            contract={contract}
            isWithinFreeMonth={freeMonth.isFree}
            onClickChangePaymentMethod={canChangeData ? methodActions.changePaymentData : undefined}
            onClickChangePaymentMean={methodActions.checkForOrderBlock}
            onClickDACCKnowMore={methodActions.onClickDACCKnowMore}
          />
        </View>
      )}
      <InvoiceExemptionOverlay
        isVisible={freeMonth.isNoticeVisible}
        handleVisibility={freeMonth.hideNotice}
      />
    </HeaderMenuTemplateOrganism>
  );
}

/** What stays of the header above the section that is scrolled to. */
const HEADER = 100;
const SETTLED = 1500;
const nowhere = {
  scrollToPaymentInfo: undefined,
  scrollToBillingList: undefined,
  scrollToPaymentHistory: undefined,
};

function useScrolling({ navigation, route }: ScreenProps<'PaymentScreen'>) {
  const { scrollToPaymentInfo, scrollToBillingList, scrollToPaymentHistory } = route.params ?? {};
  const [tops, setTops] = useState<{ bills?: number; paymentData?: number }>({});
  const billsTop = scrollToBillingList || scrollToPaymentHistory ? tops.bills : undefined;
  const scrollTo = scrollToPaymentInfo ? tops.paymentData : billsTop;
  const isScrolling = scrollTo !== undefined;
  useEffect(() => {
    if (!isScrolling) return;
    // The page follows the section until it has settled; then it is the customer's, and jumps no more.
    const settle = () => navigation.setParams(nowhere);
    const timer = setTimeout(settle, SETTLED);
    const forgetBlur = navigation.addListener('blur', settle);
    return () => {
      clearTimeout(timer);
      forgetBlur();
    };
  }, [isScrolling, navigation]);

  return {
    scrollTo,
    place:
      (section: keyof typeof tops) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setTops((known) => ({ ...known, [section]: nativeEvent.layout.y - HEADER })),
  };
}

const styles = StyleSheet.create({ card: { margin: 24 } });
