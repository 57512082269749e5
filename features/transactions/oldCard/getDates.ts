import { getFormattedDate } from '../../../core/helpers/dates';
import type { MigrationDetails } from '../../../shared/cardBill/billSummary';

/** Month in which the customer used the card that they had before moving to another bank. */
export interface MonthEntry {
  id: number;
  startDate: string;
  endDate: string;
  /** Month and year, such as "Nov 2023". */
  date: string;
}

export const getDates = (months: MigrationDetails['months'] | null): MonthEntry[] | null =>
  months
    ? Object.values(months).map(({ startDate, endDate }, id) => ({
        id,
        startDate,
        endDate,
        date: getFormattedDate({ date: startDate, dateFormat: 'YYYY-MM-DD', format: 'MMM YYYY' }),
      }))
    : null;
