/*
 * Tests the bill payment page from a fetched bill to the dialog after the payment, against the
 * sandbox backend. `open` signs in, fetches a bill and renders the page, `pay` presses buttons
 * until the mocked WebView has a source, and `end` plays the gateway's return to the app. The
 * tests steer the backend with `mockNextResponse` and `settleOrder`, then check the screen and the
 * stored orders. The helpers share `mockView`, which `open` clears so that an earlier payment
 * can't satisfy the wait in `pay`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { settings } from '../../../core/settings';
import { toast } from '../../../platform/toast';
import { type OrderWay, ordersOf, settleOrder } from '../../../sandbox/answers/storeOrders';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { recentBills } from '../../../shared/bills/pastBills';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import { fetchBill } from '../bbps/fetchBill';
import { startBill } from '../bbps/useBBPSStore';
import BBPSPayment from './BBPSPayment';

type ViewProps = import('react-native-webview').WebViewProps;
/**
 * Props of the last rendered WebView, through which the tests call its callbacks. The name must
 * begin with `mock`, because Jest lifts `jest.mock` to the top of the file and lets its factory
 * use outer variables only with that prefix.
 */
let mockView: ViewProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: ViewProps) => {
    mockView = props;
    return null;
  },
}));

/**
 * Throws unless exactly one button has this name, so each press also checks the total in the
 * button's text.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

let opened: ReturnType<typeof renderScreen>;
/**
 * Kept apart from `open`, so that a test can unmount the page and render it again without signing
 * in anew.
 */
function openBill() {
  opened = renderScreen(BBPSPayment, undefined, ['BBPSEntry', 'OrderHistory', 'VoucherOrderDetails']);
}

async function open() {
  const person = await signInAs('asha');
  mockView = undefined;
  startBill({
    subCategory: 'ELECTRICITY',
    customerDataPayload: { billerId: 'bl-hill', billerName: 'Hill Power' },
    billPayload: { 'Consumer Number': '123456789012' },
  });
  // Must finish before the page is rendered, because the page redirects to `BBPSEntry` if it has
  // no bill to show.
  await fetchBill();
  openBill();
  return person;
}

/** Presses the buttons and waits for the payment gateway's page. */
async function pay(...buttons: string[]) {
  await screen.findByText(/By proceeding/);
  // The platform fee loads after the page and changes the total, so the button with the final name
  // appears late.
  await waitFor(() => expect(screen.getByRole('button', { name: buttons[0] })).toBeEnabled());
  // Passing the same name twice imitates a double tap: inside one `act`, the second press comes
  // before React has applied the updates of the first.
  await act(async () => {
    for (const button of buttons) press(button);
  });
  await waitFor(() => expect(mockView?.source).toBeDefined());
}
/**
 * Sends the WebView's navigation callback a URL whose last part is the result. This tells only how
 * the gateway's page ended; the order's real status is set with `settleOrder`.
 */
const end = (result: 'success' | 'fail' | 'cancel') =>
  act(async () =>
    mockView?.onNavigationStateChange?.({ url: `${settings.paymentsUrl}/arborpay/${result}` } as never),
  );

test('the "Pay" button pays the bill that the page shows, even if the customer has looked at another bill in between', async () => {
  const person = await open();
  // Loads the past bills beforehand, so that the check near the end proves an update of data that
  // was already there.
  await recentBills(undefined).ensureData();
  await screen.findByText('Consumer Number: 123456789012');
  // 99 is below the minimum of 250, so the page must name the minimum.
  fireEvent.changeText(screen.getByLabelText('Amount'), '99');
  screen.getByText('Minimum amount required is ₹250');
  typeKeys('Amount', '500.00');
  // The button is disabled until the platform fee is loaded.
  expect(screen.getByRole('button', { name: 'Pay ₹ 500.00' })).toBeDisabled();
  // Another bill can be started while the page is open, for example by a push notification.
  act(() => startBill({ subCategory: 'GAS' }));
  // 500 plus the fee of 3.54 gives 503.54. The button is pressed twice, but the list of orders
  // below must hold just one.
  await pay('Pay ₹ 503.54', 'Pay ₹ 503.54');
  // The typed '500.00' is requested as '500', without its trailing zeros.
  expect(requests('getBillPlatformFee').at(-1)?.body).toMatchObject({ amount: '500' });
  const orders = ordersOf(person);
  // The outer `amount` is what the customer typed, without the fee, while the bill inside keeps
  // the biller's 250.00. The subcategory must still be ELECTRICITY, although GAS was started in
  // between.
  expect(orders.map(({ body }) => body)).toEqual([
    {
      service: 'BILL',
      amount: '500',
      category: 'BBPS',
      subCategory: 'ELECTRICITY',
      transactionLimit: 0,
      paymentConsent: true,
      saveCard: false,
      paymentToken: { tokenNumber: 'tn-asha-1' },
      deviceDetails: { mac: expect.any(String) },
      bbps: {
        bill: {
          subCategory: 'ELECTRICITY',
          amount: '250.00',
          billerId: 'bl-hill',
          billerName: 'Hill Power',
          fetchRef: 'f-bl-hill-123456789012',
          customerParams: { 'Consumer Number': '123456789012' },
        },
      },
    },
  ]);
  settleOrder(orders[0].orderNo, 'paid');
  await end('success');
  await screen.findByText('Bill paid');
  // The list of past bills is updated after the customer has left the page.
  await waitFor(() =>
    expect(recentBills(undefined).getData()?.[0]).toMatchObject({ orderNo: orders[0].orderNo }),
  );
  press('Close');
  // The payment page must be closed, because its pay button would charge the customer again.
  await screen.findByText('BBPSEntry');
  expect(screen.queryByText('Pay Bill')).toBeNull();
});

// Each row holds the gateway's result, the order's status, the expected text and whether closing
// the dialog leaves the payment page. The status outweighs the result: 'cancel' with a paid order
// shows "Bill paid", and 'success' with an open order is only pending. The customer stays on the
// page just in the rows where the order has failed, and can try again there.
test.each<['success' | 'fail' | 'cancel', OrderWay, string, isLeft: boolean]>([
  ['success', 'open', 'Payment pending', true],
  ['fail', 'failed', 'Payment failed', false],
  ['cancel', 'failed', 'Nothing was paid.', false],
  // The customer has left for a UPI app and hasn't come back yet.
  ['cancel', 'paid', 'Bill paid', true],
])(
  'if a bill payment ends with "%s" on the payment gateway’s page and has the status "%s" in the backend, the dialog shows "%s"',
  async (result, way, text, isLeft) => {
    const person = await open();
    await pay('Pay ₹ 253.54');
    // Comes before `end`, so that the backend already has this status when the gateway's page
    // closes.
    settleOrder(ordersOf(person)[0].orderNo, way);
    await end(result);
    await screen.findByText(text);
    press('Close');
    // Lets pending updates finish. Otherwise a page that closes late would go unnoticed in the
    // rows where it must stay.
    await act(async () => {});
    expect(screen.queryByText('Pay Bill') === null).toBe(isLeft);
  },
);

test('the bill payment page closes if the bill was paid in another app meanwhile', async () => {
  await open();
  await screen.findByText(/By proceeding/);
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  // Leaving the app and returning makes the page fetch the bill again.
  const comeBack = async () => {
    await act(async () => phone.send('appState', 'background'));
    await act(async () => phone.send('appState', 'active'));
  };
  await comeBack();
  // The refetched bill is unchanged, so the customer can still pay it.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 503.54' })).toBeEnabled());
  // Plays a request without an answer. That says nothing about the bill, so the page must stay
  // open and payable.
  mockNextResponse({ key: 'fetchBill', status: 0 });
  await comeBack();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 503.54' })).toBeEnabled());
  // Here the biller does answer, but has no bill to pay any more, so the page closes.
  mockNextResponse({ key: 'fetchBill', status: 200, body: { billFetchUnsuccessful: true } });
  await comeBack();
  await screen.findByText('BBPSEntry');
  // One fetch by `open` and one for each of the three returns.
  expect(requests('fetchBill')).toHaveLength(4);
});

test('while a bill is refetched, the pay button is disabled for a few seconds at most', async () => {
  timeScale.speed = 50;
  await open();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeEnabled());
  const body = { billFetchUnsuccessful: true };
  mockNextResponse({ key: 'fetchBill', status: 200, body, delayMs: 800 });
  await act(async () => phone.send('appState', 'background'));
  await act(async () => phone.send('appState', 'active'));
  expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeDisabled();
  // The button must come back while the page is still open, which shows that it doesn't wait for
  // the slow answer.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeEnabled(), {
    timeout: 500,
  });
  // The late answer still counts: it closes the page although the button was already enabled.
  await screen.findByText('BBPSEntry');
});

describe('refetching the bill right before the payment', () => {
  beforeEach(() => {
    timeScale.speed = 5;
  });
  // Tells which fetch an order is based on, because each mocked answer carries its own reference.
  const fetchRefs = (person: Person) =>
    ordersOf(person).map(({ body }) => stringAt('bbps.bill.fetchRef', body));
  // Prepares the answer to the next fetch. `more` is spread last, so it can add a delay or replace
  // a default.
  const says = (amount: string, fetchRef: string, more?: object) => {
    const billFetchInfo = { amount, fetchRef, billerId: 'bl-hill' };
    mockNextResponse({ key: 'fetchBill', status: 200, body: { billFetchInfo }, ...more });
  };

  test('the bill payment page closes if the bill was already paid on another phone', async () => {
    const person = await open();
    await screen.findByText(/By proceeding/);
    // Set only after `open` has fetched the bill, so this answer goes to the fetch that the press
    // triggers.
    mockNextResponse({ key: 'fetchBill', status: 200, body: { billFetchUnsuccessful: true } });
    press('Pay ₹ 253.54');
    await screen.findByText('BBPSEntry');
    expect(ordersOf(person)).toEqual([]);
  });

  test('if the amount of a bill has changed, the customer sees the new amount before they can pay', async () => {
    const person = await open();
    await screen.findByText(/By proceeding/);
    says('320.00', 'f-2');
    press('Pay ₹ 253.54');
    // 320.00 plus the fee of 3.54. The press has updated the page instead of creating an order.
    await screen.findByRole('button', { name: 'Pay ₹ 323.54' });
    expect(ordersOf(person)).toEqual([]);
    // '320' and '320.00' are the same amount, so this press pays at once, with the reference of
    // the newest fetch.
    says('320', 'f-3');
    await pay('Pay ₹ 323.54');
    expect(fetchRefs(person)).toEqual(['f-3']);
  });

  test('if the bill changes while the customer pays a part of it, the app pays the typed amount only if it is lower than the new bill', async () => {
    const person = await open();
    const owes = (amount: string, fetchRef: string) =>
      mockNextResponse({
        key: 'fetchBill',
        status: 200,
        body: { billFetchInfo: { amount, fetchRef }, amountExactness: 'EXACT_AND_BELOW' },
      });
    owes('640.00', 'f-1');
    // Replaces the bill on the open page with one of 640 that may be paid in part, which makes 300
    // a valid amount.
    await act(fetchBill);
    typeKeys('Amount', '300.00');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 303.54' })).toBeEnabled());
    // The typed 300 is more than the new 200, so nothing is paid and the page shows 200 plus the
    // fee.
    owes('200.00', 'f-2');
    press('Pay ₹ 303.54');
    await screen.findByRole('button', { name: 'Pay ₹ 203.54' });
    expect(ordersOf(person)).toEqual([]);
    typeKeys('Amount', '150.00');
    // 150 is still below the new 215, so the payment goes on with the typed amount and the newest
    // reference.
    owes('215.00', 'f-3');
    await pay('Pay ₹ 153.54');
    expect(ordersOf(person).map(({ body }) => body)).toMatchObject([{ amount: '150' }]);
    expect(fetchRefs(person)).toEqual(['f-3']);
  });

  test('if refetching a bill takes too long, the customer can still pay the amount that is already on the screen', async () => {
    const person = await open();
    // This answer comes after the short wait is over, so the order keeps the reference that `open`
    // fetched.
    says('180.00', 'f-2', { delayMs: 1500 });
    await pay('Pay ₹ 253.54');
    expect(fetchRefs(person)).toEqual(['f-bl-hill-123456789012']);
  });

  test('if the payment page has been open for a while, paying waits longer for the biller, but only once', async () => {
    const person = await open();
    await screen.findByText(/By proceeding/);
    // Lets the bill on the screen grow older than a minute. A delay of 1500 is too long for a
    // fresh bill, as the test above shows, but now the press waits for the answer and finds the
    // new 180.
    await act(() => sleep(61_000));
    says('180.00', 'f-2', { delayMs: 1500 });
    press('Pay ₹ 253.54');
    await screen.findByRole('button', { name: 'Pay ₹ 183.54' });
    expect(ordersOf(person)).toEqual([]);
    // The bill has just been refetched, so the short wait applies again: 150 comes too late and
    // the order is based on 'f-2'.
    says('150.00', 'f-3', { delayMs: 1500 });
    await pay('Pay ₹ 183.54');
    expect(fetchRefs(person)).toEqual(['f-2']);
  });

  test('if the phone was offline when the customer came back from another app, paying waits longer for the biller', async () => {
    const person = await open();
    await screen.findByText(/By proceeding/);
    // The refetch on return fails, so the app can't know what happened to the bill in the
    // meantime.
    mockNextResponse({ key: 'fetchBill', status: 0 });
    await act(async () => phone.send('appState', 'background'));
    await act(async () => phone.send('appState', 'active'));
    await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeEnabled());
    // The customer has paid the bill at a counter.
    const body = { billFetchUnsuccessful: true };
    // Slow, but the press must wait for it: with the short wait, the app would pay a bill that is
    // already settled.
    mockNextResponse({ key: 'fetchBill', status: 200, body, delayMs: 1000 });
    press('Pay ₹ 253.54');
    await screen.findByText('BBPSEntry');
    expect(ordersOf(person)).toEqual([]);
  });

  test('a bill isn’t paid if the customer leaves the page while the app checks the amount again', async () => {
    const person = await open();
    await screen.findByText(/By proceeding/);
    says('250.00', 'f-2', { delayMs: 100 });
    press('Pay ₹ 253.54');
    // One fetch by `open` and one by the press, so the check is under way when the customer
    // leaves.
    await waitFor(() => expect(requests('fetchBill')).toHaveLength(2));
    act(() => opened.navigation.navigate('OrderHistory'));
    // Lasts longer than the answer's delay of 100, so an order created by the late answer would be
    // noticed.
    await act(() => sleep(300));
    expect(ordersOf(person)).toEqual([]);
  });

  test('if the customer has just paid a bill, the app asks for confirmation before the same bill is paid again', async () => {
    const person = await open();
    await pay('Pay ₹ 253.54');
    screen.unmount();
    const [{ orderNo }] = ordersOf(person);
    await fetchBill();
    // Settled after the page was unmounted, so no dialog has told the customer the result. The
    // reopened page does so with a toast.
    settleOrder(orderNo, 'paid');
    openBill();
    const say = jest.spyOn(toast, 'show');
    await waitFor(() => expect(say.mock.calls).toEqual([['₹ 250 for Hill Power: paid', 'long']]));
    press('Pay ₹ 253.54');
    await screen.findByText('You have already made this payment');
    screen.getByText('₹ 250 for Hill Power');
    // Ends the question without paying: the button works again, and there is still one order and
    // one toast.
    press('Done');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeEnabled());
    expect(ordersOf(person)).toHaveLength(1);
    expect(say).toHaveBeenCalledTimes(1);
  });
});

test('a bill that was paid with a platform fee on another phone needs a confirmation before it is paid again', async () => {
  await open();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay ₹ 253.54' })).toBeEnabled());
  // The net amount is the bill's 250 plus the fee of 3.54, so a comparison with the bare bill
  // amount would miss this order. The subcategory and the identifier are those of the open bill.
  const order = {
    orderNo: 'ORD-950',
    stage: 'PURCHASED',
    status: 'PENDING',
    netAmount: 253.54,
    createdAt: Date.now() - 60 * 60 * 1000,
    billHistoryDetails: { subCategory: 'ELECTRICITY', identifier: '123456789012' },
  };
  mockNextResponse({ key: 'getOrderList', status: 200, body: { orderList: [order] } });
  press('Pay ₹ 253.54');
  await screen.findByText('You have already made this payment');
});

test('if the backend refuses to start a bill payment, the app shows the backend’s reason', async () => {
  await open();
  await screen.findByText(/By proceeding/);
  // The refusal has HTTP status 200 and is marked only by `status: false` in the body, so the app
  // must look there to find the reason.
  mockNextResponse({
    key: 'createOrder',
    status: 200,
    body: { status: false, message: 'Your card is locked.' },
  });
  press('Pay ₹ 253.54');
  await screen.findByText('Your card is locked.');
  press('Close');
  // Without an answer there is no reason to show, so a general text appears. This also proves that
  // the button works again after the refusal.
  mockNextResponse({ key: 'createOrder', status: 0 });
  press('Pay ₹ 253.54');
  await screen.findByText(/We couldn’t start your payment/);
});

test('if the connection breaks on the payment gateway’s page, the bill payment is shown as pending, because the customer may have paid', async () => {
  const person = await open();
  await pay('Pay ₹ 253.54');
  await act(async () =>
    mockView?.onError?.({
      nativeEvent: { code: -2, description: 'Lost', url: 'https://bank.example' },
    } as never),
  );
  await screen.findByText('Payment pending');
  // Settled while the pending dialog is open. The text must change without a press, so the app has
  // to ask for the status again by itself.
  settleOrder(ordersOf(person)[0].orderNo, 'paid');
  await screen.findByText('Bill paid');
});
