import { fetchSvaSvodCancelingReasons } from '@/cancellation/addonCancelServices';
import { addonKindOf, trialStatusOf } from '@/cancellation/customerStatus';
import { getDomDateInfo } from '@/cancellation/fibreCancelServices';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ipAddress } from '@/core/platform/network';
import { withinSession } from '@/core/session/tokenRecord';
import { useSelector } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { fetchPaymentCompliance, isPostPaid } from './paymentCompliance';

/** Gathers what the confirmation of a cancellation shows, and opens it. */
export function useCancellationRequest({
  navigation,
  route,
}: ScreenProps<'SelectBroadBandScreen'>) {
  const { compliantPayment, productDetail } = route.params;
  const contract = useSelector((state) => state.contract.contract);

  async function fetchStatus() {
    if (productDetail?.isTrialPeriod) return trialStatusOf(isPostPaid(contract));
    // Missing when the offers could not be fetched.
    const compliance = compliantPayment ?? (await fetchPaymentCompliance(contract, productDetail));
    return compliance.complianceType;
  }

  async function prepare() {
    const kind = addonKindOf(productDetail);
    const netInfoIp = await ipAddress();
    const isListReasons = kind && (await withinSession(fetchSvaSvodCancelingReasons(kind)));
    const dueDateInfo = (await withinSession(getDomDateInfo(contract?.billInfo ?? '')))
      ?.dueDateInfo;
    if (!dueDateInfo) throw new Error('The due date is missing');
    return {
      type: kind ?? (await fetchStatus()),
      penaltyValue: kind ? '0' : productDetail?.cancellationFine,
      isListReasons,
      productName: productDetail?.name,
      productDetail,
      hasMoreThanOnePeopleAttended: (productDetail?.peopleAttended ?? 0) > 1,
      netInfoIp,
      dueDateInfo,
    };
  }

  return useRetryableRequest(prepare, {
    sheetDelay: 0,
    onAnswer: (params) =>
      navigation.navigate('CancelProduct', { screen: 'CancelProductConfirmation', params }),
  });
}
