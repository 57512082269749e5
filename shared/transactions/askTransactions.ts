import { required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

interface Days {
  /** First day, for example "2024-02-01". */
  fromDate: string;
  toDate: string;
}

interface TransactionsRequest<Row> extends Pick<RequestOptions, 'customHeaders'> {
  /** Converts a transaction to rows. Transactions that return an empty list are left out. */
  toRows: (record: Record<string, unknown>) => Row | readonly Row[];
  /** Ids of the family members whose transactions are fetched. An empty list means all members. */
  members?: readonly string[];
}

/**
 * Creates the request for the transactions between two days. `customHeaders` can select an old card. A response without
 * a list is an error, because it doesn't mean that there are no transactions.
 */
export const askTransactions = <Row>(
  { fromDate, toDate }: Days,
  { toRows, members = [], ...options }: TransactionsRequest<Row>,
) =>
  new APIService(API_URLS.transactions_v2, {
    ...options,
    pathParams: '/list',
    queryParams: {
      startDate: fromDate,
      endDate: toDate,
      ...(members.length > 0 && { filterRealIds: members }),
    },
    // The backend expects the commas between the ids unencoded.
    shouldEncode: false,
    validator: (answer) => required(objectsAt('transactions', answer), 'transactions').flatMap(toRows),
  });
