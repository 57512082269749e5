import { objectAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { asRecord } from '../../launch/router/answers';

/** Fetches the address to which the card is delivered. Returns undefined if the backend has no address. */
export const readDeliveryAddress = (cardToken?: string): Promise<Record<string, unknown> | undefined> =>
  new APIService(API_URLS.get_card_delivery_address, {
    ...asRecord,
    ...(cardToken !== undefined && { pathParams: '/', queryParams: { cardToken } }),
    // If `cardToken` is set, the response can be the address itself, without the field `deliveryAddress`.
    formatter: (answer) =>
      objectAt('deliveryAddress', answer) ?? (cardToken === undefined ? undefined : answer),
  }).sendRequest();
