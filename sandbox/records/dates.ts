import { dayFromToday, dayInIndia, formatDate, momentInIndia, twoDigits } from '../../core/helpers/dates';
import { serverTime } from '../../core/helpers/serverTime';

/** The backend uses India's time zone, wherever the sandbox runs. */
process.env.TZ = 'Asia/Kolkata';

const DAY = 24 * 60 * 60 * 1000;
let midnight = 0;
const knownDays = new Map<number, string>();

/** Returns the day that is `days` days from today: "2025-03-05". Memoized until midnight, because all people need it. */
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

/** Returns the same day of the month after `months` months, or the last day of a shorter month. */
export function monthsAfter(day: string, months: number): string {
  const [year, month, dayOfMonth] = day.split('-').map(Number);
  const lastDay = new Date(year, month + months, 0).getDate();
  return formatDate(new Date(year, month - 1 + months, Math.min(dayOfMonth, lastDay)), 'YYYY-MM-DD');
}

export function daysAfter(day: string, days: number): string {
  const [year, month, dayOfMonth] = day.split('-').map(Number);
  return formatDate(new Date(year, month - 1, dayOfMonth + days), 'YYYY-MM-DD');
}

/** Formats the local time as in transactions: "2025-03-05T14:05:00". */
export const formatLocalTime = (date = new Date()): string =>
  `${formatDate(date, 'YYYY-MM-DDTHH:mm')}:${twoDigits(date.getSeconds())}`;

/** Returns a date in the format of bills. */
export function dayRecord(day: string) {
  const [year, monthValue, dayOfMonth] = day.split('-').map(Number);
  return { year, monthValue, dayOfMonth };
}
