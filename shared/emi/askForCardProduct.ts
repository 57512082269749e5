/*
 * Sends a request about the customer's card product, which it reads from `GLOBAL_DATA` at the time
 * of the call, and returns what `validator` makes of the answer.
 */
import { required } from '../../core/errors/basicValidators';
import { APIService, type Validator } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

export async function askForCardProduct<Answer>(url: string, validator: Validator<Answer>): Promise<Answer> {
  const { cardProductId, cardProductEntityType: entityType } = GLOBAL_DATA;
  // Without a card product the promise rejects here, before a request is sent.
  const entity = required(cardProductId ?? undefined, 'card product');
  return new APIService(url, {
    pathParams: '/',
    queryParams: { entity, entityType },
    validator,
  }).sendRequest();
}
