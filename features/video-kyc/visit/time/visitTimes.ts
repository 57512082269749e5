import { dayFromToday, formatDate } from '../../../../core/helpers/dates';
import { numberAt } from '../../../../core/helpers/lookups';

/** Times of day for an agent's visit. `value` is the backend's id. */
export const timeSlots = [
  { label: '8AM - 12PM', value: 1 },
  { label: '12PM - 4PM', value: 2 },
  { label: '4PM - 8PM', value: 3 },
] as const;

export const getTimeSlot = (value: number | undefined): string =>
  timeSlots.find((slot) => slot.value === value)?.label ?? '';

export interface DateSlot {
  /** Text of the button, for example "Fri, 06-Mar". */
  label: string;
  /** Date in the backend's format, for example "2026-03-06". */
  value: string;
}

export const dateSlots = (): DateSlot[] =>
  [1, 2, 3].map((days) => {
    const date = dayFromToday(days);
    return { label: formatDate(date, 'ddd, DD-MMM'), value: formatDate(date, 'YYYY-MM-DD') };
  });

/**
 * Converts a date from the backend, which has no year, to the matching date that is nearest to today. Returns null if
 * the date is missing or invalid.
 */
export function momentAt(path: string, record: unknown): Date | null {
  const part = (name: string) => numberAt(`${path}.${name}`, record) ?? 0;
  const [day, month] = [part('dayOfMonth'), part('monthValue')];
  const now = new Date();
  const [nearest] = [-1, 0, 1]
    .map((years) => new Date(now.getFullYear() + years, month - 1, day, part('hour'), part('minute')))
    .filter((date) => date.getDate() === day && date.getMonth() === month - 1)
    .sort((a, b) => Math.abs(a.getTime() - now.getTime()) - Math.abs(b.getTime() - now.getTime()));
  return nearest ?? null;
}
