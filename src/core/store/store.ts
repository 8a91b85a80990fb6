/*
 * Joins the slices into one store and adds two things that no slice can do alone: a reset of all
 * of them, and the storing of the selected gpon. An action passes the thunk middleware, then the
 * one that remembers the selection, and then the root reducer. The typed hooks and selectedGpon
 * read from this same store.
 */
import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
} from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';

import { setContractAsyncStorage } from '../storage/storedKeys';
import { RESET_STORE, SET_CONTRACTS, SET_SELECTED_CONTRACT, UPDATE_CONTRACTS } from './actionTypes';
import { alertsBlockMessagesReducer } from './alertsBlockMessagesSlice';
import type { ContractAction, resetRedux } from './contractActions';
import { contractReducer } from './contractSlice';
import { deepLinkReducer } from './deepLinkSlice';
import { fixoraReducer } from './fixoraSlice';
import { networkDevicesReducer } from './networkDevicesSlice';
import { purchaseAddonReducer } from './purchaseAddonSlice';
import { requestReducer } from './requestSlice';
import { scheduleSlotsReducer } from './scheduleSlotsSlice';

/**
 * These keys are the names under which selectors and the middleware find each slice.
 */
const slices = combineReducers({
  request: requestReducer,
  fixora: fixoraReducer,
  contract: contractReducer,
  networkDevices: networkDevicesReducer,
  scheduleSlots: scheduleSlotsReducer,
  purchaseAddon: purchaseAddonReducer,
  deepLink: deepLinkReducer,
  alertsBlockMessages: alertsBlockMessagesReducer,
});

export type RootState = ReturnType<typeof slices>;
type SliceAction = Parameters<typeof slices>[1];
type StoreAction = SliceAction | ReturnType<typeof resetRedux>;
export type Dispatch = ThunkDispatch<RootState, undefined, StoreAction>;
/** An asynchronous action; dispatching it gives its result. */
export type Thunk<Result> = ThunkAction<Result, RootState, undefined, StoreAction>;

function reduce(state: RootState | undefined, action: StoreAction): RootState {
  if (action.type !== RESET_STORE) return slices(state, action);
  // Given undefined, every slice falls back to its own initial state. The cast is needed because
  // the reset action is not among those the slices declare.
  const empty = slices(undefined, action as never);
  // The update sheet is shown once in a run of the app, whoever signs in.
  if (state?.contract.versionInfo.alreadyAskForUpdate !== true) return empty;
  // Only this flag is carried over; the rest of the version info goes with the reset.
  return { ...empty, contract: { ...empty.contract, versionInfo: { alreadyAskForUpdate: true } } };
}

/**
 * True for actions after which the selection is to be stored. A list that comes with its own
 * selection is left out, so storage keeps what it had.
 */
const chooses = ({ type, selectedContract }: ContractAction & { selectedContract?: unknown }) =>
  type === SET_SELECTED_CONTRACT ||
  ((type === SET_CONTRACTS || type === UPDATE_CONTRACTS) && !selectedContract);

/** The next run begins with the contract that was selected last. */
const rememberSelection: Middleware<{}, RootState> = (api) => (next) => (action) => {
  // The action has to reach the reducer first, so that the gpon read below is the new one.
  const result = next(action);
  const gpon = api.getState().contract.contract?.gpon;
  // Without a selection the stored gpon is left alone. What is written is the gpon in the state,
  // not the one in the action, so a request for an unknown contract stores the current one again.
  if (gpon && chooses(action as ContractAction)) {
    // Not awaited: dispatch returns before the write is done, and a failed write is dropped
    // without disturbing the action.
    setContractAsyncStorage(gpon).catch(() => {});
  }
  return result;
};

/**
 * Thunk comes first and runs functions itself, so the second middleware sees only the plain
 * actions they dispatch.
 */
export const store = createStore(
  reduce,
  applyMiddleware<Dispatch, RootState>(thunk, rememberSelection),
);

/** Of the contract that is shown, and that every request is for. */
export const selectedGpon = (state = store.getState()) => state.contract.contract?.gpon ?? '';

/**
 * Same hooks at run time; only the types are bound, so that components need not repeat them.
 */
export const useDispatch = useAnyDispatch.withTypes<Dispatch>();
export const useSelector = useAnySelector.withTypes<RootState>();
