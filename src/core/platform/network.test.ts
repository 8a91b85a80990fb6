import * as Network from 'expo-network';

import { ipAddress } from './network';

jest.mock('expo-network');

test.each([
  ['in a Wi-Fi network', true, '192.168.1.2', '192.168.1.2'],
  ['an iPhone on mobile data', true, '0.0.0.0', '0.0.0.0'],
  ['without a connection', false, '0.0.0.0', undefined],
])('the address of %s', async (_, isConnected, reported, address) => {
  jest.mocked(Network.getNetworkStateAsync).mockResolvedValue({ isConnected });
  jest.mocked(Network.getIpAddressAsync).mockResolvedValue(reported);
  await expect(ipAddress().catch(() => undefined)).resolves.toBe(address);
});
