/*
 * Keeps the slots offered for a visit, how long they hold, and the count of failed confirmations.
 * A successful answer replaces the offer and all that came with it, but leaves the count and the
 * gpon, which have actions of their own. The count therefore runs on over several offers until it
 * is cleared explicitly.
 */
import {
  REPAIR_GPON,
  SCHEDULE_CONFIRMATION_CLEAR_ERROR,
  SCHEDULE_CONFIRMATION_ERROR,
  SCHEDULE_SLOTS_ERROR,
  SCHEDULE_SLOTS_SUCCESS,
} from './actionTypes';
import type { Gpon, PlanOffer, RepairProtocol, SlotDate, SlotOffer } from './records';

/** The dates offered for a technician's visit. */
export type ScheduleSlotsState = {
  data: SlotDate[] | null;
  error: unknown;
  /** Seconds for which the offer holds. */
  expirationTime: number | null;
  motives: SlotOffer['noSchedulingReasons'] | null;
  /** Failed confirmations in a row. */
  confirmationAttempts: number;
  repairProtocol: RepairProtocol | null;
  gpon: Gpon | null;
  loading?: boolean;
  /** The plan chosen for the new address. */
  selectedOffer?: PlanOffer;
  fromChangeAddress?: boolean;
};

/**
 * The answer with the slots, joined by two fields of the address change, so that one action sets
 * both.
 */
type Offer = SlotOffer & Pick<ScheduleSlotsState, 'selectedOffer' | 'fromChangeAddress'>;

export const scheduleSlotsSuccess = (payload: Offer) =>
  ({ type: SCHEDULE_SLOTS_SUCCESS, payload }) as const;

export const scheduleSlotsError = (error: unknown) =>
  ({ type: SCHEDULE_SLOTS_ERROR, error }) as const;

/**
 * The payload travels with the action, but the reducer only counts and does not keep it.
 */
export const scheduleConfirmationError = (payload?: unknown) =>
  ({ type: SCHEDULE_CONFIRMATION_ERROR, payload }) as const;

/**
 * Has to be dispatched to start the count again, as a new offer does not do so.
 */
export const scheduleClearAttempts = () => ({ type: SCHEDULE_CONFIRMATION_CLEAR_ERROR }) as const;

export const setRepairGpon = (gpon: Gpon | null) => ({ type: REPAIR_GPON, gpon }) as const;

type Action = ReturnType<
  | typeof scheduleSlotsSuccess
  | typeof scheduleSlotsError
  | typeof scheduleConfirmationError
  | typeof scheduleClearAttempts
  | typeof setRepairGpon
>;

const atStart: ScheduleSlotsState = {
  data: null,
  error: null,
  expirationTime: null,
  motives: null,
  confirmationAttempts: 0,
  repairProtocol: null,
  gpon: null,
};

export function scheduleSlotsReducer(state = atStart, action: Action): ScheduleSlotsState {
  switch (action.type) {
    case SCHEDULE_SLOTS_SUCCESS: {
      const { payload } = action;
      // A missing, zero or negative time becomes 600: 30 stays 30, while 0 gives 600.
      const { expirationTime = 0 } = payload;
      // Repair slots go before the plain ones, even when empty: only null or undefined falls
      // through, so an empty list beside two plain slots gives an empty list. Fields the payload
      // lacks are overwritten too, so nothing is left of the previous offer.
      return {
        ...state,
        loading: false,
        data: payload.repairSlots ?? payload.slots ?? null,
        expirationTime: expirationTime > 0 ? expirationTime : 600,
        motives: payload.noSchedulingReasons ?? null,
        repairProtocol: payload.repairProtocol ?? null,
        selectedOffer: payload.selectedOffer,
        fromChangeAddress: payload.fromChangeAddress,
        error: null,
      };
    }
    case SCHEDULE_SLOTS_ERROR:
      // Dates of an earlier offer remain beside the error.
      return { ...state, loading: false, error: action.error };
    case SCHEDULE_CONFIRMATION_ERROR:
      return { ...state, confirmationAttempts: state.confirmationAttempts + 1 };
    case SCHEDULE_CONFIRMATION_CLEAR_ERROR:
      return { ...state, confirmationAttempts: 0 };
    case REPAIR_GPON:
      // Null takes the gpon back.
      return { ...state, gpon: action.gpon };
    default:
      return state;
  }
}
