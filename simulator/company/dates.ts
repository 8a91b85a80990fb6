/** Dates as the company writes them, in the time zone of the machine. */
const two = (value: number) => String(value).padStart(2, '0');

export const dayMonth = (date: Date) => `${two(date.getDate())}/${two(date.getMonth() + 1)}`;
export const fullDate = (date: Date) => `${dayMonth(date)}/${date.getFullYear()}`;
export const clock = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The month of a date as a key: "202612". */
export const monthKey = (date: Date) => `${date.getFullYear()}${two(date.getMonth() + 1)}`;

const months =
  'Janeiro Fevereiro Março Abril Maio Junho Julho Agosto Setembro Outubro Novembro Dezembro';
export const monthName = (date: Date) => months.split(' ')[date.getMonth()] ?? '';

/** The beginning of the day that lies so many days after the given one. */
export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/** The same day of a later month, or that month's last day. */
export function addMonths(date: Date, count: number) {
  const last = new Date(date.getFullYear(), date.getMonth() + count + 1, 0);
  return new Date(last.getFullYear(), last.getMonth(), Math.min(date.getDate(), last.getDate()));
}

const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;

/** Whole days from one date to the other; negative when the other is the earlier one. */
export const daysBetween = (from: Date, to: Date) => dayNumber(to) - dayNumber(from);
