/*
 * Tests the trip page against the sandbox backend: converted amounts, and the deletion of a trip.
 * Each test first creates a real sandbox trip through `openTripTo`, then checks the page, the
 * recorded requests or the cached lists.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { countryNamed } from '../../../sandbox/records/countries';
import { daysFromNow } from '../../../sandbox/records/dates';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { createTrip } from '../creation/createTrip';
import { askOpenTrips, customerTrips, topTrip } from '../trip/tripQueries';
import TripDetails from './TripDetails';

/** Creates a trip to a country and opens the trip's page. The customer has no other trips. */
async function openTripTo(code: string, start = 10) {
  const { id, name } = countryNamed(code);
  // The trip lasts 7 days including both ends: with the default start, it runs from day 10 to day
  // 16. A start of 0 gives a trip that begins today.
  const [startDate, endDate] = [daysFromNow(start), daysFromNow(start + 6)];
  await createTrip({
    destination: { id, name, code },
    startDate,
    endDate,
    passengerCount: 2,
    style: 'LUXURY',
  });
  const [trip] = await askOpenTrips();
  renderScreen(TripDetails, { tripId: trip.id }, ['MyTrips']);
  await screen.findByText('Predicted Trip Expenses');
}

/**
 * Records the messages without showing them, so that a test can check the text of a failure.
 */
const tell = jest.spyOn(toast, 'show').mockImplementation(() => {});
beforeEach(() => signInAs('pooja'));

test('the page of a trip abroad shows the cost in the foreign currency', async () => {
  await openTripTo('TH');
  await screen.findByText('on forex fees with Quorvel');
  screen.getByText('฿ 1,24,356');
});

test('the page of a trip shows no converted amounts if the country uses the rupee', async () => {
  await openTripTo('IN');
  // Waits for the conversion rate request first. Otherwise the next check could pass merely
  // because the page hasn't sent its requests yet.
  await waitFor(() => expect(requests('getConversionRate')).toHaveLength(1));
  expect(requests('forexCalculator')).toHaveLength(0);
  // Matches rupee amounts with two zero decimals, such as "₹ 1,234.00". Amounts in whole rupees
  // don't match and may appear.
  expect(screen.queryAllByText(/^₹ [\d,]+\.00$/)).toEqual([]);
});

test('a deleted trip disappears from the lists of trips before these lists are fetched again', async () => {
  // Both lists must be in the cache before the deletion, or the checks at the end would prove
  // nothing.
  await openTripTo('TH');
  await customerTrips.fetch();
  await topTrip.fetch();
  mockNextResponse({ key: 'getTripsData', delayMs: 0 });
  // Delays the two responses after the first one, so that the lists can't be refreshed before the
  // checks below run.
  mockNextResponse({ key: 'getTripsData', delayMs: 300, times: 2 });
  fireEvent.press(screen.getByRole('button', { name: 'Delete Trip' }));
  await screen.findByText('MyTrips');
  expect(customerTrips.getData()?.upcoming).toEqual([]);
  expect(topTrip.getData()).toBeUndefined();
});

test('a trip that starts today can be deleted', async () => {
  await openTripTo('TH', 0);
  // Makes the first attempt fail. The page has to stay open with the trip still shown as live, and
  // the second press then deletes it.
  mockNextResponse({ key: 'getTripsData', status: 403 });
  fireEvent.press(screen.getByRole('button', { name: 'Delete Trip' }));
  await waitFor(() =>
    expect(tell).toHaveBeenCalledWith('Something went wrong! Please try again later!', 'long'),
  );
  screen.getByText('Live');
  fireEvent.press(await screen.findByRole('button', { name: 'Delete Trip' }));
  await screen.findByText('MyTrips');
  expect(await askOpenTrips()).toEqual([]);
});
