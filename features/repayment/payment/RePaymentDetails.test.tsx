/*
 * Tests the page of an earlier payment against the sandbox backend by pressing "Check status" and
 * looking at the effects. The tests cover the request sent, the text on the page, the toast after
 * an error, the `onPaid` callback and the refetched bill. Each test signs in, renders the page
 * with a payment item, queues the next response and only then presses the button, because the
 * press sends the request at once.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, phone, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { pay } from '../../../shared/repayment/payment/pay';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RePaymentDetails from './RePaymentDetails';

beforeEach(resetSandbox);

// The provider decides which request is sent. The two rows with `failed` and `FAILED` check that
// the letter case of the backend's answer makes no difference.
test.each([
  ['JUSPAY', 'jusPayStatusCheck', { status: 200, body: { rePaymentStatus: 'success' } }, 'Payment received'],
  ['BANK', 'paymentStatus', { status: 200, body: { rePaymentStatus: 'failed' } }, 'Payment failed'],
  ['BANK', 'paymentStatus', { status: 200, body: { rePaymentStatus: 'FAILED' } }, 'Payment failed'],
  // An error while the status is loading doesn't mean that the payment has failed.
  ['BANK', 'paymentStatus', { status: 500 }, 'Payment pending'],
])(
  'for a bill payment with the provider %s, "Check status" sends the request %s and shows "%s"',
  async (provider, key, answer, text) => {
    await signInAs('asha');
    const item = { transactionToken: 't-1', state: 'pending', provider, amount: 500 };
    renderScreen(RePaymentDetails, { element: { item } });
    mockNextResponse({ key, ...answer });
    fireEvent.press(screen.getByRole('button', { name: 'Check status' }));
    await screen.findByRole('button', { name: 'Check status' });
    await screen.findByText(text);
    // `toMatchObject` also compares the length of an array, so this fails if the status was
    // requested twice.
    expect(requests(key)).toMatchObject([{ query: { txnId: 't-1' } }]);
  },
);

// Both rows get the same 500 response. Only the last known state differs, and it decides which
// text the toast shows.
test.each([
  ['failed', 'Please try after some time'],
  ['pending', 'The payment is still pending'],
])('if the status of a %s bill payment can’t be refetched, a toast says "%s"', async (state, text) => {
  const show = jest.spyOn(toast, 'show');
  await signInAs('asha');
  renderScreen(RePaymentDetails, { element: { item: { transactionToken: 't-1', state, provider: 'BANK' } } });
  mockNextResponse({ key: 'paymentStatus', status: 500 });
  fireEvent.press(screen.getByRole('button', { name: 'Check status' }));
  await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
});

test('if "Check status" shows that a bill payment has succeeded, `onPaid` is called once', async () => {
  await signInAs('asha');
  phone.sdkChoices = ['Pay, known in a minute'];
  const onPaid = jest.fn();
  const payer = { isFocused: () => true, known: new Set<string>(), show: () => {} };
  // `open` means that the payment has no final result yet, so `onPaid` is still waiting when the
  // page is rendered.
  expect(await pay({ amount: 625, onPaid }, payer)).toBe('open');
  // The token must be the one the sandbox gave to the payment above, because the page finds the
  // waiting `onPaid` by this token.
  const item = { transactionToken: 't-asha-1', state: 'pending', provider: 'JUSPAY', amount: 625 };
  renderScreen(RePaymentDetails, { element: { item } });
  mockNextResponse({ key: 'jusPayStatusCheck', status: 200, body: { rePaymentStatus: 'success' } });
  fireEvent.press(screen.getByRole('button', { name: 'Check status' }));
  await screen.findByText('Payment received');
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test('if "Check status" shows a new status, other pages show the bill with this payment', async () => {
  const person = await signInAs('asha');
  // Loads the bill before the payment is booked, so the stored bill is out of date. Only a refetch
  // after the status check can make it `FULLY_PAID`.
  await lastBill.fetch();
  const item = { transactionToken: 't-1', state: 'pending', provider: 'BANK', amount: 12500.5 };
  renderScreen(RePaymentDetails, { element: { item } });
  book(person, billPayment(12500.5));
  mockNextResponse({ key: 'paymentStatus', status: 200, body: { rePaymentStatus: 'success' } });
  fireEvent.press(screen.getByRole('button', { name: 'Check status' }));
  await waitFor(() => expect(lastBill.getData()?.billedSummary?.statementState).toBe('FULLY_PAID'));
});
