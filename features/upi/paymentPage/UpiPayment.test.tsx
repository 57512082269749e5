/*
 * Tests the payment page against the sandbox, from the opened link to the finished payment. Most
 * tests sign in, hand a request to `beginPayment`, render `UpiPayment` and then press what a
 * customer would press. The request has to come before the rendering, because the page closes
 * immediately without one. The tests about paying twice start from `payPending`, which leaves one
 * unconfirmed payment behind, and differ in the order ID of the next link.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { shell } from '../../../platform/shell';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { getUiScanAndPay } from '../../../shared/upi/bridge/payments';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { orderOf, remembered } from '../../../shared/upi/payment/openPayments';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { useCheckBalance } from '../../../shared/upi/useCheckBalance';
import { useOpenDashboard } from '../../../shared/upi/useOpenDashboard';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { renderScreen } from '../../../ui/testing/renderScreen';
import UpiPayment from './UpiPayment';

test('the app verifies the payee’s UPI ID only once for each UPI payment', async () => {
  await signInAs('asha');
  const { beginPayment, startProcess } = useUpiPayment.getState();
  beginPayment({ paymentData: { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=fruits@arbor&am=350' } });
  renderScreen(UpiPayment);
  await screen.findByText('Paying fruits@arbor');
  // Lets the first payment finish loading, so that a repeated check of its payee would show up in
  // the list below.
  await waitFor(() => expect(useUpiPayment.getState().accountsUiState).toBe('CONTENT'));

  await act(async () => {
    // Begins a second payment while the page is still open. Its payee needs a check of its own,
    // although the first payee was already checked.
    beginPayment({ paymentData: { paymentType: 'COLLECT', payeeVpa: 'ravi@arbor', payerVpa: 'asha@qv' } });
    await startProcess();
  });
  const checked = requests('getValidVpa').map(({ body }) => body);
  expect(checked).toEqual([{ customerVpa: 'fruits@arbor' }, { customerVpa: 'ravi@arbor' }]);
});

/** Opens a payment link while the balance of UPI Lite takes two seconds to load. */
async function openLink(query: string) {
  await signInAs('asha');
  mockNextResponse({ key: 'upiCheckBalance', delayMs: 2000 });
  // The query is appended to the link: `&am=200` sets the amount, and an empty query leaves it
  // open.
  const paymentData = { paymentType: 'INTENT', intentUrl: `upi://pay?pa=ravi@arbor${query}` } as const;
  useUpiPayment.getState().beginPayment({ paymentData });
  renderScreen(UpiPayment);
}

test('a small UPI payment can be made from UPI Lite without the UPI PIN', async () => {
  await openLink('&am=200');
  // Waits up to three seconds, because the balance alone takes two.
  await screen.findByText('Pay ₹ 200 PIN-free', {}, { timeout: 3000 });
});

test('if UPI Lite can’t be used for a payment, the payment page doesn’t wait for the UPI Lite balance', async () => {
  await openLink('&am=5001');
  await screen.findByText('Arbor Bank');
  // Shows that the bank account appeared before the balance was there.
  expect(useUpiLite.getState().isCurrentBalanceLoading).toBe(true);
});

test('on the UPI payment page, the customer can select UPI Lite as soon as the balance of UPI Lite is loaded', async () => {
  await openLink('');
  await screen.findByText('Arbor Bank');
  // The link has no amount, so it is set here. The label at the end of the test needs it.
  act(() => useUpiPayment.getState().changePaymentInfo({ amount: '200' }));
  // Pressing the selected account opens the sheet with the list of accounts.
  fireEvent.press(screen.getByText('Arbor Bank'));
  await screen.findByText('Checking your balance …');
  // The sheet stays open between these two texts, so the row must update by itself when the
  // balance arrives.
  await screen.findByText('Balance:');
  fireEvent.press(screen.getByText('UPI Lite'));
  await screen.findByText('Pay ₹ 200 PIN-free');
});

test('while a UPI mandate is loading, the customer can leave the payment page with the back button', async () => {
  await signInAs('asha');
  const intentUrl = 'upi://mandate?pa=gym@arbor&am=500';
  useUpiPayment.getState().beginPayment({ paymentData: { paymentType: 'MANDATE_INTENT', intentUrl } });
  renderScreen(UpiPayment);
  // Presses the button as soon as it appears, without waiting for the details of the mandate.
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await screen.findByText('home');
});

test('the UPI payment page closes immediately if it was opened without a payment request', async () => {
  await signInAs('asha');
  renderScreen(UpiPayment);
  await screen.findByText('home');
});

// Each row holds the end of the test's name, `isInAppPayment`, the text of the page shown
// afterwards and the expected number of calls of `exitApp`. In the second row the app exits and
// also navigates to "home", so both are checked.
test.each([
  ['the page that opened the payment gateway', true, 'Rewards', 0],
  ['the app that requested the payment', false, 'home', 1],
])(
  'if the payee of a UPI payment can’t be checked, the customer returns to %s',
  async (_, isInAppPayment, shown, exits) => {
    await signInAs('asha');
    GLOBAL_DATA.isInAppPayment = isInAppPayment;
    // Resets the spy, so that each row counts its calls from zero.
    const exitApp = jest.spyOn(shell, 'exitApp').mockReset();
    mockNextResponse({ key: 'getValidVpa', status: 500 });
    useUpiPayment.getState().beginPayment({
      paymentData: { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=fruits@arbor&am=350' },
      paymentInitiatedFrom: 'Rewards',
    });
    renderScreen(UpiPayment, undefined, ['Rewards']);
    fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
    await screen.findByText(shown);
    expect(exitApp).toHaveBeenCalledTimes(exits);
  },
);

test('opening a UPI payment link closes the UPI sheets that are already open', async () => {
  await signInAs('asha');
  await useCheckBalance.getState().startProcess();
  expect(useCheckBalance.getState().uiState).toBe('ACCOUNT_LIST');
  useOpenDashboard.getState().changeState({ modalState: 'FEATURE_LOCKED' });
  const push = jest.fn();
  const navigation = { navigate: jest.fn(), push };
  // Isn't awaited here, so that the eligibility check can still be running when the payment link
  // is opened.
  const otherPage = useRupayActivation.getState().checkEligibility('MANAGEMENT', { navigation });
  useUpiPayment
    .getState()
    .beginPayment({ paymentData: { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=fruits@arbor&am=350' } });
  renderScreen(UpiPayment);
  await screen.findByText('Paying fruits@arbor');
  expect(useCheckBalance.getState().uiState).toBe('HIDDEN');
  expect(useOpenDashboard.getState().modalState).toBe('HIDDEN');
  expect(useRupayActivation.getState().statusModalState).toBe('HIDDEN');
  // Lets the earlier check end. Even then it must not open its page on top of the payment.
  await otherPage;
  expect(push).not.toHaveBeenCalled();
});

/** Returns a shop's payment link for ₹ 350. */
const linkFor = (orderId: string) =>
  ({
    paymentData: {
      paymentType: 'INTENT',
      intentUrl: `upi://pay?pa=fruits@arbor&pn=Fruits&am=350&tr=${orderId}`,
    },
  }) as const;

/** Pays the link of order "1". The bank doesn't confirm the payment yet. */
async function payPending() {
  const { upi } = await signInAs('asha');
  const say = jest.spyOn(toast, 'show').mockReset();
  const paymentInfo = { upiId: 'fruits@arbor', payingTo: 'Fruits', amount: '350' };
  phone.sdkChoices = ['Fresh Fruit Mart', 'Leave it pending'];
  // Pays without the payment page, but through `remembered`, so that the app has the pending
  // payment on record.
  await remembered(orderOf({ ...linkFor('1'), paymentInfo }), getUiScanAndPay);
  // Lets each test choose the moment of the confirmation. It returns only after the app has
  // announced the payment, so the next press meets a payment that the app knows to be paid.
  const confirm = async () => {
    upi.payments[0].gatewayResponseCode = '00';
    await waitFor(() => expect(say).toHaveBeenCalledWith('₹ 350 to Fruits: paid', 'long'));
  };
  return { upi, confirm };
}

/**
 * The label can be visible before the button is enabled, and pressing a disabled button has no
 * effect.
 */
const pressPay = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 350' })).toBeEnabled());
  fireEvent.press(screen.getByText('Pay ₹ 350'));
};

test('if the customer tries to pay the same UPI payment link twice, the app says that they have already paid', async () => {
  const { upi, confirm } = await payPending();
  // Simulates a restart of the app.
  endSession();
  // Signs in as the same customer. The pending payment must have outlasted the session.
  await signInAs('asha');
  useUpiPayment.getState().beginPayment(linkFor('1'));
  renderScreen(UpiPayment, undefined, ['UpiTransactionStatus']);
  await screen.findByText('Pay ₹ 350');
  // Confirms the payment only after the page is shown, because its pay button subscribes to
  // `openPayments` and so fetches the status of payments from before the restart.
  await confirm();

  await pressPay();
  await screen.findByText('You have already made this payment');
  fireEvent.press(screen.getByText('Done'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 350' })).toBeEnabled());
  // Still the one payment from `payPending`: pressing "Done" hasn't paid again.
  expect(upi.payments).toHaveLength(1);
});

test('if a shop sends a new link for a pending UPI payment, the app also asks after the bank has confirmed that payment', async () => {
  const { upi, confirm } = await payPending();
  // Payee and amount are the same, but the order ID is new. The app can't know whether this is the
  // same purchase, so it has to ask.
  useUpiPayment.getState().beginPayment(linkFor('2'));
  renderScreen(UpiPayment, undefined, ['UpiTransactionStatus']);
  await pressPay();
  await screen.findByText('Your earlier payment may be pending');
  fireEvent.press(screen.getByText('Wait'));
  await confirm();
  // The same button now leads to a different question, because the earlier payment is no longer
  // pending.
  await pressPay();
  await screen.findByText('You have already made this payment');
  fireEvent.press(screen.getByText('Done'));

  // The next link may be for the confirmed payment or for a new purchase.
  act(() => useUpiPayment.getState().beginPayment(linkFor('3')));
  phone.sdkChoices = ['Pay'];
  // The page is already open with order "2", so the test starts the process for the new link
  // itself.
  await act(() => useUpiPayment.getState().startProcess());
  await pressPay();
  await screen.findByText('You have already made this payment');
  fireEvent.press(screen.getByText('Pay again'));
  // The second payment is made only after "Pay again".
  await waitFor(() => expect(upi.payments).toHaveLength(2));
});
