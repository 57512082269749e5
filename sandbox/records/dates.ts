import { formatDate, twoDigits } from '../../core/helpers/dates';

/** The day that many days from today, "2025-03-05". */
export function daysFromNow(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return formatDate(date, 'YYYY-MM-DD');
}

/** As transactions name their time: "2025-03-05T14:05:00". */
export const formatLocalTime = (date = new Date()): string =>
  `${formatDate(date, 'YYYY-MM-DDTHH:mm')}:${twoDigits(date.getSeconds())}`;

/** The form in which bills name a day. */
export function dayRecord(day: string) {
  const [year, monthValue, dayOfMonth] = day.split('-').map(Number);
  return { year, monthValue, dayOfMonth };
}
