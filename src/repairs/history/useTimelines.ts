/*
 * Fetches the history of a repair or of a change of address, turns it into a timeline and opens
 * the matching screen with it. Both kinds go through one retryable request and are told apart by
 * its `kind` argument, so they also share the loading state and the error sheet.
 */
import { useNavigation } from '@react-navigation/native';

import { getAddressChangeHistory } from '@/address-change/changeAddressServices';
import type { Navigation } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { getRepairHistory } from '../services/repairServices';
import { addressChangeTimelineOf, repairTimelineOf, visitOptionOf } from './timelines';

/** Opens the timeline of a repair or a change of address; `retry` repeats whichever was asked for last. */
export function useTimelines() {
  const navigation = useNavigation<Navigation>();
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');

  // `run` is held back from what the hook returns, so callers can start a request only through the
  // two named functions.
  const { run, ...request } = useRetryableRequest(
    async (kind: 'repair' | 'addressChange', protocol: string) =>
      kind === 'repair'
        ? (await getRepairHistory(gpon, protocol))?.repairHistory
        : (await getAddressChangeHistory(protocol))?.addressChangeHistory,
    {
      sheetDelay: 0,
      onAnswer(history, kind, protocol) {
        // The last step is the current one. Its status decides the option for the visit, and its
        // protocol, if it has one, wins over the one asked for.
        const last = history?.at(-1);
        const protocolNumber = last?.protocol ?? protocol;
        // The timeline is built as an argument, before `push` is called. A history that cannot be
        // shown therefore throws and no screen opens.
        if (kind === 'repair')
          return navigation.push('RepairStatusHistory', {
            customerOption: visitOptionOf(last?.repairStatus),
            repairTimelineData: repairTimelineOf(history),
            protocolNumber,
          });
        navigation.navigate('ChangeAddressStack', {
          screen: 'ChangeAddressStatusHistory',
          params: { addressChangeTimelineData: addressChangeTimelineOf(history), protocolNumber },
        });
      },
    },
  );
  return {
    ...request,
    fetchRepairHistory: (protocol: string) => void run('repair', protocol),
    fetchAddressChangeHistory: (protocol: string) => void run('addressChange', protocol),
  };
}
