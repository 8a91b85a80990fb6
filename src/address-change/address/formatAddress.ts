import { mask } from '@/core/format/mask';

import type { PartialAddress } from './addressServices';

export type AddressLines = { addressLineTwo: string; addressLineThree: string };

/** A code that has not eight digits is shown as it came. */
function formatZipCode(zipCode: string) {
  const digits = zipCode.replace('-', '');
  return /^\d{8}$/.test(digits) ? mask('00.000-000')(digits) : zipCode;
}

/** The two lines under the name of a street. */
export function formatAddress(address: PartialAddress): AddressLines {
  const { neighborhood, city, stateAbbreviation: state, zipCode } = address;
  const pieces = [
    neighborhood ? `${neighborhood} ` : '',
    neighborhood && (city || state) ? '-' : '',
    city ? ` ${city}` : '',
    city && state ? ', ' : '',
    state?.trim() ?? '',
  ];
  return {
    addressLineTwo: pieces.join(' ').trim(),
    addressLineThree: zipCode ? `CEP ${formatZipCode(zipCode)}` : '',
  };
}
