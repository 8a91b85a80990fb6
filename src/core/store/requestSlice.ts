/*
 * Keeps the request history together with the chosen filters and the list that results from them.
 * The three filter actions go through withFilter, which computes the result and its flags anew
 * from the full data, so filters combine and can be lifted one at a time. A new fetch starts by
 * dropping both data and filters. While hasFilter is false, the whole history is to be read from
 * data.
 */
import {
  CLEAR_FILTER,
  REQUEST_FETCH_ERROR,
  REQUEST_FETCH_PENDING,
  REQUEST_FETCH_SUCCESS,
  SET_REQUEST_PERIOD_FILTER,
  SET_REQUEST_REASON_FILTER,
  SET_REQUEST_STATUS_FILTER,
} from './actionTypes';
import type { CustomerRequest } from './records';
import { filterRequests, type RequestFilter, type RequestPeriod } from './requestFilter';

/** The history of a contract's requests, with the filters chosen on the list. */
export type RequestState = RequestFilter & {
  loading: boolean;
  /**
   * Never narrowed by a filter; null until a fetch succeeds.
   */
  data: CustomerRequest[] | null;
  error: unknown;
  filteredRequests: CustomerRequest[];
  filteredRequestsLength: number;
  hasStatusFilter?: boolean;
  hasPeriodFilter?: boolean;
  hasReasonFilter?: boolean;
  hasFilter?: boolean;
};

export const requestFetchPending = () => ({ type: REQUEST_FETCH_PENDING }) as const;

export const requestFetchSuccess = (payload: CustomerRequest[]) =>
  ({ type: REQUEST_FETCH_SUCCESS, payload }) as const;

export const requestFetchError = (error: unknown) =>
  ({ type: REQUEST_FETCH_ERROR, error }) as const;

export const clearFilter = () => ({ type: CLEAR_FILTER }) as const;

export const setRequestStatusFilter = (statusFilter: string[]) =>
  ({ type: SET_REQUEST_STATUS_FILTER, statusFilter }) as const;

export const setRequestPeriodFilter = (periodFilter?: RequestPeriod) =>
  ({ type: SET_REQUEST_PERIOD_FILTER, periodFilter }) as const;

export const setRequestReasonFilter = (reasonFilter: string[]) =>
  ({ type: SET_REQUEST_REASON_FILTER, reasonFilter }) as const;

type Action = ReturnType<
  | typeof requestFetchPending
  | typeof requestFetchSuccess
  | typeof requestFetchError
  | typeof clearFilter
  | typeof setRequestStatusFilter
  | typeof setRequestPeriodFilter
  | typeof setRequestReasonFilter
>;

/**
 * Spread over a state, this resets the filters along with everything derived from them, so that no
 * flag or count is left from an earlier choice.
 */
const noFilter = {
  statusFilter: [],
  periodFilter: undefined,
  reasonFilter: [],
  filteredRequests: [],
  filteredRequestsLength: 0,
  hasStatusFilter: false,
  hasPeriodFilter: false,
  hasReasonFilter: false,
  hasFilter: false,
};

function withFilter(state: RequestState, change: Partial<RequestFilter>): RequestState {
  // The change wins even where its value is undefined, which is how a period is taken back.
  // Filters not named in it stay in force.
  const filter = { ...state, ...change };
  const hasStatusFilter = (filter.statusFilter ?? []).length > 0;
  const hasPeriodFilter = filter.periodFilter !== undefined;
  const hasReasonFilter = filter.reasonFilter.length > 0;
  // Starts from the full data and not from the previous result; otherwise a lifted filter could
  // not bring requests back. Without data the result is an empty list.
  const filteredRequests = filterRequests(state.data, filter);
  return {
    ...filter,
    hasStatusFilter,
    hasPeriodFilter,
    hasReasonFilter,
    hasFilter: hasStatusFilter || hasPeriodFilter || hasReasonFilter,
    filteredRequests,
    filteredRequestsLength: filteredRequests.length,
  };
}

const atStart: RequestState = { ...noFilter, loading: false, data: null, error: null };

export function requestReducer(state = atStart, action: Action): RequestState {
  switch (action.type) {
    case REQUEST_FETCH_PENDING:
      // Filters chosen for the previous history do not carry over to the next one.
      return { ...noFilter, loading: true, data: null, error: null };
    case REQUEST_FETCH_SUCCESS:
      // Stores the history only. The filtered list is computed when a filter is set, not here.
      return { ...state, loading: false, data: action.payload, error: null };
    case REQUEST_FETCH_ERROR:
      // Data is left as it is; after a pending action it is null already.
      return { ...state, loading: false, error: action.error };
    case CLEAR_FILTER:
      // The history stays, so clearing the filters needs no new fetch.
      return { ...state, ...noFilter };
    case SET_REQUEST_STATUS_FILTER:
      return withFilter(state, { statusFilter: action.statusFilter });
    case SET_REQUEST_PERIOD_FILTER:
      return withFilter(state, { periodFilter: action.periodFilter });
    case SET_REQUEST_REASON_FILTER:
      return withFilter(state, { reasonFilter: action.reasonFilter });
    default:
      return state;
  }
}
