import { digitsOf } from '../format/text';
import { deviceInfo } from './deviceInfo';
import { simNumbers } from './phoneNumbers';

const clean = (text: string | null) => text?.replace(/[^\w-]/g, '').toLowerCase();

/** The phone and the build, as the backend wants to know them. */
export function getDeviceInfos() {
  const { brand, device, tablet, version, build } = deviceInfo;
  return {
    brand: clean(brand),
    device: clean(device),
    tablet,
    appVersion: `${version}.${build}`,
  };
}

/** Mobile numbers only: area code and nine digits, the first of them a 9; a country code is dropped. */
function mobileNumber(raw: string | null | undefined) {
  const digits = digitsOf(raw).slice(-11);
  return digits.length === 11 && digits[2] === '9' ? digits : null;
}

/** The numbers of the phone's SIM cards, when the customer has allowed to read them. */
export async function getPhoneNumbers(): Promise<[string | null, string | null]> {
  const numbers = await simNumbers().catch(() => []);
  const [first = null, second = null] = new Set(
    numbers
      .slice(0, 2)
      .map(mobileNumber)
      .filter((number) => number !== null),
  );
  return [first, second];
}
