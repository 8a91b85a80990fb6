import { useState } from 'react';

import type { WifiNetwork } from '@/core/store/records';
import { type RootState, store } from '@/core/store/store';

/** What names a network in a change request. */
export type NetworkReference = Pick<WifiNetwork, 'ssid' | 'mode' | 'frequencyBand' | 'wifiIndex'>;

export const referenceTo = ({
  ssid,
  mode,
  frequencyBand,
  wifiIndex,
}: NetworkReference): NetworkReference => ({
  ssid,
  mode,
  frequencyBand,
  wifiIndex,
});

export const labelOf = ({ ssid, frequencyBand }: Partial<NetworkReference>) =>
  [ssid, frequencyBand].filter(Boolean).join(' ');

export const keyOf = ({ wifiIndex }: NetworkReference) => String(wifiIndex);

export const deviceCountOf = ({ deviceCount, devices }: Partial<WifiNetwork>) =>
  deviceCount ?? devices?.length ?? 0;

export const selectGpon = ({ contract }: RootState) => contract.contract?.gpon ?? '';

/** The networks last read; none while they are those of another contract than the selected one. */
export const selectNetworks = (state: RootState) =>
  state.networkDevices.gpon === selectGpon(state) ? state.networkDevices.data : null;

/** The contract that was selected when the screen opened: a change goes to the modem whose networks were listed. */
export function useListedGpon() {
  const [gpon] = useState(() => selectGpon(store.getState()));
  return gpon;
}
