import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { dayInIndia, formatDate } from './dates';

export interface MonthSpan {
  /** Name of the month, such as "March". */
  title: string;
  year: string;
  month: number;
  /** First and last day of the month, such as "2024-02-01" and "2024-02-29". */
  fromDate: string;
  toDate: string;
}

/** Returns the calendar month in India that was `months` months ago. 0 is the current month. */
export function monthBack(months: number, today = dayInIndia()): MonthSpan {
  const [year, month] = [today.getFullYear(), today.getMonth() - months];
  const first = new Date(year, month, 1);
  return {
    title: formatDate(first, 'MMMM'),
    year: formatDate(first, 'YYYY'),
    month: first.getMonth() + 1,
    fromDate: formatDate(first, 'YYYY-MM-DD'),
    toDate: formatDate(new Date(year, month + 1, 0), 'YYYY-MM-DD'),
  };
}

/** Returns the number of months since the card was issued. Undefined if the card's start month is unknown. */
export function monthsOfCard(today = dayInIndia()): number | undefined {
  const { startYY, startMM } = GLOBAL_DATA;
  if (!startYY || !startMM) return undefined;
  const months = (today.getFullYear() - 2000 - Number(startYY)) * 12 + today.getMonth() + 1 - Number(startMM);
  // Returns at least 0, because the difference is negative if the phone's clock is wrong.
  return Number.isNaN(months) ? undefined : Math.max(months, 0);
}
