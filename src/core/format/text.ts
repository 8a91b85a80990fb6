export const withoutMarks = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

export const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');

/** For comparing names, reasons and themes without regard to accents, blanks and capitals. */
export const normalizeString = (text?: string | null) =>
  withoutMarks(text ?? '')
    .replace(/\s/g, '')
    .toLowerCase();

/** "JOÃO DA SILVA" → "João Da Silva" */
export const capitalize = (text?: string | null) =>
  (text ?? '')
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** "bLOCO" → "Bloco"; a text of several lines stays as it is. */
export function capitalizeFirstLetter(text?: string | null) {
  if (!text) return undefined;
  if (/[\r\n]/.test(text)) return text;
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** Whether the text holds the word as a whole; letters with accents count as its end. */
export function hasRepeatedWords(text?: string | null, word?: string | null) {
  if (!text || !word) return false;
  const literal = word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return new RegExp(`\\b${literal}\\b`, 'i').test(text);
}

/** "99.9" → "99" */
export const removeNumbersAfterDot = (text: string) => text.replace(/[.,]\d+/g, '');

/** Whether there is anything in it; numbers and booleans always count. */
export function isNotEmpty(value: unknown) {
  if (value === null || value === undefined) return false;
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  return typeof value !== 'object' || Object.keys(value).length > 0;
}

export const isEmpty = (value: unknown) => !isNotEmpty(value);

/** Some texts break their lines for one size of screen and type; without the breaks they fit any. */
export const reflow = (text: string) => text.replace(/\s+/g, ' ').trim();
