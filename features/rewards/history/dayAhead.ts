import { formatDate } from '../../../core/helpers/dates';

/** "2026-03-06", that many days from today. */
export function dayAhead(days: number): string {
  const today = new Date();
  return formatDate(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days), 'YYYY-MM-DD');
}
