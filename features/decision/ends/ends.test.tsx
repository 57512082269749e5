/*
 * Tests the pages that end or pause a card application, by rendering them with route parameters
 * and reading the screen as a user would: by role, label and text. Tests that send requests first
 * sign in to the sandbox as a named person. `mockNextResponse` sets up the next answer for one
 * request key, so it has to run before the press or render that sends the request. To see that
 * another page has opened, several tests look for its route name as text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { remoteDefaults } from '../../../core/config/remoteDefaults';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OfferRewind from '../changed/OfferRewind';
import CardOfferReserved from '../waitlist/CardOfferReserved';
import DirectCardReserved from '../waitlist/DirectCardReserved';
import EmptyScreen from './EmptyScreen';
import Feedback from './Feedback';
import OfferExpired from './OfferExpired';

/**
 * `getByRole` throws if there is no match or more than one, so each use also checks that exactly
 * one such button exists.
 */
const button = (name: string) => screen.getByRole('button', { name });
const UPI = 'Continue to Quorvel UPI';

// The tests change the shared configuration object in place. Copying the defaults back into it
// keeps one test's texts out of the next and leaves the imported reference valid.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  Object.assign(remoteConfigValues, remoteDefaults());
});

// 'toString' stands for a reason that is unknown but exists as an inherited name on every plain
// object. It must give the same button as a missing reason. A back press must also report true,
// that is, handled.
test.each([
  ['CIBIL_NOT_FOUND', UPI],
  ['DEVICE_DEDUPE', UPI],
  ['EXISTING_CC_USER', UPI],
  ['LOCKED_OFFER_FAILURE', 'See other offers'],
  ['LINK_CREATION_FAILURE', 'Try again'],
  ['AADHAAR_OTP_LIMIT', 'Try again'],
  ['toString', 'Try again'],
  [undefined, 'Try again'],
])('if the application can’t continue because of %p, the page has the button "%s"', (reason, name) => {
  GLOBAL_DATA.skipToUpi = 'PENDING';
  const { pressBack } = renderScreen(EmptyScreen, { reason }, ['ApplicationStatus']);
  expect(button(name)).toBeEnabled();
  expect(pressBack()).toBe(true);
});

test('the text for an expired card offer comes from the remote configuration', () => {
  remoteConfigValues.reservedScreen.expiredText = ['First.', 'Second.'];
  renderScreen(OfferExpired);
  screen.getByText('Second.');
  // Without this, the first page would still be on screen, and its title would satisfy the last
  // check.
  screen.unmount();
  remoteConfigValues.reservedScreen.expiredText = [];
  renderScreen(OfferExpired);
  screen.getByText('Offer Expired');
});

test('on the feedback page, an empty text can’t be sent, and a sent text is confirmed with a message', async () => {
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  renderScreen(Feedback);
  // Spaces only, to show that the check trims the text first.
  fireEvent.changeText(screen.getByLabelText('Share your feedback'), '   ');
  fireEvent.press(button('Submit'));
  expect(show).toHaveBeenCalledWith('Please enter your feedback', 'long');
  fireEvent.changeText(screen.getByLabelText('Share your feedback'), 'Too slow');
  fireEvent.press(button('Submit'));
  fireEvent.press(await screen.findByRole('button', { name: 'Got It' }));
  await screen.findByText('home');
});

describe('waitlist for a card', () => {
  const reserve = 'Reserve my card';
  // Signing in has to finish before the page renders, as the page's requests need the session.
  const open = async () => {
    await signInAs('esha');
    renderScreen(CardOfferReserved, { data: { limit: 85000 } }, ['DirectCardReserved']);
  };

  test.each([false, true])(
    'an applicant on the waitlist can reserve a card (response lost: %p)',
    async (isLost) => {
      await open();
      if (isLost) mockNextResponse({ key: 'reserveCard', isLost });
      // The press is the same in both cases: a lost response must still end on the reserved page.
      // The 4000 ms limit below replaces the library's default of 1000 ms for slower steps.
      fireEvent.press(button(reserve));
      await screen.findByLabelText('You’re on the waitlist for a card');
      await screen.findByText('DirectCardReserved', undefined, { timeout: 4000 });
    },
  );

  // A status of 200 isn't enough for success: with `reserved: false`, the applicant gets the same
  // message as after a 404 or 500.
  test.each([
    [200, { reserved: false }, 'Error in service'],
    [404, {}, 'Error in service'],
    [500, {}, 'Error in service'],
  ])(
    'if the request to reserve a card returns status %i with the body %j, the applicant can try again',
    async (status, body, text) => {
      await open();
      const show = jest.spyOn(toast, 'show').mockReturnValue();
      mockNextResponse({ key: 'reserveCard', status, body });
      fireEvent.press(button(reserve));
      // Searches all messages shown so far, so other toasts before or after this one don't fail
      // the test.
      await waitFor(() => expect(show.mock.calls.map(([said]) => said)).toContain(text), { timeout: 2000 });
      await waitFor(() => expect(button(reserve)).toBeEnabled());
    },
  );

  test('the page for reserving a card shows no credit limit if the limit is unknown', () => {
    renderScreen(CardOfferReserved, { data: {} });
    screen.getByText('Reserve your metal card');
    // `queryBy` returns null when nothing matches, whereas `getBy` would throw before the check.
    expect(screen.queryByText('Your credit limit')).toBeNull();
    expect(screen.queryByRole('progressbar')).toBeNull();
  });

  test('the waitlist page for a reserved card shows the reservation number', () => {
    renderScreen(DirectCardReserved, { data: { preBookingId: 1042 } });
    fireEvent.press(button('How the waitlist works'));
    // Once the explanation is open, the number is on screen twice, so `getByText` would throw
    // here.
    expect(screen.getAllByText('Reservation No. 1042')).toHaveLength(2);
  });
});

describe('offer of another bank', () => {
  const pages = ['ApplicationStatus', 'EmptyScreen', 'ErrorScreen'];
  const offerType = 'AADHAAR_NOT_LINKED';
  // Route name and parameters of the page to open when no other bank has an offer.
  const navObj = ['EmptyScreen', { reason: offerType }];

  test('if one bank has declined the applicant, they can continue the application with another bank', async () => {
    await signInAs('lata');
    renderScreen(OfferRewind, { offerType, navObj }, pages);
    await screen.findByText('Your mobile number isn’t linked to your Aadhaar');
    fireEvent.press(button('Check other offers'));
    await screen.findByText('ApplicationStatus');
  });

  test('if a bad connection makes the app accept a bank’s card offer twice, the applicant sees no error', async () => {
    await signInAs('lata');
    renderScreen(OfferRewind, { offerType, navObj }, pages);
    await screen.findByText('Your mobile number isn’t linked to your Aadhaar');
    // Set after the page has loaded its offer and before the press, so that accepting meets a
    // sandbox where the offer is already gone, as after a first acceptance whose answer was lost.
    personNamed('lata').application.rewind = null;
    fireEvent.press(button('Check other offers'));
    await screen.findByText('ApplicationStatus');
  });

  // The last column is the number of offer requests. Without an `offerType` none is sent and
  // `navObj` opens at once; without any parameters there is no page to fall back to, so the error
  // page opens.
  test.each([
    [{ offerType: 'OTHER', navObj }, 'EmptyScreen', 1],
    [{ navObj }, 'EmptyScreen', 0],
    [undefined, 'ErrorScreen', 0],
  ])(
    'if one bank has declined and no other bank has an offer (%j), %s opens',
    async (params, route, asked) => {
      await signInAs('lata');
      renderScreen(OfferRewind, params, pages);
      await screen.findByText(route);
      expect(requests('offerRewind')).toHaveLength(asked);
      // Lets pending state updates finish inside `act` before the test ends.
      await act(async () => {});
    },
  );

  // `navObj` is present here too, yet a failed request must open the error page and not the
  // declined page.
  test('after a bank has declined an applicant, an error page opens if other banks’ offers can’t be loaded', async () => {
    await signInAs('lata');
    mockNextResponse({ key: 'offerRewind', status: 503 });
    renderScreen(OfferRewind, { offerType, navObj }, pages);
    await screen.findByText('ErrorScreen');
  });
});
