/*
 * Requests the offers of two channels and reduces the answer to those flagged as top brands. The
 * filtering and mapping happen in the validator, so a caller of the reading gets finished
 * `BrandOffer` objects.
 */
import { needed } from '../../../core/errors/basicValidators';
import { flagAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

export interface BrandOffer {
  merchantName: string;
  offerTitle: string;
  logUrl?: string;
}

/**
 * An offer without a name or title stays in the list with '' in its place, whereas a missing logo
 * stays undefined.
 */
const brandOffersIn = (answer: unknown): BrandOffer[] =>
  needed(recordsAt('offersData', answer), 'offersData')
    .filter((offer) => flagAt('data.topBrand', offer))
    .map((offer) => ({
      merchantName: textAt('data.merchantName', offer) ?? '',
      offerTitle: textAt('data.offerTitle', offer) ?? '',
      logUrl: textAt('data.logUrl', offer),
    }));

/** What well-known brands give card holders. */
export const brandOffers = createReading({
  request: () =>
    new APIService(API_URLS.offers, {
      queryParams: { channelList: 'VISA,QUORVEL_OFFERS' },
      validator: brandOffersIn,
    }).sendRequest(),
});
