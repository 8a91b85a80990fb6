import type { WifiNetwork } from '@/core/store/records';
import { type RootState, selectedGpon } from '@/core/store/store';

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

/** The networks last read; none while they are those of another contract than the selected one. */
export const selectNetworks = (state: RootState) =>
  state.networkDevices.gpon === selectedGpon(state) ? state.networkDevices.data : null;
