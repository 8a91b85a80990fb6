import { post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import { setFixoraLastStepAsyncStorage } from '@/core/storage/storedKeys';
import type { FixoraStatus, Gpon } from '@/core/store/records';

/** The backend's codes. Those with leading zeros match as texts only; the others also as numbers. */
const mapping = {
  '9999': 'GENERIC_ERROR',
  '0000': 'SUCCESS',
  '0002': 'REGION_FAIL',
  '0003': 'NOK',
  '1000': 'ONGOING',
  '0004': 'GPON9',
  '0005': 'GPON9REINCIDENT',
  '0006': 'GPON16OR1',
  '0007': 'GPOOKLA',
  '9998': 'GPONESPECIALIST',
} as const;
export type FixoraStatusResult = (typeof mapping)[keyof typeof mapping];

export const mapResult = (code?: string | number): FixoraStatusResult =>
  Object.hasOwn(mapping, String(code))
    ? mapping[String(code) as keyof typeof mapping]
    : 'GENERIC_ERROR';

/** The names by which the backend knows what it is asked about. */
export const status = {
  checkNetwork: 'VerificarRede',
  signalOptimization: 'OtimizarSinal',
  autoReboot: 'RebootAutomatico',
  resetPassword: 'AlterarSenha',
  checkRegionFail: 'DiagnosticarVulto',
  networkList: 'verificarnomerede',
  resetNetName: 'trocarnomerede',
} as const;
export type StepName = (typeof status)[keyof typeof status];

export type FixoraStatusResponse = Partial<FixoraStatus>;

/** How far an action on the line has got. A Wi-Fi change (`checkNetworkProtocol`) is no step of a diagnosis. */
export async function getFixoraStatus(
  cdContrato: Gpon,
  stepName: StepName,
  checkNetworkProtocol = false,
  context = '',
) {
  // First, so that the header of this very request names the step.
  if (!checkNetworkProtocol) await setFixoraLastStepAsyncStorage(stepName).catch(() => {});
  return post<FixoraStatusResponse>(ENV_CONSTANTS.URL.FIXORA_STATUS, {
    body: { cdContrato, stepName, checkNetworkProtocol, context },
  });
}
