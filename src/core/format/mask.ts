/**
 * Lays digits into a pattern in which each 0 stands for one: `mask('00.000-000')('01234')` gives
 * "01.234-". The signs after the last digit are written at once; the text ends at whatever is no digit.
 */
export const mask = (pattern: string) => (text: string) => {
  const [digits = ''] = /^\d*/.exec(text) ?? [];
  if (digits === '') return '';
  let used = 0;
  let masked = '';
  for (const sign of pattern) {
    if (sign !== '0') masked += sign;
    else if (used < digits.length) masked += digits[used++];
    else break;
  }
  return masked;
};
