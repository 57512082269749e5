/*
 * Checks that a day record is complete and writes it as short English text.
 */
import type { DayRecord } from '../../../../core/records/BILL_SUMMARY_DATA';

/**
 * A 0 counts as missing, just like null.
 */
const isDay = (day: Partial<DayRecord> | null | undefined): day is DayRecord =>
  Boolean(day?.year && day.monthValue && day.dayOfMonth);

/** "5 Mar, 2024", or without the year "5 Mar". Nothing for an incomplete day. */
export function writtenDay(day?: Partial<DayRecord> | null, withYear = true): string | undefined {
  if (!isDay(day)) return;
  // `Date` counts months from 0, so a `monthValue` of 3 becomes 2, which is March.
  const date = new Date(day.year, day.monthValue - 1, day.dayOfMonth);
  const dayAndMonth = `${day.dayOfMonth} ${date.toLocaleDateString('en-US', { month: 'short' })}`;
  return withYear ? `${dayAndMonth}, ${day.year}` : dayAndMonth;
}
