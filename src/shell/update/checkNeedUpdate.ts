import { deviceInfo } from '@/core/platform/deviceInfo';

/** Whether the installed build is older than this one; what is no number asks for nothing. */
export function checkNeedUpdate(wanted = '') {
  const isNumber = /^\s*\d*(\.\d+)?\s*$/.test(wanted);
  return isNumber && Number(deviceInfo.build) < Number(wanted);
}
