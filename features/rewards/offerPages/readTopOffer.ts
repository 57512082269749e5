/*
 * Requests a single top offer by its id and rejects if the answer contains no offer.
 */
import { required } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { offersIn } from '../../../shared/rewards/offers/offerQueries';

/**
 * A null id is sent as an empty parameter, not as the text "null".
 */
export const readTopOffer = (id: string | number | null): Promise<Offer> =>
  new APIService(`${API_URLS.topOfferDetails}?offerIds=${encodeURIComponent(id ?? '')}`, {
    validator: (answer) => required(offersIn(answer)[0], 'offer'),
  }).sendRequest();
