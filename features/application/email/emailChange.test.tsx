/*
 * Tests the three pages that change an email ID: entering the address, checking its OTP and
 * confirming the PAN. Each test renders one page with the parameters that the previous page would
 * pass, so the pages are tested independently of each other. The tests look at the requests sent,
 * the toasts shown and the route that opened. Some use fake timers for the OTP countdown, others
 * wait briefly in real time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConfirmPanNumber from './ConfirmPanNumber';
import EmailOTPScreen from './EmailOTPScreen';
import UpdateEmailAddress from './UpdateEmailAddress';

const otpPhoneNumber = '9876500005';
const email = 'meera.new@example.com';
const pages = ['EmailSignIn', 'UpdateEmailAddress', 'EmailOTPScreen', 'ConfirmPanNumber', 'ErrorScreen'];
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

let show: jest.SpyInstance;
beforeEach(() => {
  // `spyOn` can return the spy of an earlier test, so its recorded calls are cleared.
  show = jest.spyOn(toast, 'show').mockClear();
  // The request bodies take the customer number from here, which is why the first test expects
  // `c-104`.
  GLOBAL_DATA.customerNo[0] = 'c-104';
});
// Also runs after a failed test, so the later tests that wait with a real `setTimeout` don't hang
// on a fake clock.
afterEach(() => jest.useRealTimers());

test('the new email ID must be typed twice before it is sent', async () => {
  renderScreen(UpdateEmailAddress, { otpPhoneNumber }, pages);
  confirm();
  await screen.findByText('Email ID is compulsory');
  type('New email ID', email);
  type('Enter email ID again', 'meera@example.com');
  confirm();
  await screen.findByText('Kindly ensure new Email and confirm Email are same.');
  // Neither the empty form nor the differing addresses may cause a request.
  expect(requests()).toEqual([]);
  // Differs from the first field only in its capitals, so it is accepted. The requests must
  // contain the spelling of the first field.
  type('Enter email ID again', 'Meera.New@example.com');
  confirm();
  await screen.findByText('EmailOTPScreen');
  const change = { email, customerNo: 'c-104', mobile: otpPhoneNumber };
  // The same body is expected twice: once to check the address and once to send the OTP.
  expect(requests().map(({ body }) => body)).toEqual([change, change]);
});

// Only 412 has a message of its own on this page. The other two statuses show the general messages
// of `showRefusal`.
test.each([
  [412, 'Email ID already registered'],
  [500, 'Service Unavailable'],
  [418, 'Error Occurred'],
])('if the backend refuses the new email ID with status %i, the page stays open', async (status, message) => {
  renderScreen(UpdateEmailAddress, { otpPhoneNumber }, pages);
  for (const field of ['New email ID', 'Enter email ID again']) type(field, email);
  mockNextResponse({ key: 'updateEmailAddressVerifyEmailAddress', status });
  confirm();
  await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
  expect(requests('updateEmailAddressSendOtpToEmail')).toEqual([]);
});

test('a new OTP for the email ID can be requested after each countdown', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  renderScreen(EmailOTPScreen, { otpPhoneNumber, email }, pages);
  // Returns the total number of OTP requests so far, not just those caused by this press.
  const resendAfter = async (seconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' }));
    await act(() => jest.advanceTimersByTimeAsync(1));
    return requests('updateEmailAddressSendOtpToEmail').length;
  };
  // At 38 seconds the button doesn't react yet, and at 39 it does, which restarts the countdown.
  // After 20 more seconds the total is still 1, and after another 19, again 39 altogether, it
  // becomes 2.
  expect(await resendAfter(38)).toBe(0);
  expect(await resendAfter(1)).toBe(1);
  expect(await resendAfter(20)).toBe(1);
  expect(await resendAfter(19)).toBe(2);
});

test('the OTP for a new email ID can’t be changed while the app checks it, but can be changed while a new OTP is requested', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  renderScreen(EmailOTPScreen, { otpPhoneNumber, email }, pages);
  // The test environment computes no layout, so the width of the code cells has to be supplied by
  // an event.
  fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  const label = 'OTP sent to your email ID';
  mockNextResponse({ key: 'updateEmailAddressVerifyOTPOfEmail', status: 412, delayMs: 1000 });
  // The fourth digit submits the code without a press of Confirm. The response takes a second, so
  // the input is locked when the next line tries to delete a digit.
  type(label, '1234');
  type(label, '123');
  expect(screen.getByLabelText(label)).toHaveProp('value', '1234');
  // Long enough for both the delayed refusal and the end of the countdown, which the press of
  // Resend below depends on.
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  expect(show).toHaveBeenCalledWith('Please enter the correct OTP', 'long');

  mockNextResponse({ key: 'updateEmailAddressSendOtpToEmail', status: 200, delayMs: 1000 });
  fireEvent.press(screen.getByRole('button', { name: 'Resend OTP' }));
  // The request for a new OTP is still waiting for its response here, yet the input has to accept
  // the change.
  type(label, '');
  expect(screen.getByLabelText(label)).toHaveProp('value', '');
});

describe('PAN check for a new email ID', () => {
  const open = () => {
    renderScreen(ConfirmPanNumber, { otpPhoneNumber, email }, pages);
    type('Enter your PAN', 'abcpn5678j');
  };

  // A 412 for the PAN check is left out, because that status shows a toast and not the support
  // dialog. For the update itself, 412 does open the dialog.
  test.each([
    ['updateEmailAddressVerifyPanMatch', 500],
    ['updateEmailAddressUpdateEmailAddress', 412],
  ])(
    'if the request %s returns status %i, the page offers to contact support about the new email ID',
    async (key, status) => {
      open();
      mockNextResponse({ key, status });
      confirm();
      await screen.findByText('We couldn’t change your email ID');
      // Finds the support address by its @ sign. The opened link must contain the subject in
      // percent-encoded form, so each space appears as `%20`.
      fireEvent.press(screen.getByText(/@/));
      await waitFor(() =>
        expect(phone.openedLinks).toEqual([expect.stringContaining('Email%20ID%20change-9876500005')]),
      );
    },
  );

  test('if the customer cancels the change of their email ID during the identity check, the old email ID is kept', async () => {
    open();
    // The delay keeps the PAN check unanswered until Back has been pressed.
    mockNextResponse({ key: 'updateEmailAddressVerifyPanMatch', status: 200, delayMs: 20 });
    confirm();
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    // Waits until the PAN check has certainly been answered. Otherwise the missing second request
    // would prove nothing.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(requests('updateEmailAddressUpdateEmailAddress')).toEqual([]);
  });

  test('if the PAN can’t be checked when the customer changes their email ID, the form keeps the typed PAN', async () => {
    open();
    // The first attempt meets an expired session and the second, on the same page, gets no usable
    // response. The PAN has to survive both, in the capitals that the field produced.
    mockNextResponse({ key: 'updateEmailAddressVerifyPanMatch', status: 401 });
    confirm();
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
    mockNextResponse({ key: 'updateEmailAddressVerifyPanMatch', status: 0 });
    confirm();
    await waitFor(() => expect(show).toHaveBeenLastCalledWith('Error in Service', 'long'));
    expect(screen.getByLabelText('Enter your PAN').props.value).toBe('ABCPN5678J');
  });
});
