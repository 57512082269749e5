import { shortMonthOf } from './dates';
import { numberAt } from './lookups';

/** Date as it appears in bills. `monthValue` is 1 for January. */
export interface DayRecord {
  year: number;
  monthValue: number;
  dayOfMonth: number;
}

/** Reads a `DayRecord` from untyped data. Returns undefined if a part of the date is missing. */
export function dayAt(path: string, record: unknown): DayRecord | undefined {
  const [year, monthValue, dayOfMonth] = ['year', 'monthValue', 'dayOfMonth'].map((part) =>
    numberAt(`${path}.${part}`, record),
  );
  return year && monthValue && dayOfMonth ? { year, monthValue, dayOfMonth } : undefined;
}

export function dateOf(day?: Partial<DayRecord> | null): Date | undefined {
  const { year, monthValue, dayOfMonth } = day ?? {};
  return year && monthValue && dayOfMonth ? new Date(year, monthValue - 1, dayOfMonth) : undefined;
}

/** Formats a date as "5 Mar". */
export const dayAndMonth = (date: Date): string => `${date.getDate()} ${shortMonthOf(date)}`;

/** Formats a day as "5 Mar, 2024". Returns undefined if the day is incomplete. */
export function writtenDay(day?: Partial<DayRecord> | null): string | undefined {
  const date = dateOf(day);
  return date && `${dayAndMonth(date)}, ${date.getFullYear()}`;
}
