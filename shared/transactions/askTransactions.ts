import { required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

interface Days {
  /** First day, such as "2024-02-01". `toDate` is the last day. */
  fromDate: string;
  toDate: string;
}

interface TransactionsRequest<Row> extends Pick<RequestOptions, 'customHeaders'> {
  /** Converts a transaction to list rows. Return an empty array to leave out the transaction. */
  toRows: (record: Record<string, unknown>) => Row | readonly Row[];
  /** Ids of the family members whose transactions are fetched. An empty array means all family members. */
  members?: readonly string[];
}

/**
 * Creates the request for the transactions between two days. Pass `customHeaders` to get the transactions of the
 * customer's previous card. A response without a list is an error, not an empty list.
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
    // Sends the commas between the ids as they are, because the backend doesn't accept "%2C".
    shouldEncode: false,
    validator: (answer) => required(objectsAt('transactions', answer), 'transactions').flatMap(toRows),
  });
