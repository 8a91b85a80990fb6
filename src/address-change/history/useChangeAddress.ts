/*
 * Asks the backend about an ordered visit, then opens the screen that fits the answer. Each
 * operation awaits its request and returns a function, which `onAnswer` runs once the answer is
 * there. Both go through the same `run`, so they share `loading` and the retry sheet.
 */
import { useNavigation } from '@react-navigation/native';

import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { type CustomerOption, GETSLOTS_OPTIONS } from '@/repairs/visit';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { CANCEL_ADDRESS_CHANGE_REQUEST } from '../changeAddressResultTypes';
import { showResult } from '../results/showResult';
import { cancelRescheduling, getWorkOrderStatus } from './orderServices';

/** Asks, and answers what is to follow. */
type Operation = () => Promise<() => void>;

/**
 * What can be done with a change of address that has been ordered. The screen draws the overlay
 * while `loading`, and the retry sheet with `refRBSheet`.
 */
export function useChangeAddress(onTechnicianOnWay: () => void) {
  const navigation = useNavigation<Navigation>();
  const { run, loading, refRBSheet } = useRetryableRequest((ask: Operation) => ask(), {
    onAnswer: (follow) => follow(),
  });

  /** A visit can be moved or cancelled until the technician leaves. */
  const consultWorkOrderStatus = (customerOption: CustomerOption, protocolNumber: string) =>
    run(async () => {
      // Any option other than rescheduling counts as cancelling, as 'cancelamento' does.
      const isRescheduling = customerOption === GETSLOTS_OPTIONS.rescheduling;
      const order = await getWorkOrderStatus(
        isRescheduling ? 'addressChangeRescheduling' : 'addressChangeCancellation',
        protocolNumber,
      );
      // Checked before the option, because a technician on the way rules out both. A missing
      // answer doesn't stop the customer: the flow goes on, with undefined reasons when
      // cancelling.
      if (order?.status === '9998') return onTechnicianOnWay;
      // Rescheduling starts on a cleared stack, while the cancellation screen opens on top of the
      // history, so back returns there.
      if (isRescheduling)
        return () =>
          navigateAndClearStack(navigation, 'ChangeAddressStack', {
            screen: 'ChangeAddressAgeWarning',
            params: { customerOption, protocolNumber },
          });
      return () =>
        navigation.navigate('ChangeAddressCancelScheduleScreen', {
          cancellationReasons: order?.cancellationReasons,
          protocolNumber,
        });
    });

  const getCancellationProtocol = (protocolNumber: string) =>
    run(async () => {
      const activityType = 'addressChangeCancellation';
      const answer = await cancelRescheduling({ activityType, protocolNumber });
      // `existingProtocol` is that of the change itself, while the rows come from the protocol
      // just opened. Being spread last, they would win over a field of the same name.
      return () =>
        showResult(navigation, {
          type: CANCEL_ADDRESS_CHANGE_REQUEST,
          existingProtocol: protocolNumber,
          ...getProtocolNavigationParams(answer?.protocol),
        });
    });

  return { consultWorkOrderStatus, getCancellationProtocol, loading, refRBSheet };
}
