import { dayFromToday, formatDate } from '../../../core/helpers/dates';

/** Returns the date `days` days after today: "2026-03-06". */
export const dayAhead = (days: number): string => formatDate(dayFromToday(days), 'YYYY-MM-DD');
