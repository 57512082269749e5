import { recordValidator } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import { type Answer, apiFetchInstance } from '../../core/requests/apiFetchInstance';

/** What the bank offers a card holder to be. */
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

/** What it offers the holder of an old card who would move to a new one. With 412 nothing is on offer. */
export const fetchMigrationOffer = (cardHolderToken: string | null): Promise<Answer> =>
  apiFetchInstance(`${API_URLS.fetch_credit_offer}${cardHolderToken}/offer/migration`, 'GET');
