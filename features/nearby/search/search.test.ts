/*
 * Calls the search and place functions directly, without rendering a screen, and reads the outcome
 * from the shared nearby store and the recorded requests. Slow, empty and failing backend answers
 * are set up with `mockNextResponse` before the call that should receive them.
 */
import { waitFor } from '@testing-library/react-native';
import { areas } from '../../../sandbox/records/shops';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { getNextBrands, getSearchedQuery } from './getSearchedQuery';
import { choosePlace, getFormattedAddress, lookAgain, setCurrentPlace } from './places';

const { getState, setState } = useOfferAroundYouStore;
const [pune, , bengaluru] = areas;
const mumbai = areas.filter(({ city }) => city === 'Mumbai')[0];
/**
 * Undefined while `brandsList` is null, which tells hidden results apart from an empty list.
 */
const names = () => getState().brandsList?.map(({ brandName }) => brandName);
/**
 * 60 ms is longer than the longest delay mocked here, 30 ms, so late responses have arrived when
 * it resolves.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 60));

beforeEach(() => signInAs('asha'));

// The order comes from `parts`, not from the response: the second case lists the state first, yet
// its line starts with the route. Its fourth field, the state, is cut off by the limit of three.
// `country` isn't in `parts`, so the last line is empty.
test.each([
  [{ premise: '12', city: 'Pune' }, '12, Pune'],
  [
    { state: 'Karnataka', city: 'Bengaluru', locality: 'Indiranagar', route: 'MG Road' },
    'MG Road, Indiranagar, Bengaluru',
  ],
  [{ premise: null, country: 'India' }, ''],
])('the address %j is formatted as %p', (result, line) => expect(getFormattedAddress({ result })).toBe(line));

test('the list of nearby brands always matches the customer’s latest search, even if an older response arrives last', async () => {
  // Four searches start without waiting for one another: Pune, Bengaluru, Bengaluru with a
  // category, and the same with a text. The delays let older responses arrive after the last one,
  // so the names are checked both before and after `settled`.
  mockNextResponse({ key: 'getNearbyBrands', delayMs: 30 });
  setCurrentPlace(pune, null);
  choosePlace(bengaluru);
  setState({ categoryCodes: 'TRAVEL' });
  mockNextResponse({ key: 'getNearbyBrands', delayMs: 20 });
  getSearchedQuery();
  setState({ searchedQuery: 'bugle' });
  await getSearchedQuery();
  expect(names()).toEqual(['Bugle Rock Bikes']);
  await settled();
  expect(names()).toEqual(['Bugle Rock Bikes']);
  // Addresses are matched by place, not by `lastSearch`, so the later searches at Bengaluru don't
  // discard its address.
  expect(getState().selectedAddress).toBe('MG Road, Bengaluru, Karnataka');
  expect(requests('getNearbyBrands').at(-1)?.query).toEqual({
    lat: String(bengaluru.latitude),
    lon: String(bengaluru.longitude),
    page: '1',
    categories: 'TRAVEL',
    offerTypes: 'STORE_STATIC_OFFER,STORE_EXCLUSIVE_OFFER,STORE_EXCLUSIVE_OFFER_ALL_POS',
    searchQuery: 'bugle',
  });
});

test('if the customer has selected a location for the store search, the phone’s current location doesn’t replace it', async () => {
  choosePlace(bengaluru);
  // `chosenBefore` is null but Bengaluru is already selected, so `setCurrentPlace` stores
  // `coordinates` and returns before it searches.
  setCurrentPlace(pune, null);
  await settled();
  expect(getState().selectedCoordinates).toEqual(bengaluru);
  expect(getState().coordinates).toEqual({ latitude: pune.latitude, longitude: pune.longitude });
});

test('if the customer selects a location without an address, the stores there still appear', async () => {
  // The body has no `result`. The validator accepts that, because `coordinates` isn't this place.
  mockNextResponse({ key: 'getCurrentAddress', status: 200, body: {} });
  choosePlace(pune);
  await settled();
  expect([getState().hasFailed, names()?.length]).toEqual([false, expect.any(Number)]);
});

test('the list of nearby brands loads one page at a time, without duplicate brands', async () => {
  choosePlace(mumbai);
  await waitFor(() => expect(names()).toHaveLength(20));
  // The first call sets `isLoadingPage` before it waits, so the second returns without a request.
  await Promise.all([getNextBrands(), getNextBrands()]);
  expect(requests('getNearbyBrands').map(({ query }) => query.page)).toEqual(['1', '2']);
  expect(new Set(names()).size).toBe(40);

  // After an empty page, the same page is requested again.
  mockNextResponse({
    key: 'getNearbyBrands',
    status: 200,
    body: { storesAvailable: false, storesMergeDTOS: [] },
  });
  // `page` is 3 by now. With `storesAvailable` false it becomes 3 + 0, so the second call asks for
  // page 3 again.
  await getNextBrands();
  await getNextBrands();
  expect(requests('getNearbyBrands').map(({ query }) => query.page)).toEqual(['1', '2', '3', '3']);
  mockNextResponse({
    key: 'getNearbyBrands',
    status: 200,
    body: {
      storesAvailable: true,
      reloadPage: true,
      storesMergeDTOS: [{ brandName: 'New', storeUuids: ['n-1'] }],
    },
  });
  // `reloadPage` takes precedence over `storesAvailable`: the list is replaced, and `page` goes
  // back to 1 instead of up to 4.
  await getNextBrands();
  expect([names(), getState().page]).toEqual([['New'], 1]);
});

test.each([
  ['an error status', { status: 500 }],
  ['no response', { status: 0 }],
  ['an invalid response', { status: 200, body: {} }],
])(
  'after %s, the store search hides the previous results, and the customer can try again',
  async (_, answer) => {
    choosePlace(pune);
    // Waits for the address too. Without it, `lookAgain` would call `lookAround` instead of
    // repeating only the search.
    await waitFor(() => expect(getState().selectedAddress && names()).toBeTruthy());
    setState({ searchedQuery: 'sri' });
    mockNextResponse({ key: 'getNearbyBrands', ...answer });
    await getSearchedQuery();
    expect([getState().hasFailed, names()]).toEqual([true, undefined]);
    lookAgain();
    await waitFor(() => expect([getState().hasFailed, names()?.length]).toEqual([false, 1]));
  },
);

test('after `resetAroundYouData`, the response to an earlier search for nearby stores is ignored', async () => {
  mockNextResponse({ key: 'getNearbyBrands', delayMs: 20 });
  choosePlace(pune);
  // `lastSearch` stays the same here, so ignoring the response depends on the reset changing
  // `selectedCoordinates`.
  getState().resetAroundYouData();
  await settled();
  expect(names()).toBeUndefined();
});
