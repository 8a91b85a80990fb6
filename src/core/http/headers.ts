import { AxiosHeaders } from 'axios';

import { getDeviceInfos } from '../platform/device';
import { deviceInfo } from '../platform/deviceInfo';
import { getAccessToken } from '../session/tokenRecord';
import {
  getContextLogin,
  getContractAsyncStorage,
  getSessionIdAsyncStorage,
} from '../storage/storedKeys';
import { selectedGpon } from '../store/store';

export type Headers = Record<string, string | null | undefined>;

const { brand, device, tablet, appVersion } = getDeviceInfos();
const ofDevice = {
  'User-Agent-Platform': deviceInfo.platform,
  'User-Agent-Version': deviceInfo.osVersion,
  'User-Agent-Brand': brand,
  'User-Agent-Device': device,
  'User-Agent-Tablet': String(tablet),
  'User-Agent-App-Version': appVersion,
};

/** Later records win, whatever the case of their names; what has no value is left out. */
function merge(...records: Headers[]) {
  const merged = new AxiosHeaders();
  for (const [name, value] of records.flatMap(Object.entries<Headers[string]>)) {
    if (value) merged.set(name, value);
  }
  return merged;
}

/** The contract that is shown; until the contracts are known, that of the last run. Nothing is kept of a session that has ended. */
async function contractOfSession() {
  const kept = await getContractAsyncStorage();
  return kept && (selectedGpon() || kept);
}

/** The headers of one attempt, with what is stored at this moment. */
export async function getHeaders(headers: Headers = {}, setToken = true) {
  const [segment, contract, sessionId, token] = await Promise.all([
    getContextLogin(),
    contractOfSession(),
    getSessionIdAsyncStorage(),
    setToken ? getAccessToken() : undefined,
  ]);
  return merge(
    ofDevice,
    {
      'Content-Type': 'application/json',
      'X-USER-ORIGIN': segment,
      Contract: contract,
      SessionId: sessionId,
    },
    headers,
    { Authorization: token },
  );
}
