import { objectAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { asRecord } from '../../launch/router/answers';

/** Where the card goes. Undefined where the backend names no address. */
export const readDeliveryAddress = (cardToken?: string): Promise<Record<string, unknown> | undefined> =>
  new APIService(API_URLS.get_card_delivery_address, {
    ...asRecord,
    queryParams: cardToken === undefined ? undefined : { cardToken },
    // Asked for one card, the backend answers with the address itself.
    formatter: (answer) =>
      objectAt('deliveryAddress', answer) ?? (cardToken === undefined ? undefined : answer),
  }).sendRequest();
