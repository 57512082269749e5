import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Each saved card in the response must have these fields. */
const fields = ['tokenNumber', 'gateway', 'merchant', 'status'];

function numberValidator(answer: unknown): string {
  const tokens = objectsAt('tokens', answer) ?? [];
  const areWhole = tokens.every((token) => fields.every((field) => stringAt(field, token)));
  return required(areWhole ? stringAt('tokenNumber', tokens[0]) : undefined, 'token');
}

/** Returns the token of the card that the customer has saved for this type of purchase. Rejects if no card is saved. */
export const getCardTokens = (service: string, body: object): Promise<string> =>
  new APIService(API_URLS.getPaymentTokens, {
    method: APIService.requestMethods.POST,
    queryParams: { service },
    body,
    validator: numberValidator,
  }).sendRequest();
