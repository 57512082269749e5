/*
 * Runs the bank search, the OTP screens and the OTP sheet against the sandbox. Most tests sign in
 * a sandbox customer and start the consent flow first, because the screens and `discover` need the
 * client that the flow creates. Failures are made by replacing a single response, so the rest of
 * the flow answers as usual.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AccountAggregatorOTP from '../journey/AccountAggregatorOTP';
import { useConsentFlow } from '../journey/useConsentFlow';
import { BankOtpModal } from './BankOtpModal';
import DiscoveredAccounts from './DiscoveredAccounts';
import { discover } from './discover';

// The flow lives in a store outside the components and would otherwise carry its client over into
// the next test.
afterEach(() => useConsentFlow.getState().end());

test('if a bank can’t search for the customer’s accounts, the customer can choose another bank', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('pooja');
  await useConsentFlow.getState().start();
  // A failure status inside an HTTP 200 answer checks that the app reads the body and doesn't take
  // the HTTP status for success.
  mockNextResponse({ key: 'aggregator.discover', status: 200, body: { status: 'FAILURE' } });
  const selectedBank = { fipId: 'fip-arbor', fipName: 'Arbor Bank' };
  renderScreen(DiscoveredAccounts, { selectedBank }, ['AccountAggregatorBanks', 'ErrorScreen']);
  await screen.findByText('AccountAggregatorBanks');
  expect(say).toHaveBeenCalledWith(expect.stringContaining('couldn’t connect to Arbor Bank'), 'long');
  // One bank's failed search must not end the flow, or the customer couldn't go on with another
  // bank.
  expect(useConsentFlow.getState().client).toBeDefined();
});

test('the app finds the customer’s bank accounts under both phone numbers that the customer has verified', async () => {
  await signInAs('pooja');
  await useConsentFlow.getState().start();
  const { client } = useConsentFlow.getState();
  if (!client) throw new Error('There is no line');
  // Both numbers have to be verified before the search: the first by the login OTP, the second by
  // the mobile verification.
  await client.ask('loginOtp');
  await client.ask('loginOtpVerify', { otp: '123456' });
  await client.ask('mobileVerification', { mobileNumber: '9876500099' });
  await client.ask('mobileVerificationVerify', { otp: '123456' });
  // The screen for another mobile number does this after a successful verification. Here the
  // client is used directly, so the test has to do it.
  client.session.mobileNumber = '9876500099';
  expect(await discover(client, 'fip-northern')).toHaveLength(1);
  expect(await discover(client, 'fip-arbor')).toHaveLength(2);
});

test('if the account aggregator couldn’t send the OTP, the customer can request the OTP again', async () => {
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('pooja');
  await useConsentFlow.getState().start();
  mockNextResponse({ key: 'aggregator.loginOtp', status: 200, body: { status: 'FAILURE' } });
  renderScreen(AccountAggregatorOTP);
  fireEvent.press(await screen.findByRole('button', { name: 'Resend OTP' }));
  // Checked straight after the press, before the new request can be answered: the confirmation may
  // only appear once the OTP has been sent, which the next line waits for.
  expect(screen.queryByText(/^An OTP has been shared/)).toBeNull();
  await screen.findByText(/^An OTP has been shared/);
});

test('the sheet for a bank’s OTP can be closed, except while the OTP is being verified', async () => {
  const close = jest.fn();
  const sheet = (isChecked: boolean) => (
    <BankOtpModal isVisible close={close} onConfirmPress={() => {}} isBtnLoading={isChecked} />
  );
  render(sheet(false));
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  // Rerendering keeps the same sheet mounted and changes only the loading flag, as happens when
  // the customer presses "Confirm".
  screen.rerender(sheet(true));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
