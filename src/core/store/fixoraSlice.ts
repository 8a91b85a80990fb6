/*
 * Keeps the origin, the protocol number and the timers of a diagnosis side by side. Each action
 * replaces one of them and leaves the other two alone, so they can be set in any order.
 */
import { SET_FIXORA_ORIGIN, SET_FIXORA_PROTOCOL_NUMBER, SET_FIXORA_TIMERS } from './actionTypes';
import type { FixoraOrigin, FixoraTimers, Protocol } from './records';

/** The diagnosis under way. */
export type FixoraState = {
  origin?: FixoraOrigin;
  protocolNumber?: Protocol;
  timers?: FixoraTimers;
};

/**
 * Called without an argument, it clears the origin, because undefined is written over the old
 * value. The other two creators work alike.
 */
export const setOrigin = (origin?: FixoraOrigin) => ({ type: SET_FIXORA_ORIGIN, origin }) as const;

export const setProtocolNumber = (protocolNumber?: Protocol) =>
  ({ type: SET_FIXORA_PROTOCOL_NUMBER, protocolNumber }) as const;

export const setTimers = (timers?: FixoraTimers) => ({ type: SET_FIXORA_TIMERS, timers }) as const;

type Action = ReturnType<typeof setOrigin | typeof setProtocolNumber | typeof setTimers>;

const atStart: FixoraState = {};

export function fixoraReducer(state = atStart, action: Action): FixoraState {
  switch (action.type) {
    case SET_FIXORA_ORIGIN:
      return { ...state, origin: action.origin };
    case SET_FIXORA_PROTOCOL_NUMBER:
      return { ...state, protocolNumber: action.protocolNumber };
    case SET_FIXORA_TIMERS:
      // Replaced as a whole: timers left out of the new object are not kept from the old one.
      return { ...state, timers: action.timers };
    default:
      return state;
  }
}
