import { needed } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import type { TopOffer } from './cards/TopOfferTiles';
import { type Offer, offerOf, offersOf } from './Offer';
import { offerChannels } from './offerChannels';

export const offersIn = (answer: unknown): Offer[] =>
  offersOf(needed(recordsAt('offersData', answer), 'offersData'));

const read = <Valid>(url: string, validator: (answer: unknown) => Valid) =>
  createReading({ request: () => new APIService(url, { validator }).sendRequest() });

/** The offers of some channels, as `offerChannels` joins them. */
export const merchantOffers = oncePer((channels: string) =>
  // The backend reads the commas as they are.
  read(API_URLS.offers + (channels && `?channelList=${channels}`), offersIn),
);

export const cardOffers = merchantOffers(offerChannels.card);
export const allOffers = merchantOffers(offerChannels.all);

/** Top stores where the bank's own EMIs hold. */
export const bankEmiOffers = merchantOffers(offerChannels.bankEmi);

/** One of three offers that the company picks for the customer. */
interface TopPick extends TopOffer {
  offerUUId: string;
}

/** What such an offer's tile shows. */
export const topOfferOf = (record: object): TopOffer => ({
  topOfferBannerUrl: textAt('topOfferBannerUrl', record),
  topOfferLogoUrl: textAt('topOfferLogoUrl', record),
  merchantName: textAt('merchantName', record),
  offerShortTitle: textAt('offerShortTitle', record),
});

const topPicksIn = (answer: unknown): TopPick[] => {
  const picks = (recordsAt('topOffers', answer) ?? []).flatMap((record) => {
    const offerUUId = textAt('offerUUId', record);
    return offerUUId ? { offerUUId, ...topOfferOf(record) } : [];
  });
  // They are made to stand side by side.
  return picks.length === 3 ? picks : [];
};

export const topCustomerOffers = read(API_URLS.topCustomerOffersV2, topPicksIn);

/** Offers that go with what the customer buys. */
export const personalisedOffers = read(API_URLS.personalisedOffers, (answer) =>
  offersOf(recordsAt('offersData', answer) ?? []),
);

/** The offers of the card's network come as they are, without entries around them. */
export const visaOffers = read(API_URLS.visaOffers, (answer) =>
  needed(recordsAt('offersData', answer), 'offersData').map(offerOf),
);
