import { recordValidator } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import { type Answer, apiFetchInstance } from '../../core/requests/apiFetchInstance';

export const readCardOffer = (
  cardHolderToken: string | null,
  options?: RequestOptions<Record<string, unknown>>,
): Promise<Record<string, unknown>> =>
  new APIService(API_URLS.fetch_credit_offer, {
    pathParams: `${cardHolderToken}/offer`,
    service: services.CardOffer,
    validator: recordValidator,
    ...options,
  }).sendRequest();

/**
 * Fetches the offer to replace the customer's current card with a new card. Status 412 means that there is no offer.
 */
export const fetchMigrationOffer = (cardHolderToken: string | null): Promise<Answer> =>
  apiFetchInstance(`${API_URLS.fetch_credit_offer}${cardHolderToken}/offer/migration`, 'GET');
