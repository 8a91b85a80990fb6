import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type {
  AddressComplement,
  Gpon,
  RepairProtocol,
  SlotOffer,
  StatusHistoryEntry,
  VisitAnswer,
} from '@/core/store/records';

const { URL } = ENV_CONSTANTS;
/** These go through to the technicians' own system, which is slow. */
const timeout = 60_000;

export const getRepairSlots = (
  cdContrato: Gpon,
  actualRepairProtocol: RepairProtocol | undefined,
  isRepairHistoryFlow: boolean,
) =>
  post<SlotOffer | undefined>(URL.REPAIR_SLOTS, {
    body: { cdContrato, actualRepairProtocol, isRepairHistoryFlow },
    timeout,
  });

/** The periods for the installation at a new address. */
export const getSlots = (body: {
  addressId?: string;
  activityType: string;
  complements?: AddressComplement[];
  protocolNumber?: string;
  offerType?: string;
  offerCode?: string;
}) => post<SlotOffer | undefined>(URL.CHANGE_ADDRESS_GET_SLOTS, { body });

export type RepairBooking = {
  initialIsoDate: string;
  finalIsoDate: string;
  motiveId?: string;
  phoneOne: string;
  phoneTwo: string;
};

export const confirmRepairSchedule = (cdContrato: Gpon, booking: RepairBooking) =>
  post<VisitAnswer | undefined>(URL.REPAIR_SCHEDULE_CONFIRMATION, {
    body: { cdContrato, ...booking },
  });

export const confirmRepairReschedule = (
  cdContrato: Gpon,
  booking: RepairBooking,
  protocolNumber?: string,
) =>
  post<VisitAnswer | undefined>(URL.RESCHEDULING_CONFIRMATION, {
    body: { cdContrato, ...booking, protocolNumber },
  });

/** Says why none of the offered periods will do. */
export const confirmRepairMotive = (cdContrato: Gpon, motive: string, description: string) =>
  post<VisitAnswer | undefined>(URL.REPAIR_MOTIVE_CONFIRMATION, {
    body: { cdContrato, motive, description },
  });

export type BlockConsult = { hasBlock?: boolean; repairProtocol?: RepairProtocol };

/** Whether the visit of a repair may still be changed. */
export const fetchBlockConsult = (cdContrato: Gpon, idprotocolo: string) =>
  post<{ blockConsult?: BlockConsult } | undefined>(URL.BLOCK_CONSULT, {
    body: { cdContrato, idprotocolo },
    timeout,
  });

/** "9998": the technician is already on the way. */
export const cancelScheduling = (body: { cdContrato: Gpon; protocolNumber: string }) =>
  post<VisitAnswer | undefined>(URL.CANCEL_SCHEDULING, { body });

export const getRepairHistory = (contractId: Gpon, protocol: string) =>
  post<{ repairHistory?: StatusHistoryEntry[] } | undefined>(URL.REPAIR_HISTORY_CONSULT, {
    body: { contractId, protocol },
  });
