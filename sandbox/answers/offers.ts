import { on, onOpen, reply } from '../handlers';
import { pictureAddress, pictureNamed } from '../pictures';
import { book } from '../records/ledger';
import { offer } from '../records/offer';
import type { Person } from '../records/person';

// Simulates the backend endpoints for merchants' offers to customers who pay with the card.

const picturesOf = (host: string | null) => (path: string) => pictureAddress(host, path);

function offersFor(person: Person, host: string | null) {
  if (!person.rewards.hasOffers) return [];
  const picture = picturesOf(host);
  const logo = (glyph: string) => ({ logUrl: picture(`icons/${glyph}`) });
  const isNew = (banner: string) => ({
    newReleaseBannerActive: true,
    newReleaseBanner: picture(`posters/${banner}`),
  });
  return [
    offer({
      ...logo('store-blue'),
      ...isNew('books'),
      bannerUrl: picture('banners/monsoon'),
      topBrand: true,
      redemptionCode: 'READ10',
      gallery: ['books', 'garden', 'trips'].map((name) => picture(`posters/${name}`)),
    }),
    offer({
      ...logo('redeem-green'),
      offerId: 'o-2',
      visaOfferId: 'v-2',
      merchantName: 'Kaveri Electronics',
      offerTitle: 'Pay in 6 parts without interest',
      offerShortTitle: '6 parts, no interest',
      bannerUrl: picture('banners/emi'),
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
      ...logo('location-on-amber'),
      ...isNew('trips'),
      offerId: 'o-3',
      visaOfferId: 'v-3',
      merchantName: 'Konkan Stays',
      offerTitle: '₹ 1,500 off for two nights by the sea',
      offerShortTitle: '₹ 1,500 off',
      bannerUrl: picture('banners/trips'),
      topBrand: true,
      category: 'Travel',
      redemptionUrl: 'https://stays.example.com/quorvel',
    }),
    offer({
      ...logo('star-blue'),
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
      ...logo('redeem-amber'),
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
      ...logo('language-green'),
      offerId: 'o-6',
      visaOfferId: 'v-6',
      merchantName: 'Skyway Lounges',
      offerTitle: 'Breakfast before an early flight',
      offerShortTitle: 'Free breakfast',
      randomImageIndex: 2,
      isOffline: true,
      international: true,
      category: ['Travel', 'Dining'],
    }),
  ];
}

const entriesOf = (offers: readonly { offerId: string }[]) =>
  offers.map((data) => ({ key: data.offerId, data }));

const emiOffer = (id: number, merchantName: string, offerTitle: string, category?: string[]) =>
  offer({ offerId: `e-${id}`, merchantName, offerTitle, category, randomImageIndex: id % 4 });

const bankEmiOffers = [
  emiOffer(1, 'Kaveri Electronics', '16% off on televisions', ['Electronics']),
  emiOffer(2, 'Malabar Furniture House', '16% off on sofas and beds', ['Home', 'Furniture']),
  emiOffer(3, 'Nilgiri Cycles', '16% off on all cycles', ['Sports']),
  emiOffer(4, 'Deccan Mobiles', '16% off on phones', ['Electronics', 'Mobiles']),
  emiOffer(5, 'A merchant that names no category', 'Up to 16% off'),
];

on('offers', 'GET', ({ person, headers, query }) => {
  const channels = query.get('channelList') ?? '';
  if (channels === 'QUORVEL_EMI_BANK') return { offersData: entriesOf(bankEmiOffers) };
  const all = offersFor(person, headers.get('host'));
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
    .map(({ offerId, logUrl, merchantName, offerShortTitle }, place) => ({
      offerId,
      topOfferBannerUrl: pictureAddress(host, `posters/${['books', 'garden', 'trips'][place]}`),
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
