import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { FixoraOrigin, FixoraTimers, Gpon, Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

type FixoraOpenOrderResponse = {
  openOs?: boolean;
  protocol?: Protocol;
  timers?: FixoraTimers;
  /** How the overdue bill was to be paid: "card", "slip" or another word. Empty: no block. */
  financialBlock?: string;
};

/** Opens the protocol of a diagnosis and tells what stands in its way. */
export const getOs = (cdContrato: Gpon) =>
  post<FixoraOpenOrderResponse>(URL.CONSULTA_OS, { body: { cdContrato } });

/** Answers the status in `field`: "0000" when the backend has begun the action. */
const start = async (url: string, field: string, body: object) =>
  (await post<Record<string, unknown> | undefined>(url, { body }))?.[field];

export const startRegionFailConsult = (cdContrato: Gpon) =>
  start(URL.CONSULTA_VULTO, 'start_async_service_status', { cdContrato });

export const startDiagnosis = (cdContrato: Gpon, origin?: FixoraOrigin) =>
  start(URL.START_DIAGNOSTIC, 'start_async_service_status', { cdContrato, origin });

export const startWifiOptmization = (cdContrato: Gpon, origin?: FixoraOrigin) =>
  start(URL.WIFI_OPTMIZATION, 'start_wifi_optm_status', { cdContrato, origin });

export const startAutoReboot = (cdContrato: Gpon, origin?: FixoraOrigin) =>
  start(URL.MODEM_REBOOT, 'startModemRebootStatus', { cdContrato, origin });
