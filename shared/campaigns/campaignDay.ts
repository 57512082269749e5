import { arrayAt } from '../../core/helpers/lookups';

/**
 * Parses a date of a campaign. The backend sends these dates as [year, month, day]. Returns undefined if the date is
 * invalid.
 */
export function campaignDay(path: string, record: unknown): Date | undefined {
  const [year, month, day] = (arrayAt(path, record) ?? []).map(Number);
  const date = new Date(year, month - 1, day);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
