import { configNames } from '../config/configNames';
import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { getPhoneNumbers } from '../platform/device';
import { openExternal } from '../platform/links';
import { requestPhonePermission } from '../platform/phoneNumbers';
import { remoteConfig } from '../platform/remoteConfig';
import type { CallContext, Gpon } from '../store/records';

const { SEND_PHONE_CONTEXT_SERVER, FIXORA_TRACK } = ENV_CONSTANTS.URL;

export const contextMapping = {
  changeAddress: 'changeAddress',
  changePaymentMethod: 'changePaymentMethod',
  changeUserInfo: 'changeUserInfo',
  home: 'home',
  repair: 'repair',
  fixora: 'fixora',
} as const;

/** For records that help the company, never the customer: whoever sends one need not heed its failure. */
function report(url: string, body: object) {
  const request = post(url, { body });
  request.catch(() => {});
  return request;
}

/** Shows the company's number in the phone's dialer. */
export const openDeviceDialer = () =>
  openExternal(`tel:${remoteConfig.get(configNames.ESPECIALIST_PHONE)}`);

/** Tells the company who is about to call, and why. */
export function sendPhoneNumber(
  cdContrato: Gpon,
  context: CallContext['context'],
  phoneOne: string | null,
  phoneTwo: string | null = null,
  generateProtocol = false,
  existingProtocol: string | null = null,
) {
  void report(SEND_PHONE_CONTEXT_SERVER, {
    cdContrato: cdContrato || undefined,
    context,
    phoneOne,
    phoneTwo,
    generateProtocol,
    existingProtocol,
  } satisfies CallContext);
}

let lastCall = -Infinity;

/**
 * The dialer opens whatever the customer answers to the question for his numbers.
 * It takes a moment to appear: the second half of a double press is no other call.
 */
export async function callSpecialist(
  cdContrato: Gpon,
  context?: CallContext['context'],
  generateProtocol = false,
  existingProtocol: string | null = null,
) {
  const isRepeated = Date.now() - lastCall < 500;
  lastCall = Date.now();
  if (isRepeated) return;
  const mayReadNumbers = await requestPhonePermission();
  void openDeviceDialer();
  const [phoneOne, phoneTwo] = mayReadNumbers ? await getPhoneNumbers() : [null, null];
  sendPhoneNumber(cdContrato, context, phoneOne, phoneTwo, generateProtocol, existingProtocol);
}

/** The customer pressed a call button during a diagnosis or a repair. */
export const logCallRequest = () => report(FIXORA_TRACK, { action: 'CLICK_CALL_REQUEST' });

export const logSuccess = () => report(FIXORA_TRACK, { action: 'CLICK_PROBLEM_SOLVED' });

export const logError = () => report(FIXORA_TRACK, { action: 'PROBLEM_NOT_SOLVED' });
