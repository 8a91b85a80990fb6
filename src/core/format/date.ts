/**
 * Formats dates for display and counts days from "DD/MM/YYYY" text, using the device's local time
 * throughout.
 */
const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

const months = [
  'janeiro',
  'fevereiro',
  'março',
  'abril',
  'maio',
  'junho',
  'julho',
  'agosto',
  'setembro',
  'outubro',
  'novembro',
  'dezembro',
];

const twoDigits = (value: number) => String(value).padStart(2, '0');

const dayAndMonth = (date: Date) =>
  `${twoDigits(date.getDate())}/${twoDigits(date.getMonth() + 1)}`;

/** The midnight with which a day "DD/MM/YYYY" begins. */
function parseDate(text: string) {
  // A missing part becomes NaN and makes the whole date invalid.
  const [day = NaN, month = NaN, year = NaN] = text.split('/').map(Number);
  return new Date(year, month - 1, day);
}

/** "DD/MM/YYYY" */
export const getFormatedDate = (date = new Date()) => `${dayAndMonth(date)}/${date.getFullYear()}`;

/** "DD/MM | HH:mm" */
export const formattedDateActual = (date = new Date()) =>
  `${dayAndMonth(date)} | ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

/** Whole days since the day "DD/MM/YYYY" began; negative for days to come. */
export function calculateDiffBetweenDatesFromNow(text: string) {
  const [now, start] = [new Date(), parseDate(text)];
  // Evens out a clock change between the two dates. If the offset goes from 180 to 120 minutes,
  // ten calendar days last only 239 hours; subtracting -60 minutes restores 240.
  const clockChange = (now.getTimezoneOffset() - start.getTimezoneOffset()) * MINUTE;
  // Truncation goes towards zero: a day that begins in 36 hours gives -1.
  return Math.trunc((now.getTime() - start.getTime() - clockChange) / DAY);
}

export const isAfter15DaysFromNow = (text: string) => calculateDiffBetweenDatesFromNow(text) <= -15;

/** "05/03…" → "05 de março" */
export const getFormattedDueDate = (text: string) =>
  `${text.slice(0, 2)} de ${months[Number(text.slice(3, 5)) - 1]}`;
