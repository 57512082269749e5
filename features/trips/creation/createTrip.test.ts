/*
 * Checks that trips and wishes are created or removed once, even if the connection fails at an
 * awkward moment. `mockNextResponse` spoils a single request, and the tests then compare three
 * things: what the function returns, what the backend has stored and which toasts the customer
 * sees. If an outcome is unknown at first, the final toast comes later, so those tests wait for
 * it.
 */
import { waitFor } from '@testing-library/react-native';
import { OUTCOME_UNKNOWN, SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { countryNamed } from '../../../sandbox/records/countries';
import { daysFromNow } from '../../../sandbox/records/dates';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { removeTrip } from '../trip/removeTrip';
import { customerTrips } from '../trip/tripQueries';
import { useMyTripsStore } from '../trip/useMyTripsStore';
import { saveWish, wishes } from '../wishlist/wishes';
import { createTrip } from './createTrip';
import { useTripCreationStore } from './useTripCreationStore';

const { id, name, code } = countryNamed('TH');
/**
 * The dates lie in the future, so that the created trip appears in the `upcoming` list that the
 * tests count.
 */
const wanted = {
  destination: { id, name, code },
  startDate: daysFromNow(60),
  endDate: daysFromNow(66),
  passengerCount: 2,
};
/**
 * Fetches the list again, so the tests count what the backend has stored and not what the app
 * remembers.
 */
const upcoming = async () => (await customerTrips.refetch()).upcoming;
const EXISTS = 'You already have a trip on these dates';

/**
 * Records the toasts without showing them. `mockClear` empties this record before each test but
 * keeps the replacement function.
 */
const tell = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => tell.mock.calls.map(([text]) => text);

beforeEach(async () => {
  tell.mockClear();
  await signInAs('pooja');
});

test.each([
  ['whose response is lost', { isLost: true }],
  ['whose request arrives twice', { isRepeated: true }],
  ['that the backend stores after a lost connection', { bookedAfterMs: 30 }],
])('a trip %s is created exactly once', async (_, answer) => {
  mockNextResponse({ key: 'createNewTrip', ...answer });
  // The result must be a success even if the response was lost, so an attempt can't be reported as
  // failed merely because no answer came.
  expect(await createTrip(wanted)).toEqual({ isMade: true });
  expect(await upcoming()).toHaveLength(1);
  expect(useMyTripsStore.getState().isNewTripCreated).toBe(true);
  expect(useTripCreationStore.getState().postTripCreationData).toMatchObject({
    destination: { name: 'Thailand' },
    destinationCurrencyCode: 'THB',
  });
});

test('if the request to create a trip never reaches the backend, the customer is told that the trip wasn’t created', async () => {
  mockNextResponse({ key: 'createNewTrip', status: 0 });
  expect((await createTrip(wanted)).error).toMatch(/^We don’t know yet/);
  // The first outcome is still open here, so the second attempt gets the same answer without
  // sending anything. That is why a single request is expected below.
  expect((await createTrip(wanted)).error).toMatch(/^We don’t know yet/);
  expect(requests('createNewTrip')).toHaveLength(1);
  const end = 'We couldn’t create your trip plan for Thailand';
  // Looks at the last toast, since others may come before it. The timeout is longer than the
  // default of one second because the outcome is settled in the background.
  await waitFor(() => expect(toasts().at(-1)).toBe(end), { timeout: 2000 });
  // Once the first attempt is known to have failed, the same trip can be created normally.
  expect(await createTrip(wanted)).toEqual({ isMade: true });
});

test('the app shows an error if the customer creates a second trip for the same dates', async () => {
  await createTrip(wanted);
  // The first trip has set this flag. It is reset so that the check below proves that refused
  // attempts leave it alone.
  useMyTripsStore.getState().setNewTripCreated(false);
  // An exact repeat, another style and another number of travellers are all refused, so the dates
  // alone decide.
  for (const other of [{}, { style: 'LUXURY' }, { passengerCount: 3 }])
    expect(await createTrip({ ...wanted, ...other })).toEqual({ isMade: false, error: EXISTS });
  expect(useMyTripsStore.getState().isNewTripCreated).toBe(false);
  mockNextResponse({ key: 'createNewTrip', status: 401 });
  // Status 401 leads to a failure without a reason, so a caller can't expect an `error` text
  // whenever `isMade` is false.
  expect(await createTrip(wanted)).toEqual({ isMade: false, error: undefined });
});

const wish = { destinationLocationId: id, passengerCount: 2, dayCount: 7 };
/**
 * Arguments that the removal tests share; each test adds the id. The two texts let a test tell
 * from the toast how the removal ended.
 */
const removal = {
  askList: wishes.refetch,
  onGone: () => {},
  failure: 'No',
  texts: { made: 'Thailand: gone', notMade: 'Thailand: still there' },
};

test('saving a travel destination twice adds it to the wishlist only once', async () => {
  mockNextResponse({ key: 'createNewTrip', isLost: true });
  expect(await saveWish(wish, name)).toBe(true);
  // Saves the same destination again, as if the customer had tapped the button a second time.
  expect(await saveWish(wish, name)).toBe(true);
  // The first entry is needed for the removal below, and the empty rest proves that the second
  // save added nothing.
  const [kept, ...others] = await wishes.refetch();
  expect(others).toEqual([]);

  mockNextResponse({ key: 'getTripsData', isLost: true });
  expect(await removeTrip({ ...removal, id: kept.id })).toBe(true);
  // The second removal also succeeds, because the destination is no longer in the wishlist.
  expect(await removeTrip({ ...removal, id: kept.id })).toBe(true);
  // Two saves led to one request, so the second one succeeded without sending the destination
  // again.
  expect(requests('createNewTrip')).toHaveLength(1);
});

// A server error leaves open whether the destination was stored, so the customer first reads that
// the outcome is unknown and then that it failed. A refusal is clear at once and produces no toast
// here.
test.each([
  ['a server error', 500, [OUTCOME_UNKNOWN, 'We couldn’t add Thailand to your wishlist']],
  ['a refusal', 400, []],
])('if a travel destination isn’t saved after %s, these toasts appear: %j', async (_, status, texts) => {
  mockNextResponse({ key: 'createNewTrip', status });
  expect(await saveWish(wish, name)).toBe(false);
  // Compared without waiting, so both toasts must have been shown by the time `saveWish` returns.
  expect(toasts()).toEqual(texts);
});

test.each([
  ['succeeded late', { bookedAfterMs: 30 }, 'Thailand: gone'],
  ['failed', { status: 0 }, 'Thailand: still there'],
])(
  'if the app gets no response to a removal from the travel wishlist, a later toast says that the removal has %s',
  async (_, answer, text) => {
    await saveWish(wish, name);
    const [kept] = await wishes.refetch();
    mockNextResponse({ key: 'getTripsData', ...answer });
    // False means "not confirmed yet" here: it is returned even in the case where the removal goes
    // through a moment later.
    expect(await removeTrip({ ...removal, id: kept.id })).toBe(false);
    // Compares the whole list, so the order counts too: first the notice that the outcome is
    // unknown, then exactly one final text.
    await waitFor(() => expect(toasts()).toEqual([SETTING_UNKNOWN, text]), { timeout: 2000 });
  },
);
