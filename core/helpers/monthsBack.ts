import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { dayInIndia, formatDate } from './dates';

export interface MonthSpan {
  /** "March" */
  title: string;
  year: string;
  month: number;
  /** "2024-02-01" and "2024-02-29" */
  fromDate: string;
  toDate: string;
}

/** India's calendar month that many months ago. */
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

/** Full months since the card began, or none where nobody knows when that was. */
export function monthsOfCard(today = dayInIndia()): number | undefined {
  const { startYY, startMM } = GLOBAL_DATA;
  if (!startYY || !startMM) return undefined;
  const months = (today.getFullYear() - 2000 - Number(startYY)) * 12 + today.getMonth() + 1 - Number(startMM);
  // By a phone whose clock is wrong the card has not begun yet.
  return Number.isNaN(months) ? undefined : Math.max(months, 0);
}
