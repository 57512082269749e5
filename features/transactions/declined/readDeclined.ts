import { dataValidator } from '../../../core/errors/basicValidators';
import { dayFromToday, formatDate } from '../../../core/helpers/dates';
import { idAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** A purchase that the company or the bank has refused. */
export interface DeclinedTransaction {
  id: string;
  merchant?: string;
  amount?: number;
  /** "INR" */
  currency?: string;
  date?: string;
  reason?: string;
}

const declinedOf = (record: Record<string, unknown>, index: number): DeclinedTransaction => ({
  id: idAt('id', record) ?? `at ${index}`,
  merchant: textAt('merchant', record),
  amount: amountAt('amount', record),
  currency: textAt('currency', record),
  date: textAt('date', record),
  reason: textAt('reason', record),
});

/** Of today and yesterday. The company lists them in groups. */
export function readDeclined(): Promise<DeclinedTransaction[]> {
  const [startDate, endDate] = [-1, 0].map((days) => formatDate(dayFromToday(days), 'YYYY-MM-DD'));
  return new APIService(API_URLS.declined_transactions, {
    queryParams: { startDate, endDate },
    validator: (answer) => {
      const groups = dataValidator(answer);
      return Object.keys(groups)
        .flatMap((name) => recordsAt(name, groups) ?? [])
        .map(declinedOf);
    },
  }).sendRequest();
}
