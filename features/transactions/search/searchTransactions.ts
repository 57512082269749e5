/*
 * Asks the backend for the transactions that match a text and converts each one to a
 * `CardTransaction`.
 */
import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type CardTransaction, transactionOf } from '../../../shared/transactions/CardTransaction';

export const searchTransactions = (searchText: string): Promise<CardTransaction[]> =>
  new APIService(API_URLS.searchTransactions, {
    queryParams: { searchText },
    // `required` rejects an answer without a `transactions` list, so callers see an error instead
    // of an empty result.
    validator: (answer) => required(objectsAt('transactions', answer), 'transactions').map(transactionOf),
  }).sendRequest();
