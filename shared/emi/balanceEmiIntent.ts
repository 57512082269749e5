import { required } from '../../core/errors/basicValidators';
import { arrayAt, checkForKey, numberAt, objectAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';

interface BalanceEmiIntent {
  /** Status of the payment: 4 is pending, 8 is paid, 10 is failed. */
  status: number;
  requestData: Record<string, unknown>;
}

/** Statuses without an open payment: -1 if there never was one, 9 if the payment has expired. */
const settled = [-1, 9];

function intentValidator(answer: unknown): BalanceEmiIntent | null {
  // The backend sends `null` if no payment is open.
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
 * First payment (down payment) that the customer must make before the bill is converted to EMIs. Null if none is open.
 * Refetch this query before you use the payment, because the customer may pay at any time.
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
