import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/core/navigation/navigation';
import { isWifi } from '@/core/platform/network';
import { useSelector } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { getKovelConsult } from '../fibreCancelServices';
import { resetTo } from '../steps/cancelExits';
import type { CancellationProductInfo } from '../steps/cancelParams';

/** Lets a cancellation go on only from a phone in the contract's own Wi-Fi. */
export function useOwnNetworkCheck(
  infos?: CancellationProductInfo,
  /** How the refusal is reported when the phone is in another Wi-Fi. */
  otherNetworkTags?: { tagName: string; tagFlow: string },
) {
  const navigation = useNavigation<Navigation>();
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');

  async function findNetwork() {
    if (!(await isWifi())) return 'none';
    const consult = await getKovelConsult(gpon);
    return consult?.label === 'canContinueWithCancel' ? 'own' : 'other';
  }

  return useRetryableRequest(findNetwork, {
    onAnswer(network) {
      if (network === 'own') return navigation.navigate('PhoneContactCancel', { infos });
      resetTo(navigation, {
        screen: 'CancelWithoutFiberConnectionFeedback',
        params: { infos, ...(network === 'other' && otherNetworkTags) },
      });
    },
  });
}
