import { formatDate } from '../../core/helpers/dates';
import { on, reply } from '../handlers';
import { book } from '../records/ledger';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import { distanceBetween, shopNamed } from '../records/shops';
import { perPerson } from '../state';

// Simulates the backend endpoints for offers that the customer activates in a store before paying there by card.

type State = 'ACTIVE' | 'PENDING' | 'CREDIT' | 'REVERSED' | 'EXPIRED';

interface UsedOffer {
  shopId: string;
  state: State;
  /**
   * Time of the last change of `state`, in milliseconds. For the states "ACTIVE" and "EXPIRED", the time at which the
   * offer ends.
   */
  time: number;
  transactionAmount?: number;
  rewardValue?: number;
}

interface AtShops {
  liked: string[];
  active?: { shopId: string; expiry: number };
  activationsToday: number;
  /** Offers that the customer has activated, latest first. */
  used: UsedOffer[];
  /** Reward that the app hasn't shown to the customer yet. */
  reward?: { rewardPoints: number; merchantName?: string };
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/**
 * An activated offer is valid for 30 minutes. The customer must be within 200 metres of the store, and can activate 3
 * offers per day.
 */
const [MINUTES, METRES, TIMES] = [30, 200, 3];
const REWARD = 250;

const used = (shopId: string, state: State, daysAgo: number, more: Partial<UsedOffer> = {}): UsedOffer => ({
  shopId,
  state,
  time: Date.now() - daysAgo * DAY,
  ...more,
});

const usedBefore = (): UsedOffer[] => [
  used('cafe-1', 'PENDING', 1, { transactionAmount: 640 }),
  used('books-1', 'CREDIT', 1, { transactionAmount: 1349.5, rewardValue: 250 }),
  used('gold-1', 'REVERSED', 6, { transactionAmount: 125000, rewardValue: 2500 }),
  used('kaveri-1', 'EXPIRED', 6),
];

/** Sample data of the customers who have already activated store offers. All other customers start without offers. */
const firstVisits: Readonly<Record<string, () => Partial<AtShops>>> = {
  asha: () => ({
    liked: ['books-1', 'cafe-1'],
    used: usedBefore(),
  }),
  vikram: () => {
    const expiry = Date.now() + 25 * MINUTE;
    return {
      active: { shopId: 'cafe-1', expiry },
      activationsToday: 1,
      used: [{ shopId: 'cafe-1', state: 'ACTIVE', time: expiry }, ...usedBefore()],
    };
  },
  tara: () => ({ activationsToday: TIMES, used: [used('cafe-1', 'EXPIRED', 0)] }),
};

const visits = perPerson(
  ({ name }): AtShops => ({ liked: [], activationsToday: 0, used: [], ...firstVisits[name]?.() }),
);

/** Returns the customer's store offers. If the time of the active offer is over, marks the offer as expired first. */
export function atShops(person: Person): AtShops {
  const kept = visits(person);
  if (kept.active && kept.active.expiry <= Date.now()) end(kept, { state: 'EXPIRED' });
  return kept;
}

function end(kept: AtShops, how: Partial<UsedOffer>): void {
  kept.active = undefined;
  kept.used = kept.used.map((each) => (each.state === 'ACTIVE' ? { ...each, ...how } : each));
}

on('checkStoreExclusiveOffers', 'GET', ({ query, person }) => {
  const found = shopNamed(query.get('storeUid'));
  if (!found) return { error: true };
  const { brand, shop } = found;
  const { active, activationsToday } = atShops(person);
  const is = (customerExclusiveOfferState: string, description?: string) => ({
    customerOfferId: `x-${shop.id}`,
    customerExclusiveOfferState,
    offerDescription: brand.exclusiveOffer,
    description,
  });
  if (!brand.exclusiveOffer)
    return is('NO_OFFER_PRESENT', 'This store has no exclusive offer for you right now.');
  if (active?.shopId === shop.id) return { ...is('EXCLUSIVE_OFFER_ACTIVE'), expiry: active.expiry };
  if (activationsToday >= TIMES) return is('COUNT_EXCEEDED', 'You have used all of today’s offers.');
  return is('EXCLUSIVE_OFFER_CONSTRUCT_GENERATED');
});

interface Activation {
  physicalStoreUuid: string;
  offerUuid: string;
  customerLat: number;
  customerLon: number;
}

on<Activation>('activeStoreExclusiveOffers', 'POST', ({ person, body }) => {
  const found = shopNamed(body.physicalStoreUuid);
  if (!found?.brand.exclusiveOffer || body.offerUuid !== `x-${found.shop.id}`) return reply(400);
  const { shop } = found;
  const kept = atShops(person);
  const is = (exclusiveOfferActivationState: string, description: string) => ({
    exclusiveOfferActivationState,
    description,
  });
  const here = { latitude: body.customerLat, longitude: body.customerLon };
  if (!shop.place || distanceBetween(here, shop.place) > METRES)
    return is('FAR_FROM_STORE', 'Activate it in the store, at the cash counter.');
  if (kept.active && kept.active.shopId !== shop.id)
    return is('SIMILAR_OFFER_ACTIVATED', 'You have already activated an offer at another store.');
  if (!kept.active) {
    if (kept.activationsToday >= TIMES) return is('COUNT_EXCEEDED', 'You have used all of today’s offers.');
    const expiry = Date.now() + MINUTES * MINUTE;
    kept.activationsToday += 1;
    kept.active = { shopId: shop.id, expiry };
    kept.used.unshift({ shopId: shop.id, state: 'ACTIVE', time: expiry });
  }
  return { ...is('ACTIVATED', 'Pay with your card now.'), expiry: kept.active.expiry };
});

on('deactivateOffer', 'POST', ({ person }) => {
  const kept = atShops(person);
  kept.used = kept.used.filter(({ state }) => state !== 'ACTIVE');
  kept.active = undefined;
  return {};
});

const like = (isLiked: boolean) => (call: { query: URLSearchParams; person: Person }) => {
  const found = shopNamed(call.query.get('storeUid'));
  if (!found) return reply(404);
  const kept = atShops(call.person);
  const others = kept.liked.filter((id) => id !== found.shop.id);
  kept.liked = isLiked ? [...others, found.shop.id] : others;
  return {};
};
on('likeStore', 'GET', like(true));
on('deleteLikedStore', 'GET', like(false));

on('fetchCompletionStatus', 'GET', ({ person }) => {
  const kept = atShops(person);
  const { reward } = kept;
  kept.reward = undefined;
  return { completed: reward !== undefined, ...reward };
});

const timeField = {
  ACTIVE: 'expiryTime',
  PENDING: 'assignedTime',
  CREDIT: 'creditTime',
  REVERSED: 'reversedTime',
  EXPIRED: 'expiryTime',
} as const;

on('aroundYouActivityHistory', 'GET', ({ person }) => ({
  error: false,
  bffCustomerOfferLatestStates: atShops(person).used.flatMap(({ shopId, state, time, ...more }) => {
    const found = shopNamed(shopId);
    if (!found) return [];
    return {
      date: formatDate(new Date(time), 'DD MMMM, YYYY'),
      bffCustomerOfferState: state,
      storeName: found.shop.name,
      categoryCode: found.brand.categoryCode,
      [timeField[state]]: formatDate(new Date(time), 'h:mm A'),
      ...more,
    };
  }),
}));

/** Formats a category code: "FOOD_AND_DINING" → "Food & Dining". */
const categoryNamed = (code: string) =>
  code
    .split('_')
    .map((word) => (word === 'AND' ? '&' : word[0] + word.slice(1).toLowerCase()))
    .join(' ');

/**
 * Simulates a card payment in a store. If the customer has activated an offer there, the reward is credited. Returns
 * the reason if the payment is refused.
 */
export function payInShop(person: Person, shopId: string, amount: number): string | undefined {
  const found = shopNamed(shopId);
  if (!found) return 'We couldn’t find this store.';
  const { card, refusal } = payingCard(person, { amount, where: 'in stores' });
  if (!card) return refusal;
  const merchant = found.shop.name ?? found.brand.name;
  const kept = atShops(person);
  const isRewarded = kept.active?.shopId === shopId;
  const category = categoryNamed(found.brand.categoryCode);
  book(person, { merchant, amount, network: card.network, category, bonusPoints: isRewarded ? REWARD : 0 });
  if (!isRewarded) return;
  end(kept, { state: 'CREDIT', time: Date.now(), transactionAmount: amount, rewardValue: REWARD });
  kept.reward = { rewardPoints: REWARD, merchantName: merchant };
}
