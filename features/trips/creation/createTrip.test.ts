import { toast } from '../../../platform/toast';
import { countryNamed } from '../../../sandbox/records/countries';
import { daysFromNow } from '../../../sandbox/records/dates';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { removeTrip } from '../trip/removeTrip';
import { customerTrips } from '../trip/tripReadings';
import { useMyTripsStore } from '../trip/useMyTripsStore';
import { saveWish, wishes } from '../wishlist/wishes';
import { createTrip } from './createTrip';
import { useTripCreationStore } from './useTripCreationStore';

const { id, name, code } = countryNamed('TH');
const wanted = {
  destination: { id, name, code },
  startDate: daysFromNow(60),
  endDate: daysFromNow(66),
  passengerCount: 2,
};
const upcoming = async () => (await customerTrips.readAgain()).upcoming;

beforeEach(() => signInAs('pooja'));

test('a trip whose answer is lost was made, once', async () => {
  answerNext({ key: 'createNewTrip', isLost: true });
  expect(await createTrip(wanted)).toEqual({ isMade: true });
  expect(await upcoming()).toHaveLength(1);
  expect(useMyTripsStore.getState().isNewTripCreated).toBe(true);
  expect(useTripCreationStore.getState().postTripCreationData).toMatchObject({
    destination: { name: 'Thailand' },
    destinationCurrencyCode: 'THB',
  });
});

test('one that never arrived wasn’t; and where nobody can say, nobody is told to try again', async () => {
  for (const answer of [{ status: 0 }, { status: 200, body: {} }]) {
    answerNext({ key: 'createNewTrip', ...answer });
    expect(await createTrip(wanted)).toEqual({
      isMade: false,
      error: 'Something went wrong! Please try again later!',
    });
  }
  answerNext({ key: 'createNewTrip', status: 0 });
  answerNext({ key: 'getTripsData', status: 0, times: 9 });
  expect((await createTrip(wanted)).error).toMatch(/^We don’t know yet/);
  expect(useMyTripsStore.getState().isNewTripCreated).toBe(false);
});

test('the company’s reason is told', async () => {
  await createTrip(wanted);
  // Sent once more, it is the same trip.
  expect(await createTrip(wanted)).toEqual({ isMade: true });
  expect(await upcoming()).toHaveLength(1);
  expect(await createTrip({ ...wanted, passengerCount: 3 })).toEqual({
    isMade: false,
    error: 'You already have a trip on these dates',
  });
  answerNext({ key: 'createNewTrip', status: 401 });
  expect(await createTrip(wanted)).toEqual({ isMade: false, error: undefined });
});

test('a wish is kept once, and what is taken back is gone, also when the answers are lost', async () => {
  const wish = { destinationLocationId: id, passengerCount: 2, dayCount: 7 };
  answerNext({ key: 'createNewTrip', isLost: true });
  expect(await saveWish(wish)).toBe(true);
  // Once more, from the list for instance.
  expect(await saveWish(wish)).toBe(true);
  const kept = await wishes.readAgain();
  expect(kept).toHaveLength(1);

  answerNext({ key: 'getTripsData', isLost: true });
  expect(await removeTrip(kept[0].id, wishes.readAgain, 'No')).toBe(true);
  // A second press finds nothing, and that is what it wanted.
  expect(await removeTrip(kept[0].id, wishes.readAgain, 'No')).toBe(true);
  expect(requests('createNewTrip')).toHaveLength(1);
});

test.each([
  ['isn’t on the list', [], 'Something went wrong. Please try again later!'],
  ['may be on a list that can’t be read', [500], /^We don’t know yet/],
])('whoever was told that a wish is being checked hears that it %s', async (_, listAnswers, text) => {
  const tell = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await wishes.read();
  answerNext({ key: 'createNewTrip', status: 500 });
  for (const status of listAnswers) answerNext({ key: 'getTripsData', status });
  expect(await saveWish({ destinationLocationId: id, passengerCount: 2, dayCount: 7 })).toBe(false);
  expect(tell).toHaveBeenLastCalledWith(expect.stringMatching(text), 'long');
});
