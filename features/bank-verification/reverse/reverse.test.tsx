/*
 * Renders PennyDropDetails in the sandbox and plays the customer who verifies an account by paying
 * ₹1, through a UPI link or through the payment SDK. The route parameters decide which way a test
 * takes. Each test gets a new `told`, which collects the toast texts, and a new `moveApp`, which
 * passes app state changes to the listeners that the page registers. A payment by link waits until
 * the app is back in the foreground, so the link tests leave and return before they expect the
 * status page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { shell } from '../../../platform/shell';
import { toast } from '../../../platform/toast';
import { upiSdk } from '../../../platform/upiSdk';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { QuorvelUPISDK } from '../../../shared/paymentSdk/QuorvelUPISDK';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PennyDropDetails from '../drop/PennyDropDetails';
import { attemptsText } from './pennyStatus';

const channels = ['PENNYDROP', 'REVERSE_PENNY'];
/**
 * `useReversePenny` pays by link for any vendor other than "JUSPAY". REVERSE_PENNY must be among
 * the channels, or this way of verifying isn't offered.
 */
const byLink = { channels, reversePennyVendor: 'V1' };
const bySdk = { channels, reversePennyVendor: 'JUSPAY' };

let told: string[];
let moveApp: (state: 'background' | 'active') => void;
beforeEach(async () => {
  await signInAs('asha');
  new QuorvelUPISDK().terminate();
  told = [];
  // Keeps only the text of a toast and drops its duration, so tests compare `told` with plain
  // strings.
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
  // The page must be rendered after this replacement, because `moveApp` reaches only listeners
  // that were registered through it. Unsubscribing removes a listener from the set.
  const listeners = new Set<(state: 'background' | 'active') => void>();
  jest.spyOn(shell, 'onAppState').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  // `act` applies the React updates that the listeners cause before the test goes on.
  moveApp = (state) => act(() => listeners.forEach((listener) => void listener(state)));
});
afterEach(() => jest.restoreAllMocks());

const open = (params: object) =>
  renderScreen(PennyDropDetails, params, ['ReversePennyStatus', 'ErrorScreen']);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const leaveAndReturn = () => {
  moveApp('background');
  moveApp('active');
};

test('a customer who pays ₹1 in a UPI app to verify their account sees the result after returning', async () => {
  const page = open(byLink);
  await screen.findByRole('button', { name: 'UPI Quick Verify' });
  // No payment is waiting yet, so `endWait` is unset and the return does nothing. The payment that
  // follows must still work normally.
  leaveAndReturn();
  await press('UPI Quick Verify');
  await act(async () => {});
  // The button stays busy after the link has opened, because `payByLink` is still waiting for the
  // customer to return.
  await screen.findByRole('button', { name: 'UPI Quick Verify', busy: true });
  expect(phone.openedLinks).toEqual(['upi://pay?pa=verify@quorvel&am=1.00&tr=asha']);
  leaveAndReturn();
  await screen.findByText('ReversePennyStatus');
  // The customer opens the verification page again, which starts a new payment.
  act(() => page.navigation.navigate('StatusScreen'));
  await press('UPI Quick Verify');
  // The second request proves that the first link was dropped when the page lost focus. Had
  // `payment.current` been kept, the count would stay at 1.
  await waitFor(() => expect(requests('reversePennyData')).toHaveLength(2));
  await waitFor(() => expect(phone.openedLinks).toHaveLength(2));

  // Simulates a push notification that opens another page before the customer returns from the UPI app.
  act(() => page.navigation.push('ErrorScreen'));
  // This return ends the wait while ErrorScreen is in front. The status page must not cover
  // ErrorScreen, and appears only after the pop below.
  leaveAndReturn();
  screen.getByText('ErrorScreen');
  act(() => page.navigation.pop());
  await screen.findByText('ReversePennyStatus');
});

test('if the phone has no app chooser for UPI links, the customer chooses among the installed UPI apps', async () => {
  phone.paymentSchemes = ['tez'];
  phone.installedApps = [{ appName: 'GPay' }, { appName: 'PhonePe' }, { appName: 'Notes' }];
  open(byLink);
  await press('UPI Quick Verify');
  await press('GPay');
  expect(phone.openedLinks).toEqual(['tez://upi/pay?pa=verify@quorvel&am=1.00&tr=asha']);
  expect(screen.queryByText('PhonePe')).toBeNull();
  leaveAndReturn();
  await screen.findByText('ReversePennyStatus');
});

test('a customer who has used up today’s bank account verifications is asked to try again after 24 hours', async () => {
  mockNextResponse({ key: 'reversePennyData', status: 429 });
  open(byLink);
  await press('UPI Quick Verify');
  // Lets the refused request finish, so that `isDisabled` is set before the second press. That
  // press then shows the same text without a request: two toasts, one request.
  await act(async () => {});
  await press('UPI Quick Verify');
  expect(told).toEqual(Array(2).fill(expect.stringMatching(/^Please try again after 24 hrs/)));
  expect(requests('reversePennyData')).toHaveLength(1);
});

// Each row holds the choice, the text shown at the end and the expected toasts. A payment that
// fails at the bank also leads to the status page. Only cancelling shows a toast, while going back
// is silent.
test.each([
  ['Pay', 'ReversePennyStatus', []],
  ['Fail at the bank', 'ReversePennyStatus', []],
  ['Cancel', 'UPI Quick Verify', ['Repayment Cancelled']],
  ['Back', 'UPI Quick Verify', []],
])(
  'after the customer chooses "%s" on the payment SDK’s page, the bank account verification shows "%s"',
  async (choice, end, toasts) => {
    phone.sdkChoices = [choice];
    open(bySdk);
    await press('UPI Quick Verify');
    // A second press must not request another payment. The button may be gone by then, so a failed
    // search for it is ignored.
    await press('UPI Quick Verify').catch(() => {});
    await screen.findByText(end);
    expect(requests('reversePennyData')).toHaveLength(1);
    expect(told).toEqual(toasts);
  },
);

test('if the payment SDK doesn’t start, the bank account verification shows an error and can be tried again', async () => {
  jest.spyOn(upiSdk, 'initiate').mockImplementation(() => {
    throw new Error('not linked');
  });
  open(bySdk);
  await press('UPI Quick Verify');
  // The button is no longer busy, so the failed start has ended the task and the customer can
  // press again.
  await screen.findByRole('button', { name: 'UPI Quick Verify', busy: false });
  expect(told).toEqual(['Something went wrong. Please try again']);
});

test('the bank account verification shows how many attempts are left today', () => {
  // The count may be a string or a number. Text that isn't a number, such as "x", is treated like
  // 0, but a missing count gives an empty text.
  expect(['1', 0, 'x', undefined].map(attemptsText)).toEqual([
    '1 attempts left for today.',
    'You have exhausted your attempts for the day.',
    'You have exhausted your attempts for the day.',
    '',
  ]);
});
