import { required } from '../../../core/errors/basicValidators';
import { checkForKey, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

export interface LimitUpdate {
  /** Date of the change, for example "2025-03-05". */
  date?: string;
  previousLimit?: number;
  newLimit?: number;
}

/** Parses the history of the credit limit. If the limit has never changed, the response is null or has no list. */
function historyValidator(answer: unknown): LimitUpdate[] {
  const history = answer === null ? {} : required(objectAt('', answer), 'history');
  if ((checkForKey('limitUpdates', history, true) ?? null) === null) return [];
  return required(objectsAt('limitUpdates', history), 'limitUpdates').map((update) => ({
    date: stringAt('date', update),
    previousLimit: numberAt('previousLimit', update),
    newLimit: numberAt('newLimit', update),
  }));
}

/** Earlier changes of the credit limit, newest first. */
export const limitHistory = createQuery({
  request: () =>
    new APIService(API_URLS.getCreditLimitUpdateHistory, { validator: historyValidator }).sendRequest(),
});
