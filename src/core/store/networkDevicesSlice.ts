/*
 * Follows the reading of a contract's Wi-Fi networks from pending to success or error, and marks
 * those whose password was changed afterwards. Each of the three steps builds the state anew, so a
 * list never stays beside the loading flag or an error of a later reading.
 */
import {
  CHANGE_PASSWORD_RESET,
  NETWORK_DEVICES_ERROR,
  NETWORK_DEVICES_PENDING,
  NETWORK_DEVICES_SUCCESS,
} from './actionTypes';
import type { Gpon, WifiNetwork } from './records';

/** `isReseted`: its password has been changed since the list was read. */
export type ListedNetwork = WifiNetwork & { isReseted: boolean };

export type NetworkDevicesState = {
  loading: boolean;
  /**
   * Null while there is no list, as opposed to an empty one that was read.
   */
  data: ListedNetwork[] | null;
  /** The contract whose networks these are. */
  gpon?: Gpon;
  error: unknown;
};

export const networkDevicesPending = () => ({ type: NETWORK_DEVICES_PENDING }) as const;

export const networkDevicesSuccess = (payload: WifiNetwork[], gpon?: Gpon) =>
  ({ type: NETWORK_DEVICES_SUCCESS, payload, gpon }) as const;

export const networkDevicesError = (error: unknown) =>
  ({ type: NETWORK_DEVICES_ERROR, error }) as const;

export const setResetedPassword = (ssid: string) =>
  ({ type: CHANGE_PASSWORD_RESET, payload: ssid }) as const;

type Action = ReturnType<
  | typeof networkDevicesPending
  | typeof networkDevicesSuccess
  | typeof networkDevicesError
  | typeof setResetedPassword
>;

const atStart: NetworkDevicesState = { loading: false, data: null, error: null };

export function networkDevicesReducer(state = atStart, action: Action): NetworkDevicesState {
  switch (action.type) {
    case NETWORK_DEVICES_PENDING:
      // The old state is not spread in, so the gpon goes together with its list.
      return { loading: true, data: null, error: null };
    case NETWORK_DEVICES_SUCCESS: {
      // A fresh list clears earlier marks, since they count only from the last reading.
      const data = action.payload.map((network) => ({ ...network, isReseted: false }));
      return { loading: false, data, gpon: action.gpon, error: null };
    }
    case NETWORK_DEVICES_ERROR:
      return { loading: false, data: null, error: action.error };
    // Marks by name, so two entries with the same ssid are both marked. Before a list is there,
    // data stays null.
    case CHANGE_PASSWORD_RESET:
      return {
        ...state,
        data:
          state.data?.map((network) =>
            network.ssid === action.payload ? { ...network, isReseted: true } : network,
          ) ?? null,
      };
    default:
      return state;
  }
}
