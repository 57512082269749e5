/*
 * Runs the rent payment page against the sandbox, from the typed amount to the page with the
 * payment's status. The web view is replaced by a mock that keeps its props, so a test can play
 * the gateway by calling the handlers. A typical test opens the page, presses the pay button,
 * waits for the gateway, settles the order in the sandbox and then ends the gateway's page. The
 * tests at the end check the limits and the parsing of amounts without rendering.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { endSession } from '../../../core/session/endSession';
import { settings } from '../../../core/settings';
import { toast } from '../../../platform/toast';
import { landlordsOf } from '../../../sandbox/answers/landlords';
import { rentsOf, settleRent } from '../../../sandbox/answers/rentPayments';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { readRent, rentErrorOf } from '../rentAmount';
import { pendingRents } from './pendingRents';
import RentAmountConfirmation from './RentAmountConfirmation';

type ViewProps = import('react-native-webview').WebViewProps;
/**
 * Props of the web view rendered last. The prefix "mock" is required, because Jest lifts jest.mock
 * above the other code and rejects factories that use outside variables with other names.
 */
let mockView: ViewProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: ViewProps) => {
    mockView = props;
    return null;
  },
}));
// Shortens the debounce delay of the amount field.
jest.mock('../../../core/helpers/useDebouncedCallback', () => {
  // Keeps the real hook and changes just the delay to 20 ms, so the debouncing itself is still
  // tested.
  const { useDebouncedCallback } = jest.requireActual('../../../core/helpers/useDebouncedCallback');
  return { useDebouncedCallback: (_: number, fn: () => void) => useDebouncedCallback(20, fn) };
});

/**
 * Clears the props of an earlier web view, because gateway() would otherwise accept the old page
 * as the new one. The listed routes are the pages that a payment can lead to.
 */
async function openRent() {
  const person = await signInAs('asha');
  mockView = undefined;
  const { navigation } = renderScreen(RentAmountConfirmation, { id: 'l-1' }, [
    'RentPaymentStatusScreen',
    'RentDashboard',
  ]);
  return { person, navigation };
}
const payButton = (name: string) => screen.findByRole('button', { name });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Rent'), text);
/**
 * Plays the gateway's redirect to its result address. The optional calls do nothing if no web view
 * has been rendered, so wait for gateway() first.
 */
const end = (way: 'success' | 'fail' | 'cancel') =>
  act(async () =>
    mockView?.onNavigationStateChange?.({ url: `${settings.paymentsUrl}/payu/${way}` } as never),
  );
/** Waits for the payment gateway's page and returns the id of the newest rent order. */
async function gateway(): Promise<string> {
  await waitFor(() => expect(mockView?.source).toBeDefined());
  return rentsOf(personNamed('asha'))[0].orderNo;
}
const press = async (name: string) => fireEvent.press(await payButton(name));
/**
 * Texts of the toasts in the current test, in the order in which they were shown. An empty list
 * proves that the customer saw none.
 */
let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});

test('pressing the Pay button twice starts only one rent payment', async () => {
  const { person } = await openRent();
  const button = await payButton('Pay ₹ 18,212.40');
  // Both presses happen within one act on the same button element, before React has rendered the
  // page as busy. A disabled button alone therefore couldn't stop the second press.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  const orderNo = await gateway();
  // The body carries the rent without the fee, as a string. The backend adds the fee, which is why
  // the stored order has 18000 as rent and 18212.4 as total.
  expect(requests('createOrder').map(({ body }) => body)).toEqual([
    {
      service: 'RENT',
      id: 'l-1',
      amount: '18000',
      paymentConsent: true,
      saveCard: false,
      paymentToken: { tokenNumber: 'tn-asha-1' },
    },
  ]);
  const [rent] = rentsOf(person);
  expect([rent.landlordId, rent.rentAmount, rent.totalAmount]).toEqual(['l-1', 18000, 18212.4]);
  settleRent(orderNo, 'paid');
  await end('success');
  await screen.findByText('RentPaymentStatusScreen');
  // The error and event reports must contain neither the landlord's name nor the account number.
  expect(JSON.stringify(phone.reports)).not.toMatch(/Ravi|998877664321/);
});

test('if the customer changes the amount of a rent payment, the total includes the fee for the new amount', async () => {
  await openRent();
  await payButton('Pay ₹ 18,212.40');
  // Delays the fee for 5000 by 300 ms, so that it arrives after the fee for 6000 and could
  // overwrite it.
  mockNextResponse({ key: 'rentGetAmount', delayMs: 300 });
  type('5000');
  expect(screen.getByRole('button', { name: 'Pay' })).toBeDisabled();
  await waitFor(() => expect(requests('rentGetAmount')).toHaveLength(2));
  // Two digits are fewer than MIN_DIGITS, so "60" asks for no fee and is absent from the requests
  // below.
  type('60');
  type('6000');
  await payButton('Pay ₹ 6,070.80');
  // Waits longer than the delay of 300 ms, so the late answer for 5000 has arrived. The button
  // must still show the total for 6000.
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  screen.getByRole('button', { name: 'Pay ₹ 6,070.80' });
  expect(requests('rentGetAmount').map(({ body }) => body)).toEqual(
    ['18000', '5000', '6000'].map((amount) => ({ feeRequest: { service: 'RENT', id: 'l-1', amount } })),
  );
});

test('the fee of a rent payment is refetched when the customer returns to the app', async () => {
  await openRent();
  await payButton('Pay ₹ 18,212.40');
  // The second quote differs from the first, which makes the refetch visible: 18,000 + 300 + 54 =
  // 18,354.
  mockNextResponse({ key: 'rentGetAmount', status: 200, body: { fee: 300, gst: 54 } });
  await phone.send('appState', 'background');
  await phone.send('appState', 'active');
  await payButton('Pay ₹ 18,354.00');
});

/** Cancels the payment on the gateway's page and presses the Pay button again. */
async function cancelAndPressAgain() {
  settleRent(await gateway(), 'refused');
  await end('cancel');
  // Forgets the cancelled page, so that the next gateway() waits for a new one.
  mockView = undefined;
  await press('Pay ₹ 18,212.40');
}

test('a customer who has cancelled a rent payment can immediately start a new payment', async () => {
  await openRent();
  await press('Pay ₹ 18,212.40');
  await cancelAndPressAgain();
  await gateway();
  expect(told).toEqual([]);
  // A network error in the web view doesn't tell if money has moved, so it leads to the status
  // page and not back to the form.
  await act(async () =>
    mockView?.onError?.({ nativeEvent: { code: -2, description: 'No network' } } as never),
  );
  await screen.findByText('RentPaymentStatusScreen');
});

test('if a rent payment succeeds after the customer has left the page, a toast shows the result', async () => {
  const { person, navigation } = await openRent();
  await press('Pay ₹ 18,212.40');
  settleRent(await gateway(), 'paid');
  // Leaves the page without any result from the gateway. The payment must still be followed after
  // the form is gone.
  act(() => navigation.popToTop());
  await waitFor(() => expect(told).toEqual(['Your rent to Ravi Kumar, ₹ 18,212.40: paid']));
  // The balance must be refreshed too, because the payment has changed what the customer owes.
  await waitFor(() => expect(balances.getData()?.totalBalance).toBe(person.outstanding));
});

test('if the customer pays the rent in another app, the page with the payment status opens when they return', async () => {
  await openRent();
  await press('Pay ₹ 18,212.40');
  settleRent(await gateway(), 'paid');
  await act(async () => phone.send('appState', 'background'));
  await act(async () => phone.send('appState', 'active'));
  await screen.findByText('RentPaymentStatusScreen');
  // The status page already shows the result, so a toast would tell it twice.
  expect(told).toEqual([]);
});

// The address "cancel" doesn't prove that nothing was paid. In both cases the money has left the
// card, so the status from the backend decides which page opens.
test.each([
  ['the rent was paid', undefined],
  ['the landlord’s bank refused the transfer', { stage: 'TRANSFER', status: 'FAIL' }],
])('if the customer cancels a rent payment after %s, the status page opens', async (_, body) => {
  await openRent();
  await press('Pay ₹ 18,212.40');
  settleRent(await gateway(), 'paid');
  if (body) mockNextResponse({ key: 'rentPaymentStatus', status: 200, body });
  await end('cancel');
  await screen.findByText('RentPaymentStatusScreen');
});

/** Pays the rent in another app and returns with "Cancel", before the bank has confirmed the payment. */
async function payAndCancel(): Promise<string> {
  await press('Pay ₹ 18,212.40');
  const orderNo = await gateway();
  // The order stays unconfirmed, so the cancelled page leaves a payment behind whose result is
  // still open.
  settleRent(orderNo, 'waiting');
  await end('cancel');
  mockView = undefined;
  return orderNo;
}

test('if the customer waits until a pending rent payment succeeds, the page with the payment’s status opens automatically', async () => {
  await openRent();
  const orderNo = await payAndCancel();
  await press('Pay ₹ 18,212.40');
  await screen.findByText(/^Your rent to Ravi Kumar, ₹ 18,212.40/);
  await press('Wait');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 18,212.40' })).toBeEnabled());
  // Changing the amount during the wait must not detach the page from the first order, whose
  // success still opens the status page.
  type('6000');
  settleRent(orderNo, 'paid');
  await screen.findByText('RentPaymentStatusScreen');
  expect(requests('createOrder')).toHaveLength(1);
});

/** Pays the rent again, then the first payment succeeds. Returns the id of the second order. */
async function payAgain(): Promise<string> {
  const first = await payAndCancel();
  await press('Pay ₹ 18,212.40');
  await press('Pay again');
  const second = await gateway();
  // The first order succeeds while the gateway's page of the second is open. The toast says "the
  // earlier one", because both orders have the same landlord and total.
  settleRent(first, 'paid');
  const text = 'Your rent to Ravi Kumar, ₹ 18,212.40: the earlier one was successful.';
  await waitFor(() => expect(told).toEqual([text]));
  return second;
}

test('if the rent is already paid, the customer must confirm each further attempt to pay', async () => {
  await openRent();
  settleRent(await payAgain(), 'refused');
  await end('cancel');
  mockView = undefined;
  // The second payment hasn't been made yet, so the app asks about the first payment.
  await press('Pay ₹ 18,212.40');
  await screen.findByText('You have already made this payment');
  await press('Pay again');
  await gateway();
  // Counts the first payment, the refused second one and the confirmed third one.
  expect(requests('createOrder')).toHaveLength(3);
});

test('if the customer’s last rent payment is pending, the app warns them before they pay the rent again', async () => {
  await openRent();
  // Now the first order is paid and the second is pending. The question must be about the pending
  // one, so its title differs from the test above.
  settleRent(await payAgain(), 'waiting');
  await end('cancel');
  mockView = undefined;
  // Runs in real time, because the app has to load the list of payments, which also contains the first rent.
  timeScale.speed = 1;
  await press('Pay ₹ 18,212.40');
  await screen.findByText('Your earlier payment may be pending');
  await press('Pay again');
  await gateway();
  expect(requests('createOrder')).toHaveLength(3);
});

test('the warning about paying rent twice doesn’t appear if the second payment has a different amount', async () => {
  await openRent();
  const orderNo = await payAndCancel();
  type('6000');
  const button = await payButton('Pay ₹ 6,070.80');
  // The first order becomes paid just before the press. Its amount of 18,000 differs from 6,000,
  // so the new payment starts without a question and a toast reports the old one.
  settleRent(orderNo, 'paid');
  fireEvent.press(button);
  expect(await gateway()).not.toBe(orderNo);
  expect(told).toEqual(['Your rent to Ravi Kumar, ₹ 18,212.40: paid']);
});

test('even after a restart, the app asks for confirmation before the customer pays the same rent again', async () => {
  await openRent();
  await press('Pay ₹ 18,212.40');
  const orderNo = await gateway();
  // Unmounting and ending the session stand for the restart. The order is paid before the next
  // sign-in, so the page can't have seen the result while it was open.
  screen.unmount();
  endSession();
  settleRent(orderNo, 'paid');
  await openRent();
  await press('Pay ₹ 18,212.40');
  await screen.findByText('You have already made this payment');
  await press('Done');
  await press('Pay ₹ 18,212.40');
  // "Done" must not create an order, and the press after it must ask again. The one request is
  // from before the restart.
  expect(requests('createOrder')).toHaveLength(1);
  await press('Pay again');
  await gateway();
});

test.each([
  ['hasn’t been confirmed', 200, /^Your rent to Ravi Kumar, ₹ 18,212.40/],
  ['has had no status', 500, /^Your rent to Ravi Kumar/],
])(
  'the app asks for confirmation before another rent payment if the earlier payment %s for hours',
  async (_, status, name) => {
    const { person } = await openRent();
    Object.assign(rentsOf(person)[0], { way: 'waiting', paidAt: null });
    // Lets repeated requests for the status fail as well, because a single failure could be made
    // up for by a later request.
    if (status !== 200) mockNextResponse({ key: 'rentPaymentStatus', status, times: 99 });
    // Stores a pending payment that is three hours old, as if the app had been closed since then.
    // Without a status the dialog can't be expected to know the amount, so the second pattern
    // leaves it out.
    await pendingRents.add({ id: 'R-900', since: Date.now() - 3 * 60 * 60 * 1000, landlordId: 'l-1' });
    await press('Pay ₹ 18,212.40');
    await screen.findByText('Your earlier payment may be pending');
    screen.getByText(name);
  },
);

describe('a rent payment on another phone while the payment page is open', () => {
  // Runs in real time, so that a busy machine has enough time to load the list.
  beforeEach(() => {
    timeScale.speed = 1;
  });
  // Adds a copy of the newest rent to the front of the sandbox's list, without a request from this
  // phone. By default it is a payment made just now, and the argument overrides single fields.
  const payElsewhere = (rent: Partial<ReturnType<typeof rentsOf>[number]> = {}) => {
    const rents = rentsOf(personNamed('asha'));
    rents.unshift({ ...rents[0], orderNo: 'R-950', paidAt: Date.now(), way: 'paid', ...rent });
  };

  test('if the rent was already paid on another phone, every new attempt to pay the rent needs a confirmation', async () => {
    await openRent();
    const button = await payButton('Pay ₹ 18,212.40');
    // Six days are within the week that fetchSameRents looks back, so this payment still counts.
    payElsewhere({ paidAt: Date.now() - 6 * 24 * 60 * 60 * 1000 });
    fireEvent.press(button);
    await screen.findByText('You have already made this payment');
    await press('Done');
    await press('Pay ₹ 18,212.40');
    await press('Pay again');
    await cancelAndPressAgain();
    await screen.findByText('You have already made this payment');
    // The one order is the confirmed and then cancelled attempt. The last press has asked again
    // instead of creating another, so one confirmation doesn't cover later attempts.
    expect(requests('createOrder')).toHaveLength(1);
  });

  test('a rent payment needs a confirmation even if the backend leaves out the seconds of the earlier payment', async () => {
    await openRent();
    const button = await payButton('Pay ₹ 18,212.40');
    const now = new Date();
    // The date is an array without seconds. getMonth counts from 0, so 1 is added to get the
    // calendar month.
    const paidDate = [now.getFullYear(), now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes()];
    // The entry has no rent amount and no property. fetchSameRents treats a missing amount as
    // equal to the new one and a missing property as a match, so the customer is asked.
    const rent = {
      orderNo: 'R-950',
      stage: 'TRANSFER',
      status: 'SUCCESS',
      recipientName: 'Ravi Kumar',
      paidDate,
    };
    mockNextResponse({ key: 'rentPaymentHistory', status: 200, body: { rentsPaid: [rent] } });
    fireEvent.press(button);
    await screen.findByText('You have already made this payment');
  });

  // Each row breaks one condition of fetchSameRents. For example, eight days are more than the
  // week it looks back, and an order without a time of payment doesn't count at all.
  test.each([
    ['for another amount', { rentAmount: 6000 }],
    ['for another landlord', { recipientName: 'Meera Shah' }],
    ['a refunded payment', { way: 'returned' } as const],
    ['from last month', { paidAt: Date.now() - 8 * 24 * 60 * 60 * 1000 }],
    ['an unpaid order', { way: 'waiting', paidAt: null } as const],
  ])(
    'a rent payment needs no confirmation if the earlier payment on another phone is %s',
    async (_, rent) => {
      await openRent();
      const button = await payButton('Pay ₹ 18,212.40');
      payElsewhere(rent);
      fireEvent.press(button);
      await gateway();
    },
  );
});

// A refusal is a valid answer, so the form with its pay button stays. A lost response, or one
// without the gateway's page, makes the request fail and shows the error page with "Retry".
test.each([
  ['is refused', { status: 200, body: { orderNo: 'R-1', status: false } }, 'Pay ₹ 18,212.40'],
  ['gets no response', { isLost: true }, 'Retry'],
  ['has no payment page', { status: 200, body: { orderNo: 'R-1', status: true } }, 'Retry'],
])(
  'if the order for a rent payment %s, nothing is charged and the customer can try again',
  async (_, answer, button) => {
    await openRent();
    mockNextResponse({ key: 'createOrder', ...answer });
    await press('Pay ₹ 18,212.40');
    await waitFor(() => expect(requests('createOrder')).toHaveLength(1));
    await press(button);
    await press('Pay ₹ 18,212.40');
    await gateway();
  },
);

test('if the card is locked, the rent payment page asks the customer to unlock it', async () => {
  const { person } = await openRent();
  // Locks the cards after the page has loaded, so the lock must be noticed when the button is
  // pressed. No gateway page may open.
  for (const card of person.cards) card.cardStatus = 'SUSPENDED';
  await press('Pay ₹ 18,212.40');
  await waitFor(() => expect(told).toEqual(['Your card is locked. Unlock it in the app and try again.']));
  expect(mockView).toBeUndefined();
});

test('if the limits for rent payments can’t be loaded, the page shows an error and the pay button is disabled', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'rentFeature', status: 500 });
  // The balance fails too, which shows that an unknown balance doesn't keep the button disabled
  // once the limits have been loaded.
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  renderScreen(RentAmountConfirmation, { id: 'l-1' }, ['RentDashboard']);
  await screen.findByText('We couldn’t load the limits for rent payments.');
  // The total is shown although the limits are missing, because unknown limits raise no fault and
  // the fee is still fetched. Paying has to wait for them.
  expect(await payButton('Pay ₹ 18,212.40')).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 18,212.40' })).toBeEnabled());
});

test('a rent can only be paid if the card’s available balance covers the rent and the fee', async () => {
  await signInAs('asha');
  const known = { creditLimit: 150_000, totalBalance: 131_900, rewardPointsBalance: 0 };
  // The balance lies between the rent and the total: 18,000 < 18,100 < 18,212.40. The rent alone
  // would pass, so the error must come from the fee.
  mockNextResponse({ key: 'balanceDetails', status: 200, body: { ...known, availableBalance: 18_100 } });
  renderScreen(RentAmountConfirmation, { id: 'l-1' }, ['RentDashboard']);
  await screen.findByText('The rent and the fee are more than your available balance');
  expect(screen.getByRole('button', { name: 'Pay ₹ 18,212.40' })).toBeDisabled();
});

test('if rent payments are locked, the page says so and the pay button is disabled', async () => {
  const person = await signInAs('pooja');
  // Gives this customer another customer's landlords, so that the id "l-1" is found and the form
  // opens instead of the dashboard.
  landlordsOf(person).push(...landlordsOf(personNamed('asha')));
  renderScreen(RentAmountConfirmation, { id: 'l-1' }, ['RentDashboard']);
  await screen.findByText('This feature is disabled for now');
  // Matches any text that starts with "Pay", because a locked form asks for no fee and its button
  // shows no total.
  expect(screen.getByRole('button', { name: /^Pay/ })).toBeDisabled();
});

test.each([
  ['missing', undefined],
  ['unknown', 'l-99'],
])('if the landlord’s id is %s, the rent payment page opens the rent dashboard', async (_, id) => {
  await signInAs('asha');
  renderScreen(RentAmountConfirmation, { id }, ['RentDashboard']);
  await screen.findByText('RentDashboard');
  // Without a landlord the form is never rendered, so no fee may be requested.
  expect(requests('rentGetAmount')).toHaveLength(0);
});

/**
 * Each amount is 0.01 beyond a limit. 100000.01 exceeds the balance of 50000 as well, so the rent
 * limit must be checked before the balance.
 */
const bounds = { minAmount: 1000, rentLimit: 100000, available: 50000 };
test.each([
  ['999.99', 'Minimum eligible amt is ₹ 1,000'],
  ['100000.01', 'Max eligible amt is ₹ 1,00,000'],
  ['50000.01', 'Entered amount is greater than available balance'],
])('typing the rent "%s" shows the error "%s"', (typed, error) =>
  expect(rentErrorOf(readRent(typed), bounds)).toBe(error),
);

// The limits themselves are allowed: 1000 equals the minimum and 50000 equals the balance. A comma
// between the digits is accepted.
test.each(['1000', '18,000.50', '50000'])('typing the rent "%s" shows no error', (typed) =>
  expect(rentErrorOf(readRent(typed), bounds)).toBeNull(),
);

// Number() would read "1e4" as 10000, "0x10" as 16 and an empty text as 0, so readRent has to be
// stricter. "10.555" has more than two decimals.
test.each(['1e4', 'abc', '', '-5', '10.555', '0x10'])(
  'the text "%s" isn’t accepted as a rent amount',
  (typed) => expect(readRent(typed)).toBeNaN(),
);
