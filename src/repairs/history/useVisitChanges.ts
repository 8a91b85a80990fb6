/*
 * Holds the requests behind the visit buttons of a repair. Both begin with `askPermission`:
 * booking then restarts the stack at the warning step, and cancellation sends the cancel request
 * and picks an outcome from its status. A block ends either one on the failure screen, under a
 * title that fits what was tried.
 */
import { useRef } from 'react';

import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { withinSession } from '@/core/session/tokenRecord';
import { useSelector } from '@/core/store/store';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { resetToBooking } from '../booking/resetToBooking';
import { type BlockConsult, cancelScheduling, fetchBlockConsult } from '../services/repairServices';
import { type CustomerOption, GETSLOTS_OPTIONS, GETSLOTS_SCOPES } from '../visit';

/**
 * Keyed by the values of CustomerOption, so that `showBlock` can look a title up by the option it
 * is given.
 */
const blockedTitles = {
  agendamento: texts.getUnableScheduleText(),
  reagendamento: texts.getUnableRescheduleText(),
  cancelamento: texts.getUnableCancelAppointmentText(),
};

/** Booking, moving and cancelling the visit of a repair, each only if the company allows a change. */
export function useVisitChanges({ navigation, route }: ScreenProps<'RepairStatusHistory'>) {
  const { customerOption = GETSLOTS_OPTIONS.scheduling, protocolNumber } = route.params;
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  // Shared by booking and cancellation: a yes given to one spares the other its consult. It is a
  // ref because nothing on the screen depends on it.
  const permission = useRef<BlockConsult>(undefined);
  const tecIsGoingSheet = useRef<SheetRef>(null);

  /** Nothing when the repair is blocked. A yes holds for as long as the screen is open. */
  async function askPermission() {
    if (permission.current) return permission.current;
    const consult = (await fetchBlockConsult(gpon, protocolNumber))?.blockConsult;
    // Only `hasBlock: true` blocks. A block is not stored, so the next press asks again; an absent
    // consult leaves the ref undefined, which callers treat as a block.
    if (consult?.hasBlock !== true) permission.current = consult;
    return permission.current;
  }
  const showBlock = (option: CustomerOption) =>
    navigateAndClearStack(navigation, 'SchedulingScopeFailFbScreen', {
      forcedTitle: blockedTitles[option],
      context: { customerOption: option },
    });

  const booking = useRetryableRequest(askPermission, {
    onAnswer(consult) {
      if (!consult) return showBlock(customerOption);
      const { repairProtocol } = consult;
      resetToBooking(navigation, {
        screen: 'RepairWarningStep',
        params: { scope: GETSLOTS_SCOPES.repairHistory, customerOption, repairProtocol },
      });
    },
  });

  const cancellation = useRetryableRequest(
    async () => {
      const consult = await withinSession(askPermission());
      // A word of its own keeps a block apart from a cancel request that returned nothing, which
      // ends on the general failure screen.
      if (!consult) return 'blocked';
      // The number in the consult wins; the one from the route serves when any link of that chain
      // is missing.
      const number = consult.repairProtocol?.protocol?.numero ?? protocolNumber;
      return cancelScheduling({ cdContrato: gpon, protocolNumber: number });
    },
    {
      onAnswer(answer) {
        // The route's option would bring up the title for booking or moving, so the cancellation
        // is named here.
        if (answer === 'blocked') return showBlock(GETSLOTS_OPTIONS.cancellation);
        if (answer?.status === '9998') return tecIsGoingSheet.current?.open();
        const context = { customerOption };
        // Covers an absent answer too, since undefined is not "0000".
        if (answer?.status !== '0000')
          return navigateAndClearStack(navigation, 'SchedulingScopeFailFbScreen', { context });
        navigateAndClearStack(navigation, 'CancelScheduleSuccessFbScreen', {
          context,
          ...getProtocolNavigationParams(answer.protocol),
        });
      },
    },
  );
  return { booking, cancellation, tecIsGoingSheet };
}
