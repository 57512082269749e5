import { dayFromToday, formatDate } from '../../../core/helpers/dates';

/** "2026-03-06", that many days from today. */
export const dayAhead = (days: number): string => formatDate(dayFromToday(days), 'YYYY-MM-DD');
