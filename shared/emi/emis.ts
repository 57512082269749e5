import { dataValidator, needed } from '../../core/errors/basicValidators';
import { checkForKey, recordsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { emiOf } from './Emi';

/** A customer who has none gets an answer without the list. */
export function instalmentsIn(answer: unknown): Record<string, unknown>[] {
  if (!checkForKey('installments', dataValidator(answer))[0]) return [];
  return needed(recordsAt('installments', answer), 'installments');
}

/** All EMIs of the card, running and closed. */
export const emis = createReading({
  request: () =>
    new APIService(API_URLS.getAllInstallemnts, {
      validator: (answer) => instalmentsIn(answer).map(emiOf),
    }).sendRequest(),
});
