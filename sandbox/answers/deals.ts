/*
 * Takes a deal from offered through active to completed. activateDeal starts the clock, and
 * buyAtDeal completes the deal and books the purchase. Most decisions use stateOf instead of the
 * stored state. Two endpoints can announce a completed deal, and they share `isResultShown`, so
 * that getDealCompletionStatus doesn't repeat a result that has already been delivered.
 */
import { formatDate } from '../../core/helpers/dates';
import { on, reply } from '../handlers';
import { type Deal, stateOf } from '../records/deal';
import { book } from '../records/ledger';
import { logoOf } from '../records/logos';
import { payingCard } from '../records/payingCard';
import { allPeople } from '../state';

// Simulates the backend endpoints for limited-time deals, which customers must activate before they buy something.

const listed = (deal: Deal, host: string | null) => ({
  offerUuid: deal.offerUuid,
  enterpriseId: deal.enterpriseId,
  isActive: stateOf(deal) === 'ACTIVE',
  expiry: deal.expiry ?? Date.now() + deal.minutes * 60_000,
  merchantName: deal.merchantName,
  merchantLogoUrl: logoOf(deal.merchantName, host),
  offerShortTitle: deal.offerShortTitle,
  categoryCode: deal.categoryCode,
});

/**
 * Derived from the deal, so activateDeal and getDealDetails give the same id without storing it.
 */
const customerOfferId = (deal: Deal) => `co-${deal.offerUuid}`;

on('getTickingDealsOffers', 'GET', ({ person, headers }) => {
  // Deals in other states, such as completed ones, appear in neither list.
  const inState = (state: Deal['state']) =>
    person.rewards.deals
      .filter((deal) => stateOf(deal) === state)
      .map((deal) => listed(deal, headers.get('host')));
  return { activatedOffers: inState('ACTIVE'), offers: inState('OFFERED') };
});

on('getDealDetails', 'GET', ({ person, headers, tail }) => {
  const deal = person.rewards.deals.find(({ offerUuid }) => offerUuid === tail.split('/')[0]);
  if (!deal) return reply(404);
  const host = headers.get('host');
  // URL of the online store's page that the deal's button opens. A purchase on this page completes the deal.
  const shop = `http://${host}/sandbox/shop/${deal.offerUuid}?c=_clickId_`;
  // The customer's offer id is included only once the deal has an expiry, which activation sets.
  return {
    ...listed(deal, host),
    customerOfferId: deal.expiry ? customerOfferId(deal) : undefined,
    termsAndConditions: [{ title: 'Once per customer' }, { title: 'Not for gift cards' }],
    metaData: {
      data: { actionButton: { text: 'Transact Now', redirectType: 'WEB_EXTERNAL', redirectValue: shop } },
    },
  };
});

on<{ offerUuid: string }>('activateDeal', 'POST', ({ person, body }) => {
  const deal = person.rewards.deals.find(({ offerUuid }) => offerUuid === body.offerUuid);
  // A deal that is already active gets status 409, so activating it again can't extend its time.
  if (!deal || stateOf(deal) !== 'OFFERED') return reply(409);
  // The time runs from activation, in milliseconds: 30 minutes add 1,800,000.
  Object.assign(deal, { state: 'ACTIVE', expiry: Date.now() + deal.minutes * 60_000 });
  return { customerOfferId: customerOfferId(deal), expiry: deal.expiry };
});

on('getDealStatus', 'GET', ({ person, tail }) => {
  // The deal's id is the second part of the path here, whereas getDealDetails reads the first.
  const deal = person.rewards.deals.find(({ offerUuid }) => offerUuid === tail.split('/')[1]);
  if (!deal) return reply(404);
  const customerOfferStatus = stateOf(deal);
  if (customerOfferStatus !== 'COMPLETED') return { customerOfferStatus };
  // Reading the result counts as showing it, so getDealCompletionStatus skips this deal
  // afterwards.
  deal.isResultShown = true;
  return { customerOfferStatus, rewardPoints: deal.rewardPoints, merchantName: deal.merchantName };
});

on('getDealHistory', 'GET', ({ person, headers }) => ({
  bffCustomerOfferLatestStates: person.rewards.deals
    .filter((deal) => stateOf(deal) !== 'OFFERED')
    .map((deal) => ({
      merchantName: deal.merchantName,
      merchantLogoUrl: logoOf(deal.merchantName, headers.get('host')),
      date: formatDate(new Date(deal.expiry ?? Date.now()), 'DD MMMM, YYYY'),
      rewardValue: deal.rewardPoints,
      bffCustomerOfferState: deal.state,
    })),
}));

on('getDealCompletionStatus', 'GET', ({ person }) => {
  // Announces one deal per request. If several are waiting, the next request returns the next one.
  const deal = person.rewards.deals.find((each) => each.state === 'COMPLETED' && !each.isResultShown);
  if (!deal) return {};
  deal.isResultShown = true;
  return { rewardPoints: deal.rewardPoints, merchantName: deal.merchantName };
});

/** Price of each purchase in the simulated online store, in rupees. */
const PRICE = 1200;
/**
 * Length of a UUID in its usual text form: 32 hexadecimal digits and 4 hyphens.
 */
const UUID_LENGTH = 36;

/**
 * Simulates a purchase in the online store of a deal. `click` is the customer's `cardHolderToken` followed by a UUID.
 * Returns the reason if the purchase isn't possible.
 */
export function buyAtDeal(offerUuid: string, click: string): string | undefined {
  // Cuts from the end, so the token in front can have any length: a click of 50 characters leaves
  // the first 14.
  const realId = click.slice(0, -UUID_LENGTH);
  const person = allPeople().find(({ cardHolderToken }) => cardHolderToken === realId);
  const deal = person?.rewards.deals.find((each) => each.offerUuid === offerUuid);
  if (!person || !deal || stateOf(deal) !== 'ACTIVE') return 'This store is closed';
  const { card, refusal } = payingCard(person, { amount: PRICE, where: 'online' });
  // Returns before the deal changes, so the customer can try again after a refused payment while
  // the deal is still active.
  if (!card) return refusal;
  deal.state = 'COMPLETED';
  const { merchantName: merchant, rewardPoints: bonusPoints } = deal;
  // Books the bonus points together with the purchase. The function then ends without a value,
  // which tells the caller that the purchase succeeded.
  book(person, { merchant, amount: PRICE, network: card.network, bonusPoints });
}
