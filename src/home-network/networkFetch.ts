import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import { currentSession } from '@/core/session/tokenRecord';
import {
  networkDevicesError,
  networkDevicesPending,
  networkDevicesSuccess,
} from '@/core/store/networkDevicesSlice';
import type { Gpon, WifiNetwork } from '@/core/store/records';
import type { Thunk } from '@/core/store/store';

type DevicesAnswer = { status?: string; networks?: WifiNetwork[] };

const wifiDevicesConnected = (cdContrato: Gpon, verificarNomeRede = false, context = '') =>
  post<DevicesAnswer>(ENV_CONSTANTS.URL.CONNECTED_DEVICES, {
    body: { cdContrato, verificarNomeRede, context },
  });

/** A network without its index can neither be told from the others nor be changed. */
const addressable = (answer: DevicesAnswer): DevicesAnswer =>
  Array.isArray(answer.networks)
    ? { ...answer, networks: answer.networks.filter(({ wifiIndex }) => wifiIndex !== undefined) }
    : answer;

let newest = 0;

/**
 * Reads the modem's networks into the store, which keeps them only with the status "0000".
 * Gives the answer, or nothing after a failure; it never throws.
 */
export const networkFetch =
  (
    cdContrato: Gpon,
    verificarNomeRede?: boolean,
    context?: string,
  ): Thunk<Promise<DevicesAnswer | undefined>> =>
  async (dispatch) => {
    const [turn, session] = [++newest, currentSession()];
    const keep = (
      action: ReturnType<typeof networkDevicesSuccess | typeof networkDevicesError>,
    ) => {
      if (turn === newest && session === currentSession()) dispatch(action);
    };
    dispatch(networkDevicesPending());
    try {
      const answer = addressable(
        await wifiDevicesConnected(cdContrato, verificarNomeRede, context),
      );
      if (answer.status !== '0000') keep(networkDevicesError(answer.status));
      else if (Array.isArray(answer.networks))
        keep(networkDevicesSuccess(answer.networks, cdContrato));
      else throw new Error('The answer lists no networks');
      return answer;
    } catch (failure) {
      keep(networkDevicesError(failure));
      return undefined;
    }
  };
