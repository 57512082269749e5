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

/** Query for the offers of one kind. `channels` is a value of `offerChannels`. */
export const merchantOffers = memoize((channels: string) =>
  // Doesn't encode the commas in `channels`, because the backend doesn't accept encoded commas.
  read(API_URLS.offers + (channels && `?channelList=${channels}`), offersIn),
);

export const cardOffers = merchantOffers(offerChannels.card);
export const allOffers = merchantOffers(offerChannels.all);

/** Query for offers of stores where customers can convert purchases to EMIs of the bank. */
export const bankEmiOffers = merchantOffers(offerChannels.bankEmi);

/** One of the three best offers that the backend selects for a customer. */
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
  // Returns no offers unless there are exactly three, because the layout needs three.
  return picks.length === 3 ? picks : [];
};

export const topCustomerOffers = read(API_URLS.topCustomerOffersV2, topPicksIn);

/** Query for offers that match the customer's earlier purchases. */
export const personalisedOffers = read(API_URLS.personalisedOffers, (answer) =>
  offersOf(objectsAt('offersData', answer) ?? []),
);

/**
 * Query for offers of the card network. Each entry of the response is an offer. In the other offer lists, the offer is
 * in the field `data` of the entry.
 */
export const visaOffers = read(API_URLS.visaOffers, (answer) =>
  required(objectsAt('offersData', answer), 'offersData').map(offerOf),
);
