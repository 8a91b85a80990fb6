import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Gpon, Protocol } from '@/core/store/records';
import { mapResult } from '@/diagnostics/fixoraStatus';

import { type NetworkReference, referenceTo } from './networkList';

const { URL } = ENV_CONSTANTS;

export type ChangeContext = 'changePass' | 'changeName';

/** Opens the protocol of a change and, unless that is skipped, starts the check of the network. */
export const verifyNetworkInfo = (
  cdContrato: Gpon,
  skipDiagnosis: boolean,
  context: ChangeContext,
) =>
  post<{ protocol?: Protocol; timers?: { timer?: number }[] } | undefined>(URL.CHECK_NETWORK_INFO, {
    body: { cdContrato, skipDiagnosis, context },
  });

const change = async (url: string, body: object) =>
  mapResult((await post<{ status?: string | number } | undefined>(url, { body }))?.status);

const forOne = (
  cdContrato: Gpon,
  { ssid, mode, frequencyBand, wifiIndex }: NetworkReference,
  password: string,
) => ({
  cdContrato,
  ssid,
  mode,
  frequencyBand,
  password,
  wifiIndex,
});

/** The change inside a diagnosis. */
export const resetPassword = (cdContrato: Gpon, network: NetworkReference, password: string) =>
  change(URL.RESET_PASSWORD, forOne(cdContrato, network, password));

/** A single network goes to the same path as several, in a flat body. */
export const resetMultiNetworkPassword = (
  cdContrato: Gpon,
  networks: NetworkReference[],
  password: string,
) =>
  change(
    URL.RESET_BULK_PASSWORD,
    networks.length === 1
      ? forOne(cdContrato, networks[0]!, password)
      : {
          bulk: true,
          cdContrato,
          password,
          wifidata: networks.map((network) => ({ ...referenceTo(network), password })),
        },
  );

/** The network's `ssid` is its new name. */
export const resetNetworkName = (
  cdContrato: Gpon,
  { ssid, frequencyBand, wifiIndex }: NetworkReference,
) => change(URL.RESET_NETWORK_NAME, { cdContrato, ssid, frequencyBand, wifiIndex });
