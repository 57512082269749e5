/*
 * Tests the trips from the labels up to whole pages, with test customers and mocked responses from
 * the sandbox. The main concern is that a failed or unreadable answer is never mistaken for "no
 * trips". The page tests sign in first, then prepare responses or state, and render last, because
 * rendering starts the requests.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { os } from '../../../platform/os';
import { daysFromNow } from '../../../sandbox/records/dates';
import { mockNextResponse, phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import VynTripsHome from '../home/VynTripsHome';
import MyTrips from '../myTrips/MyTrips';
import { tripStyleEnum, tripsTagData } from './tripLabels';
import { useMyTripsStore } from './useMyTripsStore';

/**
 * A string passed to `findByText` must match the whole text, so the apostrophes count: this one is
 * straight, the one in `UNREAD` is typographic.
 */
const NONE = "You haven't created any trips yet";
const UNREAD = 'We couldn’t load your trips.';

// Tomorrow is calculated from today's date, so this row doesn't expire. A start in 2020 gives a
// negative number of days, which `daysLeft` raises to 0.
test.each([
  ['status UPCOMING and a start date in the past', 'UPCOMING', '2020-01-01', '0 days left'],
  ['a start date of tomorrow', 'UPCOMING', daysFromNow(1).slice(0, 10), '1 day left'],
  ['no start date', 'UPCOMING', undefined, 'Upcoming'],
  ['status WISHLIST', 'WISHLIST', undefined, undefined],
])(
  'the tag of a trip shows the remaining days only if the start date is known (trip with %s)',
  (_, status, start, text) => {
    // For the unknown status there is no tag at all, so `?.` yields the expected undefined.
    expect(tripsTagData(status, start)?.text).toBe(text);
  },
);

test('a trip with an unknown travel style shows "-" instead of the style', () => {
  // "constructor" exists on every plain object through its prototype. It would be found by a
  // simple lookup, and gives "-" only because `tripStyleEnum` checks for own properties.
  expect(['BUDGETED', 'constructor', undefined].map(tripStyleEnum)).toEqual(['Backpacking', '-', '-']);
});

// The third column names the tab that must be present. Undefined means that the page must show no
// tabs.
test.each([
  ['asha', ['Singapore', 'Thailand'], 'Upcoming trips'],
  ['aditya', ['Switzerland', /^You have no upcoming trips yet/], 'Upcoming trips'],
  ['sunita', ['United Arab Emirates', /^You have no upcoming trips yet/], 'Completed trips'],
  ['pooja', [NONE, 'Nepal'], undefined],
])('"My Trips" shows the trips of the test customer %s', async (person, texts, segment) => {
  await signInAs(person);
  renderScreen(MyTrips);
  for (const text of texts) await screen.findByText(text);
  if (segment) screen.getByRole('tab', { name: segment });
  else expect(screen.queryByRole('tab')).toBeNull();
});

// The last row has an entry without an id. `tripOf` rejects it, and `readList` throws because one
// entry led to no trips.
test.each([
  ['no response', { status: 0 }],
  ['an error status', { status: 500, body: { message: 'No' } }],
  ['an invalid response', { status: 200, body: {} }],
  ['a list of unreadable trips', { status: 200, body: [{ name: 'Goa' }] }],
])(
  'if the request for the trips gets %s, "My Trips" shows an error instead of an empty list',
  async (_, answer) => {
    await signInAs('asha');
    // Two answers are replaced, because `topTrip` and `customerTrips` each send their own request
    // to this address. The retry then gets the sandbox's normal answers.
    mockNextResponse({ key: 'getTripsData', times: 2, ...answer });
    renderScreen(MyTrips);
    await screen.findByText(UNREAD);
    expect(screen.queryByText(NONE)).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
    await screen.findByText('Thailand');
    // The error may vanish slightly later than the first trip appears, as the two queries finish
    // independently.
    await waitFor(() => expect(screen.queryByText(UNREAD)).toBeNull());
  },
);

test.each([
  ['sunita', 'Completed trips'],
  ['pooja', undefined],
])(
  'if the most relevant trip can’t be loaded, "My Trips" shows an error instead of "no trips" to the test customer %s',
  async (person, segment) => {
    await signInAs(person);
    // Only one answer fails here. `refreshTrips` starts `topTrip` first, so that query gets it,
    // while `customerTrips` loads normally.
    mockNextResponse({ key: 'getTripsData', status: 500 });
    renderScreen(MyTrips);
    await screen.findByText(UNREAD);
    // Waits until the other query has finished too. Checking for the "no trips" text earlier could
    // pass merely because the page was still loading.
    if (segment) await screen.findByRole('tab', { name: segment });
    else await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    expect(screen.queryByText(NONE)).toBeNull();
  },
);

test('the travel planner can show a trip that has no destination and no valid date', async () => {
  await signInAs('asha');
  // "soon" is not a date, so `dayAt` leaves out the start date and the tag falls back to
  // "Upcoming". The missing destination leads to "Your trip".
  mockNextResponse({
    key: 'getTripsData',
    status: 200,
    body: [{ id: 7, status: 'UPCOMING', startDate: 'soon' }],
  });
  renderScreen(VynTripsHome);
  await screen.findByText('Your trip');
  screen.getByText('Upcoming');
  // Catches missing values that were formatted into a text by accident.
  expect(screen.queryByText(/NaN|Invalid|undefined/)).toBeNull();
});

test('after a customer has created a trip, "My Trips" shows the "Bon Voyage!" dialog only once', async () => {
  await signInAs('asha');
  // Sets up an Android 13 phone on which the permission for notifications is denied, before the
  // page is rendered.
  os.name = 'android';
  phone.release = '13';
  phone.permissions.POST_NOTIFICATIONS = 'denied';
  // Takes the place of the creation steps: this flag alone makes the dialog visible.
  useMyTripsStore.getState().setNewTripCreated(true);
  renderScreen(MyTrips);
  await screen.findByText('Bon Voyage!');
  expect(screen.queryByText('Trip Spends')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // This text must be absent while the dialog is open and appear after it has closed, which shows
  // that the two come in sequence.
  await screen.findByText('Trip Spends');
  expect(screen.queryByText('Bon Voyage!')).toBeNull();
  // The flag in the store has to be reset, otherwise the dialog would open again on the next
  // visit.
  expect(useMyTripsStore.getState().isNewTripCreated).toBe(false);
});
