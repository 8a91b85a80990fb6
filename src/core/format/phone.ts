import { mask } from './mask';
import { digitsOf } from './text';

const mobile = mask('(00) 00000-0000');

/**
 * A copied number brings its country along: "+55 92 98765-4321", "0055 (92) …". A number of ten digits after "55"
 * may also be one of the area 55 with a digit too many: then it begins with "(".
 */
export const withoutCountry = (text: string) =>
  text.replace(/^\D*0*55\D*0?(?=(\D*\d){11}\D*$)|^(?!\(\d)\D*0*55\D*0?(?=(\D*\d){10}\D*$)/, '');

/** "(11) 98765-4321"; of fewer digits as much of the pattern as they fill; what is too long stays whole. */
export function phoneFormatter(text: string) {
  const digits = digitsOf(withoutCountry(text));
  return digits.length > 11 ? `(${digits.slice(0, 2)}) ${digits.slice(2)}` : mobile(digits);
}
