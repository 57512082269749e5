import { required } from '../../core/errors/basicValidators';
import { arrayAt, checkForKey, numberAt, objectAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';

interface BalanceEmiIntent {
  /** Status of the first payment. 4: pending, 8: paid, 10: failed. */
  status: number;
  requestData: Record<string, unknown>;
}

/** Statuses that mean that no first payment is pending. -1: there never was one, 9: it has expired. */
const settled = [-1, 9];

function intentValidator(answer: unknown): BalanceEmiIntent | null {
  // The backend returns `null` if no first payment is pending.
  if (answer === null) return null;
  const list = arrayAt('', answer);
  const intent = required(objectAt('', list ? (list[0] ?? {}) : answer), 'intent');
  const [isNamed, named] = checkForKey('status', intent);
  const isNone = isNamed ? named === null : Object.keys(intent).length === 0;
  if (isNone) return null;
  const status = required(numberAt('status', intent), 'status');
  return settled.includes(status) ? null : { status, requestData: objectAt('requestData', intent) ?? {} };
}

/**
 * EMI plan for the bill that waits for the customer's first payment. Null if there is none. Refetch this query before
 * you use it, because the customer may pay at any time.
 */
export const balanceEmiIntent = createQuery({
  request: () =>
    new APIService(API_URLS.getIntent, {
      queryParams: { intentType: 'MAD_BAL_EMI,TPD_BAL_EMI' },
      shouldEncode: false,
      validator: intentValidator,
    }).sendRequest(),
});
billQueries.push(balanceEmiIntent);
