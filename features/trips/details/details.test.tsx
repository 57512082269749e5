import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { countryNamed } from '../../../sandbox/records/countries';
import { daysFromNow } from '../../../sandbox/records/dates';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { createTrip } from '../creation/createTrip';
import { customerTrips, topTrip } from '../trip/tripReadings';
import TripDetails from './TripDetails';

/** The customer's only trip, in all splendour. */
async function openTripTo(code: string) {
  const { id, name } = countryNamed(code);
  const [startDate, endDate] = [daysFromNow(10), daysFromNow(16)];
  await createTrip({
    destination: { id, name, code },
    startDate,
    endDate,
    passengerCount: 2,
    style: 'LUXURY',
  });
  const [trip] = (await customerTrips.readAgain()).upcoming;
  openPage(TripDetails, { calledFrom: trip.id }, ['MyTrips']);
  await screen.findByText('Predicted Trip Expenses');
}

beforeEach(() => signInAs('pooja'));

test('a trip abroad saves fees, and costs something in both currencies', async () => {
  await openTripTo('TH');
  await screen.findByText('on forex fees with Quorvel');
  screen.getByText('฿ 1,24,356');
});

test('where the rupee is paid with there are no fees to save, and each amount stands once', async () => {
  await openTripTo('IN');
  await waitFor(() => expect(requests('getConversionRate')).toHaveLength(1));
  expect(requests('forexCalculator')).toHaveLength(0);
  expect(screen.queryAllByText(/^₹ [\d,]+\.00$/)).toEqual([]);
});

test('a deleted trip is gone from the lists before the company has told them anew', async () => {
  await openTripTo('TH');
  await topTrip.read();
  answerNext({ key: 'getTripsData', delayMs: 0 });
  answerNext({ key: 'getTripsData', delayMs: 300, times: 2 });
  fireEvent.press(screen.getByRole('button', { name: 'Delete Trip' }));
  await screen.findByText('MyTrips');
  expect(customerTrips.known()?.upcoming).toEqual([]);
  expect(topTrip.known()).toBeUndefined();
});
