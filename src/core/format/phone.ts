import { mask } from './mask';
import { digitsOf } from './text';

const mobile = mask('(00) 00000-0000');

/** A copied number brings its country along: "+55 92 98765-4321", "0055 (92) …". Without one the text stays as it is. */
export function withoutCountry(text: string) {
  const [, national] = /^0*550?(\d{10,11})$/.exec(digitsOf(text)) ?? [];
  // A whole number and one more digit, behind it or in front: "(55) 98765-43210", "5(51) 98765-4321".
  const hasOneTooMany = national?.length === 10 && /^5?\(\d/.test(text);
  return national && !hasOneTooMany ? national : text;
}

/** "(11) 98765-4321"; of fewer digits as much of the pattern as they fill; what is too long stays whole. */
export function phoneFormatter(text: string) {
  const digits = digitsOf(withoutCountry(text));
  return digits.length > 11 ? `(${digits.slice(0, 2)}) ${digits.slice(2)}` : mobile(digits);
}
