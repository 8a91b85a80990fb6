import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { useViewTag } from '@/core/analytics/useViewTag';
import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import type { Contract, Invoice } from '@/core/store/records';
import { BillingTypeModel } from '@/payment-method/billingType';
import { CHANGE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID } from '@/payment-method/paymentResultTypes';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ArrowRightOrange, UnLockServices } from '@/ui/icons/Icon';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { getUnlockInTrust } from '../services/invoiceServices';
import { getKeyValuesProtocol, getNavigationOption } from '../unlock/unlockCodes';

type Props = { contract: Partial<Contract>; unpaidInvoices: Invoice[] };

/** Who has paid need not wait for the bank: the way to have blocked services back on trust. */
export function UnlockServicesPrompt({ contract, unpaidInvoices }: Props) {
  const navigation = useNavigation<Navigation>();
  const { tagClick, changeFlow } = useAnalytics();
  const onLayout = useViewTag('desbloqueio_servico');
  const { getConfigAsBoolean } = useRemoteConfig();
  const { textColor: color, bgColor } = useTheme().theme.alerts.orange;

  const unlock = useRetryableRequest(getUnlockInTrust, {
    onAnswer({ code, protocol }) {
      const option = getNavigationOption(code);
      if (option === null) throw new Error(`No screen for the answer ${code}`);
      const keyValues = getKeyValuesProtocol(protocol);
      changeFlow(tagFlows.unlockInTrust);
      if (option === 'ORDER_IMPEDIMENT' || option === 'ORDER_PENDENT')
        navigation.navigate('UnblockServicesScreen', { type: option, keyValues, unpaidInvoices });
      else navigation.navigate('UnblockServicesFeedback', { option, keyValues });
    },
  });

  async function onChangeUnLockServices() {
    tagClick('btn_desbloqueio_servico');
    const isOffered =
      getConfigAsBoolean(configNames.ENABLE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID_F333336) ||
      !new BillingTypeModel(contract.billingType).isPostPaid();
    if (isOffered) return unlock.run();
    navigation.navigate('FeedbackChangePaymentMethod', {
      type: CHANGE_NEW_UNLOCK_JOURNEY_TRUST_PREPAID,
    });
  }

  return (
    <View style={styles.prompt}>
      <AlertSimple backgroundColor={bgColor} icon={<UnLockServices style={{ color }} />}>
        <View onLayout={onLayout}>
          <SimpleText
            textContent={`${texts.getUnlockServicesOverduePaymentTitleText()}\n${texts.getUnlockServicesOverduePaymentSubTitleText()}`}
            fontSize={16}
            lineHeight={24}
            fontFamily={fontFamily.simplonMedium}
            color={color}
          />
        </View>
        <Touchable onPress={() => void onChangeUnLockServices()} style={styles.button}>
          <SimpleText
            textContent={texts.getUnlockServicesButtonText()}
            fontSize={16}
            fontFamily={fontFamily.simplonBold}
            color={color}
            style={styles.shrink}
          />
          <ArrowRightOrange style={{ color }} />
        </Touchable>
      </AlertSimple>
      <LoadingOverlay isVisible={unlock.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={unlock.refRBSheet}
        attemptsRetryTimes={1}
        onPressPrimary={onChangeUnLockServices}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { marginHorizontal: 24, marginTop: 24 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    minHeight: 44,
    marginBottom: -10,
  },
  shrink: { flexShrink: 1 },
});
