import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Fields that a valid token must have. */
const fields = ['tokenNumber', 'gateway', 'merchant', 'status'];

function numberValidator(answer: unknown): string {
  const tokens = objectsAt('tokens', answer) ?? [];
  const areWhole = tokens.every((token) => fields.every((field) => stringAt(field, token)));
  return required(areWhole ? stringAt('tokenNumber', tokens[0]) : undefined, 'token');
}

/** Returns the token number of the saved card for this purchase. Rejects if the card isn't saved. */
export const getCardTokens = (service: string, body: object): Promise<string> =>
  new APIService(API_URLS.getPaymentTokens, {
    method: APIService.requestMethods.POST,
    queryParams: { service },
    body,
    validator: numberValidator,
  }).sendRequest();
