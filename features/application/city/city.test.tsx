/*
 * Tests the city step from the rendered page down to the requests that reach the sandbox. Most
 * tests call `open`, which signs in and renders the page, and then just wait, because the location
 * check starts without a press. Failures are set up before rendering, either as a mocked response
 * or as a changed state of the phone. Success is read from the applicant's record in the sandbox,
 * not from the page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import { PositionError, position } from '../../../platform/position';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SelectCity from './SelectCity';

let show: jest.SpyInstance;
beforeEach(() => {
  show = jest.spyOn(toast, 'show').mockImplementation(() => {});
});
// Restores the spies on `toast`, `position` and `permissions`, so that a rejected position in one
// test doesn't reach the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Routes that the page may open. The tests recognize an opened route by its name on the screen.
 */
const pages = ['LocationNotServiceable', 'FamilyLocationMisMatch', 'ErrorScreen'];
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * The city counts as confirmed when "citySelected" is no longer among the applicant's missing
 * details, so this also proves that the update reached the sandbox.
 */
const isConfirmed = () =>
  waitFor(() => expect(personNamed('vasant').application.missingDetails).not.toContain('citySelected'));

async function open(name = 'vasant') {
  await signInAs(name);
  renderScreen(SelectCity, undefined, pages);
}

test.each(['android', 'ios'] as const)(
  'on %s, the app finds the applicant’s city from the phone’s location and confirms it automatically',
  async (system) => {
    os.name = system;
    await open();
    await screen.findByText('Quorvel is currently available in 13 cities');
    await isConfirmed();
    expect(requests('updateCustomerCity')[0].body).toEqual({ city: 'Pune' });
  },
);

// The second and third case have the same response, so only the family flag decides between the
// two pages. The first case sets both problems at once and must still open a single page.
test.each([
  [{ cityName: 'Goa', cityMismatched: true, locationUnserviceable: true }, false, 'LocationNotServiceable'],
  [{ cityName: 'Goa', locationUnserviceable: true }, false, 'LocationNotServiceable'],
  [{ cityName: 'Goa', locationUnserviceable: true }, true, 'FamilyLocationMisMatch'],
])(
  'if the card isn’t available at the applicant’s location (response: %j, family member: %s), the page %s opens',
  async (body, family, route) => {
    // Doesn't use `open`, because the family flag has to be set between signing in and rendering.
    mockNextResponse({ key: 'getLocationDetail', status: 200, body });
    await signInAs('vasant');
    GLOBAL_DATA.family = family;
    renderScreen(SelectCity, undefined, pages);
    await screen.findByText(route);
    expect(requests('updateCustomerCity')).toHaveLength(0);
  },
);

// Covers the three ways to the failure drawer: a bad status, a good status without a city, and a
// failed update after the city was found. Only the next response is mocked, so the retry succeeds.
test.each([
  { key: 'getLocationDetail', status: 500 },
  { key: 'getLocationDetail', status: 200, body: { cityName: null } },
  { key: 'updateCustomerCity', status: 500 },
])(
  'if the location check fails because of %j, the applicant can repeat the location check',
  async (answer) => {
    mockNextResponse(answer);
    await open();
    await press('Retry');
    await isConfirmed();
  },
);

// Status 0 is mocked three times so that the repeated attempts of `fetchWithRetry` fail too.
test.each([{ status: 500 }, { status: 200, body: {} }, { status: 0, times: 3 }])(
  'if the list of cities can’t be loaded (%j), the error page opens',
  async (answer) => {
    mockNextResponse({ key: 'fetch_golive_cities', ...answer });
    await open();
    await screen.findByText('ErrorScreen');
  },
);

// The first refusal is "denied", so "Grant Permission" repeats the check. That check gets
// "blocked", which adds the sentence about the settings, and only the second press opens them.
test('if the location permission is blocked, pressing "Grant Permission" opens the phone’s settings', async () => {
  phone.permissionAnswer = 'denied';
  await open();
  await screen.findByText('We need location access to confirm your delivery address.');
  phone.permissionAnswer = 'blocked';
  await press('Grant Permission');
  await screen.findByText(/Allow location permission in settings/);
  await press('Grant Permission');
  await waitFor(() => expect(phone.openedLinks).toEqual(['settings:']));
});

test('the location check continues after the applicant turns on the phone’s location', async () => {
  phone.isPlaceOn = false;
  await open();
  await isConfirmed();
});

// Every call for the position times out, so the two recorded values, true and then false, also
// show that the app stops after the second attempt.
test('if finding the phone’s location takes too long, the app tries once more with lower accuracy', async () => {
  const current = jest.spyOn(position, 'current').mockRejectedValue(new PositionError('TIMEOUT'));
  await open();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Please try again.', 'long'));
  expect(current.mock.calls.map(([{ highAccuracy }]) => highAccuracy)).toEqual([true, false]);
});

test('if the phone refuses to share its location, the app tries once more and then shows "Access Required"', async () => {
  const current = jest.spyOn(position, 'current').mockRejectedValue(new PositionError('UNAUTHORIZED'));
  await open();
  await screen.findByText('Access Required');
  expect(current).toHaveBeenCalledTimes(2);
});

// The first permission request is granted, so the check gets as far as reading the position, which
// is refused. Later requests answer "blocked".
test('if the location permission is revoked during the location check, the applicant can grant it again', async () => {
  jest.spyOn(position, 'current').mockRejectedValue(new PositionError('UNAUTHORIZED'));
  jest.spyOn(permissions, 'request').mockResolvedValueOnce('granted').mockResolvedValue('blocked');
  await open();
  await press('Grant Permission');
  await screen.findByRole('button', { name: 'Grant Access' });
});

// `askToSwitchOn` is replaced by a call that does nothing, so the check is left waiting for the
// phone's location. The test closes the page only after that call, because otherwise the check
// might not have started yet. Turning the location on afterwards must not cause a request.
test('if the phone’s location is turned on only after the city page was closed, the app doesn’t look up the applicant’s city', async () => {
  phone.isPlaceOn = false;
  jest.spyOn(position, 'askToSwitchOn').mockResolvedValue();
  await open();
  await waitFor(() => expect(position.askToSwitchOn).toHaveBeenCalled());
  screen.unmount();
  await act(() => phone.send('location', 'on'));
  expect(requests('getLocationDetail')).toHaveLength(0);
});
