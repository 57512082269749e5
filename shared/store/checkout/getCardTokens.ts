import { needed } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** A whole token has all of them. */
const fields = ['tokenNumber', 'gateway', 'merchant', 'status'];

function numberValidator(answer: unknown): string {
  const tokens = recordsAt('tokens', answer) ?? [];
  const areWhole = tokens.every((token) => fields.every((field) => textAt(field, token)));
  return needed(areWhole ? textAt('tokenNumber', tokens[0]) : undefined, 'token');
}

/** The number by which the card is saved for what is being paid. Rejects where it isn't saved. */
export const getCardTokens = (service: string, body: object): Promise<string> =>
  new APIService(API_URLS.getPaymentTokens, {
    method: APIService.requestMethods.POST,
    queryParams: { service },
    body,
    validator: numberValidator,
  }).sendRequest();
