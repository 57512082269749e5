import { dataValidator, required } from '../../core/errors/basicValidators';
import { checkForKey, objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { emiOf } from './Emi';

/**
 * Returns the untyped EMIs in a response. Returns an empty list if the list is missing, because the backend leaves it
 * out for customers without EMIs.
 */
export function instalmentsIn(answer: unknown): Record<string, unknown>[] {
  if (!checkForKey('installments', dataValidator(answer))[0]) return [];
  return required(objectsAt('installments', answer), 'installments');
}

/** All EMIs of the card, ongoing and closed. */
export const emis = createQuery({
  request: () =>
    new APIService(API_URLS.getAllInstallemnts, {
      validator: (answer) => instalmentsIn(answer).map(emiOf),
    }).sendRequest(),
});
