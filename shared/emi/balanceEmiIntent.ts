import { required } from '../../core/errors/basicValidators';
import { arrayAt, checkForKey, numberAt, objectAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';

interface BalanceEmiIntent {
  /** Status of the down payment. 4: pending, 8: paid, 10: failed. */
  status: number;
  requestData: Record<string, unknown>;
}

/** Statuses without a pending down payment: -1 if there never was a down payment, 9 if the down payment has expired. */
const settled = [-1, 9];

/**
 * Returns the EMI plan as an object, because the backend may send it as JSON text. A plan that can't be read results in
 * an empty object, so that the status of the down payment stays visible.
 */
function planOf(requestData: unknown): Record<string, unknown> {
  try {
    return objectAt('', typeof requestData === 'string' ? JSON.parse(requestData) : requestData) ?? {};
  } catch {
    return {};
  }
}

function intentValidator(answer: unknown): BalanceEmiIntent | null {
  // The backend returns `null` if no down payment is pending.
  if (answer === null) return null;
  const list = arrayAt('', answer);
  const intent = required(objectAt('', list ? (list[0] ?? {}) : answer), 'intent');
  const [isNamed, named] = checkForKey('status', intent);
  const isNone = isNamed ? named === null : Object.keys(intent).length === 0;
  if (isNone) return null;
  const status = required(numberAt('status', intent), 'status');
  return settled.includes(status) ? null : { status, requestData: planOf(intent.requestData) };
}

/**
 * EMI plan that the customer has chosen for the bill, but whose down payment is still pending. Null if there is no such
 * plan. Refetch this query before you use its data, because the customer may pay at any time.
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
