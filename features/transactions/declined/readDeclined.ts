/*
 * Requests the declined transactions for a range of two calendar days and turns the grouped answer
 * into one flat list. The validator does the conversion, so callers of `readDeclined` get finished
 * records or a rejected promise.
 */
import { dataValidator } from '../../../core/errors/basicValidators';
import { dayFromToday, formatDate } from '../../../core/helpers/dates';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

export interface DeclinedTransaction {
  id: string;
  merchant?: string;
  amount?: number;
  /** Currency code, such as "INR". */
  currency?: string;
  date?: string;
  reason?: string;
}

/**
 * The index is the position in the flattened list, not in a group, so substitute ids such as "at
 * 3" differ from each other and can serve as React keys.
 */
const declinedOf = (record: Record<string, unknown>, index: number): DeclinedTransaction => ({
  id: idAt('id', record) ?? `at ${index}`,
  merchant: stringAt('merchant', record),
  amount: amountAt('amount', record),
  currency: stringAt('currency', record),
  date: stringAt('date', record),
  reason: stringAt('reason', record),
});

/** Fetches the declined transactions of today and yesterday. */
export function readDeclined(): Promise<DeclinedTransaction[]> {
  // The offsets are in days: on 1 March 2025 they give "2025-02-28" and "2025-03-01".
  const [startDate, endDate] = [-1, 0].map((days) => formatDate(dayFromToday(days), 'YYYY-MM-DD'));
  return new APIService(API_URLS.declined_transactions, {
    queryParams: { startDate, endDate },
    validator: (answer) => {
      const groups = dataValidator(answer);
      // The names of the groups don't matter. Their lists are joined in key order, and a key for
      // which `objectsAt` finds no list adds nothing.
      return Object.keys(groups)
        .flatMap((name) => objectsAt(name, groups) ?? [])
        .map(declinedOf);
    },
  }).sendRequest();
}
