import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { requestPaymentMethod } from '@/core/store/contractActions';
import { useDispatch } from '@/core/store/store';
import { findPaymentMean } from '@/payment-method/paymentMeans';
import { Loading } from '@/ui/atoms/Loading';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { LoadInfoError } from './LoadInfoError';
import { PaymentInfoDataOrganism, type PaymentInfoProps } from './PaymentInfoDataOrganism';

/** How a contract is paid. Its card or account is asked for when the contract came without it. */
export function PaymentDataOrganism(props: PaymentInfoProps) {
  const { paymentMean, paymentMethod } = props.contract;
  const dispatch = useDispatch();
  const { subTitleColor } = useTheme().theme.paymentMethod;
  const isMissing = paymentMethod === undefined;
  const isKnown = Object.keys(paymentMethod ?? {}).length > 0;
  const [isLoading, setIsLoading] = useState(isMissing);
  const methodType = findPaymentMean(paymentMean)?.title;

  async function load() {
    setIsLoading(true);
    await dispatch(requestPaymentMethod()).catch(() => {}); // the record stays away: the box below says so
    setIsLoading(false);
  }
  const loadMissing = useEffectEvent(load);
  useEffect(() => {
    if (isMissing) void loadMissing();
  }, [isMissing]);

  return (
    <View style={styles.section}>
      <TitleText
        textContent={texts.getPaymentInfoText()}
        fontSize={24}
        fontFamily={fontFamily.openSansBold}
      />
      {methodType !== undefined && !props.isWithinFreeMonth && (
        <MessageText
          textContent={texts.getPaymentInfoReminderText({ methodType })}
          color={subTitleColor}
          style={styles.reminder}
        />
      )}
      {isLoading && (
        <View style={styles.loading}>
          <Loading size={80} />
        </View>
      )}
      {!isLoading && !isKnown && <LoadInfoError tryAgain={() => void load()} />}
      {!isLoading && isKnown && <PaymentInfoDataOrganism {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 24, paddingTop: 32 },
  reminder: { marginTop: 8 },
  loading: { height: 150, alignItems: 'center', justifyContent: 'center' },
});
