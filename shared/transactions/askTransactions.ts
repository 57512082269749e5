import { required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

interface Days {
  /** "2024-02-01" and "2024-02-29" */
  fromDate: string;
  toDate: string;
}

interface TransactionsRequest<Row> extends Pick<RequestOptions, 'customHeaders'> {
  /** What a record becomes; with none it is left out. */
  toRows: (record: Record<string, unknown>) => Row | readonly Row[];
  /** By their ids: what they have spent. Without any, everybody's. */
  members?: readonly string[];
}

/**
 * The purchases and payments between two days. The headers may name an old card. An answer without a list says nothing:
 * it is no time without transactions.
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
    // The commas between the ids stay commas.
    shouldEncode: false,
    validator: (answer) => required(objectsAt('transactions', answer), 'transactions').flatMap(toRows),
  });
