/*
 * Checks how a code is read from an SMS and how the OTP page submits it. The page is rendered with
 * a sign-up number and one reachable page, EmailSignIn, whose name on the screen proves that the
 * OTP was accepted. Codes come in either through the cells or as simulated SMS events from
 * receive.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { phone, requests } from '../../../sandbox/testing';
import { readCode } from '../../../shared/launch/setup/useSmsCode';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OTPScreen from './OTPScreen';

const open = () => renderScreen(OTPScreen, { otpPhoneNumber: '9876500005' }, ['EmailSignIn']);
const receive = (payload: string) => act(() => phone.send('sdk', { event: 'SmsRetrieved', payload }));

// Only four digits that stand alone count: 48210 has a fifth digit and A4821 has a letter in
// front. If several groups fit, as 1234 and 2359 do, the first one wins.
test.each([
  ['Use 4821 for Quorvel. Never share 4821.', '4821'],
  ['1234: your code, valid until 2359', '1234'],
  ['Your code is 48210', undefined],
  ['Reference A4821', undefined],
])('the OTP in the SMS "%s" is read as %s', (message, code) => expect(readCode(message)).toBe(code));

test('after a wrong OTP during the sign-up, the customer can type the right OTP and continue', async () => {
  const show = jest.spyOn(toast, 'show');
  open();
  // The test renderer does no layout, so the width is sent by hand before the field is looked up.
  const cells = () => {
    fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
    return screen.getByLabelText('OTP from the SMS');
  };
  fireEvent.changeText(cells(), '9999');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Wrong Code, Not able to verify', 'long'));
  fireEvent.changeText(cells(), '1234');
  expect(await screen.findByText('EmailSignIn')).toBeTruthy();
});

test('on Android, the OTP from the SMS is submitted automatically and only once', async () => {
  open();
  await act(async () => {});
  await receive('Your bill of 25000 is due');
  await receive('Use 1234 for Quorvel');
  // This second code must not cause another request, so the list of bodies below holds 1234 alone.
  await receive('Use 4321 for Quorvel');
  expect(await screen.findByText('EmailSignIn')).toBeTruthy();
  expect(requests('verifyOtp').map(({ body }) => body)).toEqual([expect.objectContaining({ otp: '1234' })]);

  screen.unmount();
  os.name = 'ios';
  open();
  await act(async () => {});
  await receive('Use 1234 for Quorvel');
  // The one request is still that of the Android half, so the SMS on iOS added none.
  expect(requests('verifyOtp')).toHaveLength(1);
});
