import {
  type AddressBooking,
  confirmChangeAddressRescheduling,
  confirmChangeAddressScheduling,
} from '@/address-change/changeAddressServices';
import { currentSession } from '@/core/session/tokenRecord';
import type { Gpon, VisitAnswer } from '@/core/store/records';
import { scheduleConfirmationError } from '@/core/store/scheduleSlotsSlice';
import type { Thunk } from '@/core/store/store';

import {
  confirmRepairReschedule,
  confirmRepairSchedule,
  type RepairBooking,
} from './services/repairServices';
import { type CustomerOption, GETSLOTS_OPTIONS } from './visit';

/** Counts an answer that refuses. A request that fails is passed on, and not counted. */
const confirmation =
  (send: () => Promise<VisitAnswer | undefined>): Thunk<Promise<Partial<VisitAnswer>>> =>
  async (dispatch) => {
    const session = currentSession();
    const answer: Partial<VisitAnswer> = { ...(await send()) };
    if (answer.status !== '0000' && session === currentSession())
      dispatch(scheduleConfirmationError(answer));
    return answer;
  };

type Option = { customerOption?: CustomerOption };

export const repairConfirmation = ({
  gpon,
  customerOption,
  protocolNumber,
  ...booking
}: RepairBooking & Option & { gpon: Gpon; protocolNumber?: string }) =>
  confirmation(() =>
    customerOption === GETSLOTS_OPTIONS.rescheduling
      ? confirmRepairReschedule(gpon, booking, protocolNumber)
      : confirmRepairSchedule(gpon, booking),
  );

export const changeAddressConfirmation = (booking: AddressBooking & Option) =>
  confirmation(() =>
    booking.customerOption === GETSLOTS_OPTIONS.rescheduling
      ? confirmChangeAddressRescheduling(booking)
      : confirmChangeAddressScheduling(booking),
  );
