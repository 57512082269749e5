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

/** The offers of some channels, as `offerChannels` joins them. */
export const merchantOffers = memoize((channels: string) =>
  // The backend reads the commas as they are.
  read(API_URLS.offers + (channels && `?channelList=${channels}`), offersIn),
);

export const cardOffers = merchantOffers(offerChannels.card);
export const allOffers = merchantOffers(offerChannels.all);

/** Top stores where the bank's own EMIs hold. */
export const bankEmiOffers = merchantOffers(offerChannels.bankEmi);

/** One of three offers that the backend picks for the customer. */
interface TopPick extends TopOffer {
  offerUUId: string;
}

/** What such an offer's tile shows. */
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
  // They are made to stand side by side.
  return picks.length === 3 ? picks : [];
};

export const topCustomerOffers = read(API_URLS.topCustomerOffersV2, topPicksIn);

/** Offers that go with what the customer buys. */
export const personalisedOffers = read(API_URLS.personalisedOffers, (answer) =>
  offersOf(objectsAt('offersData', answer) ?? []),
);

/** The offers of the card's network come as they are, without entries around them. */
export const visaOffers = read(API_URLS.visaOffers, (answer) =>
  required(objectsAt('offersData', answer), 'offersData').map(offerOf),
);
