import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { TopOffer } from './cards/TopOfferTiles';
import { type Offer, offerOf, offersOf } from './Offer';
import { offerChannels } from './offerChannels';

export const offersIn = (answer: unknown): Offer[] =>
  offersOf(required(objectsAt('offersData', answer), 'offersData'));

const read = <Valid>(url: string, validator: (answer: unknown) => Valid) =>
  createQuery({ request: () => new APIService(url, { validator }).sendRequest() });

/** Query for the offers of some channels. `channels` is one of `offerChannels`. */
export const merchantOffers = memoize((channels: string) =>
  // The commas in the URL aren't encoded, because the backend expects them unencoded.
  read(API_URLS.offers + (channels && `?channelList=${channels}`), offersIn),
);

export const cardOffers = merchantOffers(offerChannels.card);
export const allOffers = merchantOffers(offerChannels.all);

/** Offers of stores that accept the bank's own EMIs. */
export const bankEmiOffers = merchantOffers(offerChannels.bankEmi);

/** One of the three offers that the backend selects for the customer. */
interface TopPick extends TopOffer {
  offerUUId: string;
}

export const topOfferOf = (record: object): TopOffer => ({
  topOfferBannerUrl: stringAt('topOfferBannerUrl', record),
  topOfferLogoUrl: stringAt('topOfferLogoUrl', record),
  merchantName: stringAt('merchantName', record),
  offerShortTitle: stringAt('offerShortTitle', record),
});

const topPicksIn = (answer: unknown): TopPick[] => {
  const picks = (objectsAt('topOffers', answer) ?? []).flatMap((record) => {
    const offerUUId = stringAt('offerUUId', record);
    return offerUUId ? { offerUUId, ...topOfferOf(record) } : [];
  });
  // Shows either three offers or none, because the layout needs three.
  return picks.length === 3 ? picks : [];
};

export const topCustomerOffers = read(API_URLS.topCustomerOffersV2, topPicksIn);

/** Offers that match the customer's purchases. */
export const personalisedOffers = read(API_URLS.personalisedOffers, (answer) =>
  offersOf(objectsAt('offersData', answer) ?? []),
);

/** Offers of the card network. Unlike in other lists, the entries contain the offer's fields directly. */
export const visaOffers = read(API_URLS.visaOffers, (answer) =>
  required(objectsAt('offersData', answer), 'offersData').map(offerOf),
);
