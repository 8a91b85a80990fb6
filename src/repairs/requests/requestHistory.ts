import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import { currentSession } from '@/core/session/tokenRecord';
import type { CustomerRequest, Gpon, ResultCode } from '@/core/store/records';
import {
  requestFetchError,
  requestFetchPending,
  requestFetchSuccess,
} from '@/core/store/requestSlice';
import type { Thunk } from '@/core/store/store';

type RequestHistory = { crStatus: ResultCode; customerRequests?: CustomerRequest[] | null };

const fetchUserRequests = (cdContrato: Gpon) =>
  post<RequestHistory>(ENV_CONSTANTS.URL.REQUESTS_CONSULT, { body: { cdContrato } });

let newest = 0;

/** Loads the contract's requests into the store, where every filter is then off. A late answer stays out of it. */
export const requestFetch =
  (cdContrato: Gpon): Thunk<Promise<RequestHistory>> =>
  async (dispatch) => {
    newest += 1;
    const [turn, session] = [newest, currentSession()];
    const isCurrent = () => turn === newest && session === currentSession();
    dispatch(requestFetchPending());
    try {
      // Whoever has no contract yet cannot have asked for anything.
      const history: RequestHistory = cdContrato
        ? await fetchUserRequests(cdContrato)
        : { crStatus: '0000' };
      if (history.crStatus !== '0000') throw new Error();
      if (isCurrent()) dispatch(requestFetchSuccess(history.customerRequests ?? []));
      return history;
    } catch (failure) {
      if (isCurrent()) dispatch(requestFetchError(failure));
      throw failure;
    }
  };
