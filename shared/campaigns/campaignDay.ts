import { arrayAt } from '../../core/helpers/lookups';

/** A day of a campaign, which the backend writes as [year, month, day]. */
export function campaignDay(path: string, record: unknown): Date | undefined {
  const [year, month, day] = (arrayAt(path, record) ?? []).map(Number);
  const date = new Date(year, month - 1, day);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
