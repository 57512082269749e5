/*
 * Checks the PAN page from typing to the outcome of the backend's check. Each test renders the
 * page with a sign-up number and two reachable pages, and most of them queue a response with
 * mockNextResponse before pressing Next. The results are read from the visible text, the toast,
 * the recorded requests or the shared session state.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PanNumber from './PanNumber';
import { SIGN_UP } from './SIGN_UP';

const PAN = 'ABCPN5678J';
const next = () => screen.getByRole('button', { name: 'Next' });
const type = (entry: string) => fireEvent.changeText(screen.getByLabelText('PAN'), entry);
const open = () =>
  renderScreen(PanNumber, { otpPhoneNumber: '9876500005' }, ['SetAppPin', 'DuplicateEmailorPan']);

test('in the sign-up, an invalid PAN shows an error only after all ten characters are typed', () => {
  const { pressBack } = open();
  type('abcpn5678j');
  expect(next()).toBeEnabled();
  // Each entry breaks one position: a digit in fourth place, a D instead of the P in fourth place,
  // and a letter in ninth place where a digit belongs.
  for (const wrong of ['ABC1N5678J', 'ABCDN5678J', 'ABCPN567JJ']) {
    type(wrong);
    expect(screen.getByText('Please enter a valid PAN')).toBeTruthy();
    expect(next()).toBeDisabled();
  }
  // With nine characters the entry is merely unfinished, so the error goes away while the button
  // stays disabled.
  type('ABCPN567J');
  expect(screen.queryByText('Please enter a valid PAN')).toBeNull();
  expect(next()).toBeDisabled();
  expect(pressBack()).toBe(true);
});

test('after entering the right PAN, a new customer can set the app PIN', async () => {
  open();
  // The entry is typed in lower case, and the request below must still carry it in capitals.
  type(PAN.toLowerCase());
  fireEvent.press(next());
  await screen.findByText('SetAppPin');
  expect(requests('validate_identity')[0].body).toMatchObject({
    identityType: 'PAN',
    identity: PAN,
    mobile: '9876500005',
  });
  expect(SIGN_UP.authToken).toEqual(expect.any(String));
});

// A status of 200 isn't enough to log in: with an empty body it leads to the page for a duplicate
// PAN. A 401 keeps the customer on the page with an error.
test.each([
  [200, 'DuplicateEmailorPan'],
  [401, 'Please enter your valid PAN number'],
])('if the PAN check returns status %i, the customer sees "%s"', async (status, text) => {
  open();
  mockNextResponse({ key: 'validate_identity', status, body: {} });
  type(PAN);
  fireEvent.press(next());
  expect(await screen.findByText(text)).toBeTruthy();
});

test('if the PAN check returns status 409, the dialog about an expired session opens', async () => {
  open();
  mockNextResponse({ key: 'validate_identity', status: 409 });
  type(PAN);
  fireEvent.press(next());
  // The dialog is driven by shared state outside the page, so the test reads that state instead of
  // looking for text.
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
});

test.each([
  [500, 'Please try after some time'],
  [418, 'Service Unavailable'],
  [0, 'Service Unavailable'],
])(
  'after a PAN check with status %i the customer can try again, and the logs don’t contain the PAN',
  async (status, message) => {
    const show = jest.spyOn(toast, 'show');
    open();
    mockNextResponse({ key: 'validate_identity', status });
    type(PAN);
    fireEvent.press(next());
    await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
    expect(next()).toBeEnabled();
    // Searches everything that was reported during the test, as an error report could easily
    // include the request body.
    expect(JSON.stringify(phone.reports)).not.toContain(PAN);
  },
);
