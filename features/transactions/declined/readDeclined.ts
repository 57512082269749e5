import { dataValidator } from '../../../core/errors/basicValidators';
import { formatDate } from '../../../core/helpers/dates';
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

/** Of today and yesterday, as the phone reckons days. The company lists them in groups. */
export function readDeclined(): Promise<DeclinedTransaction[]> {
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1);
  return new APIService(API_URLS.declined_transactions, {
    queryParams: {
      startDate: formatDate(yesterday, 'YYYY-MM-DD'),
      endDate: formatDate(today, 'YYYY-MM-DD'),
    },
    validator: (answer) => {
      const groups = dataValidator(answer);
      return Object.keys(groups)
        .flatMap((name) => recordsAt(name, groups) ?? [])
        .map(declinedOf);
    },
  }).sendRequest();
}
