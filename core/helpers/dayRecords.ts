import { shortMonthOf } from './dates';
import { numberAt } from './lookups';

/** A day as bills name it; `monthValue` counts from 1. */
export interface DayRecord {
  year: number;
  monthValue: number;
  dayOfMonth: number;
}

/** Such a day of a record; undefined where a part of it is missing. */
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

/** "5 Mar" */
export const dayAndMonth = (date: Date): string => `${date.getDate()} ${shortMonthOf(date)}`;

/** "5 Mar, 2024"; nothing for an incomplete day. */
export function writtenDay(day?: Partial<DayRecord> | null): string | undefined {
  const date = dateOf(day);
  return date && `${dayAndMonth(date)}, ${date.getFullYear()}`;
}
