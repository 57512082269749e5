import { required } from '../../core/errors/basicValidators';
import { APIService, type Validator } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** Asks what holds for the product that the customer's card is. */
export async function askForCardProduct<Answer>(url: string, validator: Validator<Answer>): Promise<Answer> {
  const { cardProductId, cardProductEntityType: entityType } = GLOBAL_DATA;
  const entity = required(cardProductId ?? undefined, 'card product');
  return new APIService(url, {
    pathParams: '/',
    queryParams: { entity, entityType },
    validator,
  }).sendRequest();
}
