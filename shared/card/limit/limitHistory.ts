import { required } from '../../../core/errors/basicValidators';
import { checkForKey, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** One change of the credit limit. */
export interface LimitUpdate {
  /** "2025-03-05". */
  date?: string;
  previousLimit?: number;
  newLimit?: number;
}

/** Null, or a record without a list, is the history of an account that never had another limit. */
function historyValidator(answer: unknown): LimitUpdate[] {
  const history = answer === null ? {} : required(objectAt('', answer), 'history');
  if ((checkForKey('limitUpdates', history, true) ?? null) === null) return [];
  return required(objectsAt('limitUpdates', history), 'limitUpdates').map((update) => ({
    date: stringAt('date', update),
    previousLimit: numberAt('previousLimit', update),
    newLimit: numberAt('newLimit', update),
  }));
}

/** Earlier credit limits, the newest first. */
export const limitHistory = createQuery({
  request: () =>
    new APIService(API_URLS.getCreditLimitUpdateHistory, { validator: historyValidator }).sendRequest(),
});
