import { dayFromToday, dayInIndia, formatDate, momentInIndia, twoDigits } from '../../core/helpers/dates';
import { serverTime } from '../../core/helpers/serverTime';

/** Uses India's time zone for the whole sandbox, like the real backend. */
process.env.TZ = 'Asia/Kolkata';

const DAY = 24 * 60 * 60 * 1000;
let midnight = 0;
const knownDays = new Map<number, string>();

/**
 * Returns the date that is `days` days from today, such as "2025-03-05". The dates are memoized until midnight, because
 * all test customers need them.
 */
export function daysFromNow(days: number): string {
  const now = serverTime();
  if (now < midnight || now >= midnight + DAY) {
    midnight = momentInIndia(dayInIndia()).getTime();
    knownDays.clear();
  }
  const day = knownDays.get(days) ?? formatDate(dayFromToday(days), 'YYYY-MM-DD');
  knownDays.set(days, day);
  return day;
}

/**
 * Returns the date `months` months later. If the month is too short, returns its last day: 31 January → 28 February.
 */
export function monthsAfter(day: string, months: number): string {
  const [year, month, dayOfMonth] = day.split('-').map(Number);
  const lastDay = new Date(year, month + months, 0).getDate();
  return formatDate(new Date(year, month - 1 + months, Math.min(dayOfMonth, lastDay)), 'YYYY-MM-DD');
}

export function daysAfter(day: string, days: number): string {
  const [year, month, dayOfMonth] = day.split('-').map(Number);
  return formatDate(new Date(year, month - 1, dayOfMonth + days), 'YYYY-MM-DD');
}

/** Formats a time for a transaction, such as "2025-03-05T14:05:00". */
export const formatLocalTime = (date = new Date()): string =>
  `${formatDate(date, 'YYYY-MM-DDTHH:mm')}:${twoDigits(date.getSeconds())}`;

/**
 * Converts a date to the format that the backend uses for bills: "2025-03-05" → `{ year: 2025, monthValue: 3,
 * dayOfMonth: 5 }`.
 */
export function dayRecord(day: string) {
  const [year, monthValue, dayOfMonth] = day.split('-').map(Number);
  return { year, monthValue, dayOfMonth };
}
