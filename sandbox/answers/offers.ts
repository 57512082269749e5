/*
 * Answers requests for offers with lists built from the offer records, and lets a customer enter a
 * campaign. Offer lists mostly start in offersFor, which gives an empty list unless the customer's
 * rewards have offers and otherwise passes each offer to listedOffer with the request's host.
 * Handlers then wrap the result with entriesOf or cut it down with topOfferOf, depending on the
 * shape that the endpoint returns. Joining a campaign is the one request here that changes the
 * person's records.
 */
import { on, onOpen, reply } from '../handlers';
import { pictureNamed } from '../pictures';
import { book } from '../records/ledger';
import { allOffers, bankEmiOffers, listedOffer, type Offer, offerSections } from '../records/offers';
import type { Person } from '../records/person';

// Simulates the backend endpoints for merchants' offers to customers who pay with the card.

const offersFor = ({ rewards }: Person, host: string | null, offers: readonly Offer[] = allOffers) =>
  rewards.hasOffers ? offers.map((each) => listedOffer(each, host)) : [];

/**
 * Repeats each offer's ID as the key beside its data, so an offer with ID 7 becomes an entry with
 * key 7.
 */
const entriesOf = (offers: readonly { offerId: string }[]) =>
  offers.map((data) => ({ key: data.offerId, data }));

on('offers', 'GET', ({ person, headers, query }) => {
  const host = headers.get('host');
  const channels = query.get('channelList') ?? '';
  // This exact channel name is answered before offersFor runs, so the bank's EMI offers are
  // returned even to a customer whose hasOffers is false.
  if (channels === 'QUORVEL_EMI_BANK')
    return { offersData: entriesOf(bankEmiOffers.map((each) => listedOffer(each, host))) };
  const all = offersFor(person, host);
  // Another channel list that contains "EMI" keeps the offers that have a tenure property,
  // whatever its value. A missing channelList became an empty string above, so nothing is filtered
  // out.
  return { offersData: entriesOf(channels.includes('EMI') ? all.filter((each) => 'tenure' in each) : all) };
});

on('topOfferDetails', 'GET', ({ person, headers, query }) => ({
  offersData: entriesOf(
    offersFor(person, headers.get('host')).filter(({ offerId }) => offerId === query.get('offerIds')),
  ),
}));

on('visaOffers', 'GET', ({ person, headers }) => ({
  offersData: offersFor(person, headers.get('host'), offerSections.ofNetwork),
}));

const topOfferOf = ({
  bannerUrl,
  logUrl,
  merchantName,
  offerShortTitle,
}: ReturnType<typeof listedOffer>) => ({
  topOfferBannerUrl: bannerUrl,
  topOfferLogoUrl: logUrl,
  merchantName,
  offerShortTitle,
});

on('topCustomerOffersV2', 'GET', ({ person, headers }) => ({
  topOffers: offersFor(person, headers.get('host'), offerSections.topPicks).map((each) => ({
    offerUUId: each.offerId,
    ...topOfferOf(each),
  })),
}));

/** Offers that the travel planner shows at the top. */
const travelOffers = allOffers.filter(({ category = [] }) => [category].flat().includes('Travel'));

on('topCustomerOffers', 'GET', ({ person, headers }) => ({
  offersData: entriesOf(
    offersFor(person, headers.get('host'), travelOffers).map((each) => ({
      offerId: each.offerId,
      ...topOfferOf(each),
    })),
  ),
}));

on('personalisedOffers', 'GET', ({ person, headers }) => {
  const offersData = entriesOf(offersFor(person, headers.get('host'), offerSections.recommended));
  return { returnedResults: offersData.length, offersData };
});

/**
 * Joins a campaign and deducts the campaign's price from the customer's points. Returns status 409 if the customer has
 * already joined.
 */
on('campOptin', 'GET', ({ person, tail }) => {
  const uid = tail.replace(/\/optin$/, '');
  const { campaigns, joinedCampaigns } = person.rewards;
  // Both checks must run before book and push, so that a refused request leaves the points and the
  // joined campaigns unchanged. A price of 500 with 499 points gives status 417, while exactly 500
  // points are enough.
  if (joinedCampaigns.includes(uid)) return reply(409);
  const pointsSpent = campaigns.find((each) => each.uid === uid)?.appData.entryCost ?? 0;
  if (person.rewardPoints < pointsSpent) return reply(417);
  book(person, { merchant: 'Entry to a campaign', amount: 0, pointsSpent });
  // Remembers the campaign, which is what makes a second request end with status 409 instead of a
  // second deduction.
  joinedCampaigns.push(uid);
  return {};
});

onOpen('vynRewardsHighlightsUrl', 'GET', () => {
  const headers = { 'Content-Type': 'image/svg+xml' };
  return new Response(pictureNamed('posters/highlights'), { headers });
});
