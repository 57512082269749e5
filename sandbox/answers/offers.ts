import { on, onOpen, reply } from '../handlers';
import { pictureAddress, pictureNamed } from '../pictures';
import { book } from '../records/ledger';
import { offer } from '../records/offer';
import type { Person } from '../records/person';

// Simulates the backend endpoints for merchants' offers to customers who pay with the card.

/**
 * Returns a function that creates the image URLs of an offer. `logo` contains the merchant's initials and a colour, such
 * as "SB-blue". Without `banner`, the app shows one of its own pictures.
 */
const picturesOf = (host: string | null) => (logo: string, banner?: string) => ({
  logUrl: pictureAddress(host, `logos/${logo}`),
  bannerUrl: banner && pictureAddress(host, `banners/${banner}`),
});

function offersFor(person: Person, host: string | null) {
  if (!person.rewards.hasOffers) return [];
  const pictures = picturesOf(host);
  const isNew = (poster: string) => ({
    newReleaseBannerActive: true,
    newReleaseBanner: pictureAddress(host, `posters/${poster}`),
  });
  return [
    offer({
      ...pictures('SB-blue', 'books-blue'),
      ...isNew('books'),
      topBrand: true,
      redemptionCode: 'READ10',
      gallery: ['books-blue', 'open-book-green', 'notebook-gold'].map((name) =>
        pictureAddress(host, `banners/${name}`),
      ),
    }),
    offer({
      ...pictures('KE-green', 'laptop-green'),
      offerId: 'o-2',
      visaOfferId: 'v-2',
      merchantName: 'Kaveri Electronics',
      offerTitle: 'Pay in 6 parts without interest',
      offerShortTitle: '6 parts, no interest',
      topBrand: true,
      isOffline: true,
      category: 'Electronics',
      tenure: '6',
      sameEmiPrice: true,
      redemptionButtons: [
        { text: 'Find a store', redirectType: 'SCREEN', redirectValue: 'AroundYouCategorySelector' },
      ],
    }),
    offer({
      ...pictures('KS-amber', 'beach-with-umbrella-gold'),
      ...isNew('trips'),
      offerId: 'o-3',
      visaOfferId: 'v-3',
      merchantName: 'Konkan Stays',
      offerTitle: '₹ 1,500 off for two nights by the sea',
      offerShortTitle: '₹ 1,500 off',
      topBrand: true,
      category: 'Travel',
      redemptionUrl: 'https://stays.example.com/quorvel',
    }),
    offer({
      ...pictures('LW-blue'),
      offerId: 'o-4',
      visaOfferId: 'v-4',
      merchantName: 'Lisboa Walks',
      offerTitle: 'A third guest comes along free on all tours in Europe',
      offerShortTitle: 'Third guest free',
      randomImageIndex: 1,
      international: true,
      category: 'Travel',
    }),
    offer({
      ...pictures('BL-amber'),
      offerId: 'o-5',
      visaOfferId: 'v-5',
      merchantName: 'Blue Lantern Cafe',
      offerTitle: 'Two for one on weekdays',
      offerShortTitle: 'Two for one',
      randomImageIndex: 3,
      isOffline: true,
      category: ['Dining', 'Shopping'],
    }),
    offer({
      ...pictures('SL-green', 'croissant-blue'),
      offerId: 'o-6',
      visaOfferId: 'v-6',
      merchantName: 'Skyway Lounges',
      offerTitle: 'Breakfast before an early flight',
      offerShortTitle: 'Free breakfast',
      isOffline: true,
      international: true,
      category: ['Travel', 'Dining'],
    }),
  ];
}

const entriesOf = (offers: readonly { offerId: string }[]) =>
  offers.map((data) => ({ key: data.offerId, data }));

function bankEmiOffers(host: string | null) {
  const pictures = picturesOf(host);
  return [
    offer({
      ...pictures('KE-green', 'television-green'),
      offerId: 'e-1',
      merchantName: 'Kaveri Electronics',
      offerTitle: '16% off on televisions',
      category: ['Electronics'],
    }),
    offer({
      ...pictures('MF-amber', 'couch-and-lamp-gold'),
      offerId: 'e-2',
      merchantName: 'Malabar Furniture House',
      offerTitle: '16% off on sofas and beds',
      category: ['Home', 'Furniture'],
    }),
    offer({
      ...pictures('NC-blue', 'bicycle-tint'),
      offerId: 'e-3',
      merchantName: 'Nilgiri Cycles',
      offerTitle: '16% off on all cycles',
      category: ['Sports'],
    }),
    offer({
      ...pictures('DM-blue', 'mobile-phone-gold'),
      offerId: 'e-4',
      merchantName: 'Deccan Mobiles',
      offerTitle: '16% off on phones',
      category: ['Electronics', 'Mobiles'],
    }),
    // This offer has no category, to test incomplete data.
    offer({
      ...pictures('VB-green', 'shopping-bags-green'),
      offerId: 'e-5',
      merchantName: 'Vindhya Bazaar',
      offerTitle: 'Up to 16% off',
      category: undefined,
    }),
  ];
}

on('offers', 'GET', ({ person, headers, query }) => {
  const host = headers.get('host');
  const channels = query.get('channelList') ?? '';
  if (channels === 'QUORVEL_EMI_BANK') return { offersData: entriesOf(bankEmiOffers(host)) };
  const all = offersFor(person, host);
  return { offersData: entriesOf(channels.includes('EMI') ? all.filter((each) => 'tenure' in each) : all) };
});

on('topOfferDetails', 'GET', ({ person, headers, query }) => ({
  offersData: entriesOf(
    offersFor(person, headers.get('host')).filter(({ offerId }) => offerId === query.get('offerIds')),
  ),
}));

on('visaOffers', 'GET', ({ person, headers }) => ({ offersData: offersFor(person, headers.get('host')) }));

const topOffersFor = (person: Person, host: string | null) =>
  offersFor(person, host)
    .slice(0, 3)
    .map(({ offerId, bannerUrl, logUrl, merchantName, offerShortTitle }) => ({
      offerId,
      topOfferBannerUrl: bannerUrl,
      topOfferLogoUrl: logUrl,
      merchantName,
      offerShortTitle,
    }));

on('topCustomerOffersV2', 'GET', ({ person, headers }) => ({
  topOffers: topOffersFor(person, headers.get('host')).map(({ offerId, ...texts }) => ({
    offerUUId: offerId,
    ...texts,
  })),
}));

on('topCustomerOffers', 'GET', ({ person, headers }) => ({
  offersData: entriesOf(topOffersFor(person, headers.get('host'))),
}));

on('personalisedOffers', 'GET', ({ person, headers }) => {
  const offersData = entriesOf(offersFor(person, headers.get('host')).slice(3));
  return { returnedResults: offersData.length, offersData };
});

/**
 * Joins a campaign and deducts the campaign's price from the customer's points. Returns status 409 if the customer has
 * already joined.
 */
on('campOptin', 'GET', ({ person, tail }) => {
  const uid = tail.replace(/\/optin$/, '');
  const { campaigns, joinedCampaigns } = person.rewards;
  if (joinedCampaigns.includes(uid)) return reply(409);
  const pointsSpent = campaigns.find((each) => each.uid === uid)?.appData.entryCost ?? 0;
  if (person.rewardPoints < pointsSpent) return reply(417);
  book(person, { merchant: 'Entry to a campaign', amount: 0, pointsSpent });
  joinedCampaigns.push(uid);
  return {};
});

onOpen('vynRewardsHighlightsUrl', 'GET', () => {
  const headers = { 'Content-Type': 'image/svg+xml' };
  return new Response(pictureNamed('posters/highlights'), { headers });
});
