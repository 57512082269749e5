/*
 * Tests store payments from `initFlow` to the reported result, with a fake web view and a sandbox
 * backend. Most tests call `start`, wait for the gateway's page with `gateway`, set the order's
 * real status with `settleOrder` and then redirect the page with `end`. `settleOrder` has to come
 * before `end`, because the end of the page makes the app ask for the order's status. The results
 * collect in `told`, which the tests compare with the sandbox's orders and requests. `mockView`
 * and `timeScale` are shared by the tests, so their values carry over until something resets them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { timeScale } from '../../../core/requests/timing';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { settings } from '../../../core/settings';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { earlierOrders } from '../../../sandbox/answers/earlierOrders';
import { type OrderWay, ordersOf, settleOrder } from '../../../sandbox/answers/storeOrders';
import { paidBill } from '../../../sandbox/records/billers';
import { billOrder, DAY, giftCardOrder, type OrderRecord, type Step } from '../../../sandbox/records/order';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import { balances } from '../../cardBill/balances';
import { storeOrders } from '../../orders/orderLists';
import { pointsBalance } from '../../rewards/points/pointsBalance';
import { closesAfter } from '../../upi/payment/getWayBack';
import { pointsOffer } from '../points/pointsOffer';
import { InAppPayment, type InAppPaymentHandle } from './InAppPayment';
import type { PaymentCompletionResult, PaymentFlowOptions } from './PaymentFlow';

type ViewProps = import('react-native-webview').WebViewProps;
/**
 * Props of the web view's latest render, through which tests trigger page events. The name has to
 * start with `mock`: Jest moves `jest.mock` above the imports and lets its factory use outside
 * variables only with this prefix. The value survives unmounting, so an old page still looks open
 * until a test resets it.
 */
let mockView: ViewProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: ViewProps) => {
    mockView = props;
    return null;
  },
}));

/**
 * The `CHECKOUT` step makes the payment stop at the checkout, where the customer can select reward
 * points and has to press "Buy".
 */
const giftCard = {
  flowType: 'PAYMENT',
  service: 'VOUCHER',
  sequence: ['CHECKOUT'],
  itemNo: '101',
  amount: 2000,
  paymentConsent: true,
  rewardPoints: 40,
  customerRecipient: { name: 'Ravi' },
} satisfies PaymentFlowOptions;
/**
 * Without a sequence, the payment goes on to the gateway without a press on "Buy". Tests that
 * aren't about the checkout start here.
 */
const atOnce = { ...giftCard, sequence: undefined };

const say = jest.spyOn(toast, 'show');
// Forgets the calls of earlier tests but keeps the spy. Otherwise a check that no toast was shown
// could fail because of another test's toast.
beforeEach(() => say.mockClear());

/**
 * Renders a page with a header and, beside it, the payment component, as a store page would use
 * it. `told` gets an entry for each call of the completion handler, so its length also shows
 * whether a payment was reported twice.
 */
async function openHost(name = 'asha') {
  const person = await signInAs(name);
  mockView = undefined;
  const told: PaymentCompletionResult[] = [];
  const payment: { current: InAppPaymentHandle | null } = { current: null };
  const page = renderScreen(() => (
    <>
      <Screen navigation={useNavigation()}>
        <CommonHeader text="Gift card" />
      </Screen>
      <InAppPayment ref={payment} onCompletionHandler={(result) => told.push(result)} />
    </>
  ));
  // `void` drops the return value of `initFlow`, so `act` doesn't wait for the payment to finish.
  // The test needs this to press buttons and redirect the page while the payment is still running.
  const start = (options: PaymentFlowOptions) => act(async () => void payment.current?.initFlow(options));
  return { ...page, person, told, start };
}

/**
 * Waits until the web view has a source. The source of an earlier page counts too, so before a
 * second payment a test has to reset `mockView` or wait for something else.
 */
const gateway = () => waitFor(() => expect(mockView?.source).toBeDefined());
const visit = (url: string) => act(async () => mockView?.onNavigationStateChange?.({ url } as never));
/**
 * The address has to equal the whole result URL, including the gateway's name. An order without a
 * gateway payment ends at a URL with another name, so its test calls `visit` directly.
 */
const end = (way: 'success' | 'fail' | 'cancel') => visit(`${settings.paymentsUrl}/arborpay/${way}`);

test('if the customer presses the buy button twice, the app creates only one order', async () => {
  const { told, start, person, pressBack } = await openHost();
  // Loads both balances before the purchase, which keeps their requests out of the list compared
  // below. The checks at the end then show that the payment has refreshed data that was already
  // loaded.
  await Promise.all([balances.ensureData(), pointsBalance.ensureData()]);
  // The page's data still contains the order number of an earlier purchase.
  await start({ ...giftCard, orderNo: 'ORD-1', id: 'ORD-1' });
  fireEvent.press(await screen.findByRole('checkbox', { name: /800 Reward Points/ }));
  // Four points are worth ₹ 1, so 800 points take ₹ 200 off the price of ₹ 2,000 and leave ₹
  // 1,800.
  const buy = await screen.findByRole('button', { name: 'Buy For ₹ 1,800.00' });
  const before = requests().length;
  // Both presses share one `act`, so React doesn't render between them. A button that is disabled
  // by the next render would still accept the second press, so the payment itself has to ignore
  // it.
  await act(async () => {
    fireEvent.press(buy);
    fireEvent.press(buy);
  });
  // A third attempt, this time through `initFlow`, while the first payment is still running. It
  // must not send an order either.
  await start(atOnce);
  await gateway();
  expect(
    requests()
      .slice(before)
      .map(({ key }) => key),
    // The first list may contain a duplicate. The second list is needed if the response to the order gets lost.
  ).toEqual(['getOrderList', 'getOrderList', 'createOrder']);
  expect(GLOBAL_DATA.isInAppPayment).toBe(true);
  expect(pressBack()).toBe(true);
  const [order] = ordersOf(person);
  // The app sends the service `VOUCHER` as `STORE` and leaves out the options that only control
  // the flow. The old `orderNo` and `id` must not be in the body, or the new purchase would carry
  // the number of an earlier one.
  expect(order.body).toEqual({
    service: 'STORE',
    itemNo: '101',
    amount: 2000,
    paymentConsent: true,
    rewardPoints: 40,
    customerRecipient: { name: 'Ravi' },
    emiVisible: false,
    payWithRewardPoints: 800,
    saveCard: false,
    paymentToken: { tokenNumber: 'tn-asha-1' },
  });

  settleOrder(order.orderNo, 'paid');
  // Other pages of the gateway don't end the payment, even if their query string contains the result URL.
  await visit('https://bank.example/code');
  await visit(`https://bank.example/?back=${settings.paymentsUrl}/arborpay/success`);
  expect(requests('getOrderDetails')).toHaveLength(0);
  // The gateway may report the same redirect twice. `GatewayPage` passes on the first end and
  // ignores later ones, so `told` must keep a single entry.
  await end('success');
  await end('success');
  await waitFor(() => expect(told).toHaveLength(1));
  expect(told[0]).toMatchObject({
    stage: 'PURCHASED',
    status: 'SUCCESS',
    orderNo: order.orderNo,
    netAmount: 1800,
  });
  expect(requests('createOrder')).toHaveLength(1);
  expect(requests('getOrderDetails')[0].query).toEqual({ orderNo: order.orderNo, service: 'STORE' });
  // The flag is reset when `GatewayPage` unmounts, so this also shows that the page has gone.
  expect(GLOBAL_DATA.isInAppPayment).toBe(false);
  await waitFor(() => expect(balances.getData()?.totalBalance).toBe(person.outstanding));
  await waitFor(() => expect(pointsBalance.getData()?.rewardPointsBalance).toBe(person.rewardPoints));
  expect(storeOrders.known().isOld).toBe(true);
  // The payment view is closed, so the page handles the back button again.
  expect(pressBack()).toBe(false);
});

// The first column is what the gateway's page claims, the second what the backend knows. Where
// they disagree, the backend decides: "fail" with a paid order still gives `SUCCESS`, and
// "success" with an open order gives `PENDING`.
test.each<[end: 'success' | 'fail' | 'cancel', way: OrderWay, told: object]>([
  ['success', 'open', { stage: 'INITIATE', status: 'PENDING' }],
  ['fail', 'failed', { stage: 'INITIATE', status: 'FAIL' }],
  // The gateway may redirect to "fail" although the money has arrived.
  ['fail', 'paid', { stage: 'PURCHASED', status: 'SUCCESS' }],
  ['success', 'refunded', { stage: 'REFUND', status: 'PENDING' }],
  // The customer paid in a UPI app, then returned and pressed "Cancel".
  ['cancel', 'paid', { stage: 'PURCHASED', status: 'SUCCESS' }],
  ['cancel', 'waiting', { stage: 'INITIATE', status: 'PENDING' }],
])(
  'if the payment gateway’s page ends with "%s", the payment result is the order status from the backend: %s',
  async (how, way, expected) => {
    const { told, start, person } = await openHost();
    await start(atOnce);
    await gateway();
    settleOrder(ordersOf(person)[0].orderNo, way);
    await end(how);
    // For arrays, `toMatchObject` also compares the length, so this fails if the payment is
    // reported twice.
    await waitFor(() => expect(told).toMatchObject([expected]));
  },
);

test('a customer who has cancelled a store payment can place a new order', async () => {
  const { told, start, person } = await openHost();
  await start(atOnce);
  await gateway();
  // The cancellation counts because the backend has given up the order too. With an order that is
  // still waiting, the same "cancel" gives `PENDING`, as in the table above.
  settleOrder(ordersOf(person)[0].orderNo, 'failed');
  await end('cancel');
  await waitFor(() => expect(told).toEqual([{ status: 'CANCEL' }]));

  await start({ ...atOnce, amount: 500 });
  // Waits for the second order instead of calling `gateway`, which would return at once because
  // `mockView` still holds the first page.
  await waitFor(() => expect(ordersOf(person)).toHaveLength(2));
  const [, second] = ordersOf(person);
  settleOrder(second.orderNo, 'paid');
  await end('success');
  await waitFor(() => expect(told[1]).toMatchObject({ orderNo: second.orderNo, netAmount: 500 }));
});

test('a store payment returns "PENDING" if the order’s status can’t be loaded', async () => {
  const { told, start, person } = await openHost();
  // The first answer arrives but contains no status, and the next 20 requests get no response.
  // Neither may count as a failed payment, because the customer may have paid.
  mockNextResponse({ key: 'getOrderDetails', status: 200, body: {} });
  mockNextResponse({ key: 'getOrderDetails', status: 0, times: 20 });
  await start(atOnce);
  await gateway();
  await end('success');
  await waitFor(() => expect(told).toHaveLength(1));
  // With no status from the backend, the result is built from what the app already knows: the
  // order number and the price of ₹ 2,000.
  expect(told[0]).toEqual({
    status: 'PENDING',
    stage: 'INITIATE',
    orderNo: ordersOf(person)[0].orderNo,
    netAmount: 2000,
    createdAt: expect.any(Number),
  });
  // One empty answer and at least seven failed requests show that the app keeps asking for a while
  // before it settles for "PENDING".
  expect(requests('getOrderDetails').length).toBeGreaterThan(7);
});

/**
 * The backend refuses an order with HTTP status 200 and `status: false`, so the HTTP status alone
 * doesn't show whether an order was accepted.
 */
const refused = { status: false, message: 'Your daily limit is used up' };
const apiError = (errorCode: string, errorMessage: unknown) => ({
  errorType: 'API_ERROR',
  data: { errorCode, errorMessage },
});
/**
 * Result for an order that may or may not exist. It has no error code, because the app can't say
 * that the order failed.
 */
const unknown = { errorType: 'WEB_LOAD_ERROR' };
// Columns: the case, the response to `createOrder`, additional options and the expected result. A
// lost response is an ordinary error without points, but leaves the result unknown with points. A
// response with status 500 is an error even with points.
test.each<[string, object, object, object]>([
  ['refused', { status: 200, body: refused }, {}, apiError('VelocityDeclined', refused.message)],
  ['invalid', { status: 422 }, {}, apiError('ValidatorFailed', expect.stringContaining('422'))],
  ['sent without getting a response', { isLost: true }, {}, apiError('Catch', expect.any(String))],
  [
    'created with an unknown `key` in the response',
    { status: 200, body: { status: true, key: 'fax', orderNo: '1' } },
    {},
    apiError('FormatterFailed', 'Invalid key -> fax'),
  ],
  // Reward points are deducted when the order is created, money only on the gateway's page.
  ['paid with points and gets no response', { isLost: true }, { payWithRewardPoints: 800 }, unknown],
  [
    'paid with points and fails in the backend',
    { status: 500 },
    { payWithRewardPoints: 800 },
    apiError('ValidatorFailed', expect.stringContaining('500')),
  ],
  [
    'paid with points and refused',
    { status: 200, body: refused },
    { payWithRewardPoints: 800 },
    apiError('VelocityDeclined', refused.message),
  ],
])('if a store order is %s, the payment ends with an error', async (_, answer, more, expected) => {
  const { told, start } = await openHost();
  mockNextResponse({ key: 'createOrder', ...answer });
  await start({ ...atOnce, ...more });
  await waitFor(() => expect(told).toMatchObject([expected]));
});

// Each row replaces one value of a valid gift card, so the message can only come from that value.
// An empty service counts as missing, while an unknown one is named in the message.
test.each<[string, object, string]>([
  ['a missing flow type', { flowType: undefined }, 'flowType not provided'],
  ['an unknown flow type', { flowType: 'GIFT' }, 'invalid flowType -> GIFT provided'],
  ['a sequence that isn’t a list', { sequence: 'CHECKOUT' }, 'Invalid Sequence'],
  ['an unknown step', { sequence: ['QUIZ'] }, 'Invalid sequenceType -> QUIZ provided'],
  ['a missing service', { service: '' }, 'service not provided'],
  ['an unknown service', { service: 'LOTTERY' }, 'Invalid service -> LOTTERY provided'],
  ['an invalid price', { amount: 'free' }, 'Insufficient data - required amount'],
])(
  'starting a store payment with %s creates no order and returns an error message',
  async (_, wrong, errorMessage) => {
    const { told, start } = await openHost();
    await start({ ...giftCard, ...wrong } as PaymentFlowOptions);
    await waitFor(() => expect(told).toMatchObject([apiError('Misc', errorMessage)]));
    // The options have to be checked before anything is sent: an order created from wrong data
    // couldn't be taken back here.
    expect(requests('createOrder')).toHaveLength(0);
  },
);

test('if the payment gateway’s page can’t be loaded, the payment of a store order counts as pending, not as failed', async () => {
  const { told, start } = await openHost();
  const open = { stage: 'INITIATE', status: 'PENDING' };
  await start(atOnce);
  await gateway();
  // A load error ends the page at once with a description and a code. The result still comes from
  // the backend, where the order is open, hence "PENDING".
  await act(async () =>
    mockView?.onError?.({ nativeEvent: { code: -2, description: 'No network' } } as never),
  );
  await waitFor(() => expect(told).toMatchObject([open]));

  // Another item, because the first order is still pending and buying the same gift card again
  // would ask for a confirmation.
  await start({ ...atOnce, itemNo: '102' });
  // `gateway` would accept the source of the first page, so the test waits for the loading text of
  // the second payment.
  await screen.findByText('Initializing your payment...');
  // Unlike a load error, an HTTP error doesn't end the page. It makes the close button appear, and
  // the payment ends when the customer presses it.
  await act(async () => mockView?.onHttpError?.({} as never));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(told).toMatchObject([open, open]));
});

test('the payment gateway’s page gets a close button after three minutes', async () => {
  const { told, start } = await openHost();
  // The fake clock has to be running before the page is mounted, because the page starts its timer
  // then. The excluded functions stay real so that pending promises can still go on.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await start(atOnce);
  await gateway();
  // The page has loaded without an error, so the button can't appear because of a failure, only
  // because of the time.
  await act(async () => mockView?.onLoadEnd?.({} as never));
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  // 120,000 ms and 60,000 ms add up to the 180,000 ms of `CLOSABLE_AFTER_MS`. After the first part
  // there must be no button yet, as the customer may still be waiting for an OTP.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  jest.useRealTimers();
  await waitFor(() => expect(told).toMatchObject([{ stage: 'INITIATE', status: 'PENDING' }]));
});

test('a UPI link on the payment gateway’s page opens the UPI app, and the gateway’s page stays open', async () => {
  const { told, start } = await openHost();
  await start(atOnce);
  await gateway();
  const request = { url: 'upi://pay?pa=store@arborpay', isTopFrame: true };
  // `false` stops the web view from loading the link itself. It couldn't display a `upi:` address,
  // and the gateway's page would be lost.
  expect(mockView?.onShouldStartLoadWithRequest?.(request as never)).toBe(false);
  await waitFor(() => expect(phone.openedLinks).toEqual([request.url]));
  // If this app itself handles the UPI link, it must return to the gateway's page instead of closing.
  os.name = 'android';
  expect(closesAfter('VynStoreProduct')).toBe('PAGE');
  // Opening another app isn't an end of the page, so nothing may be reported yet.
  expect(told).toEqual([]);
  expect(mockView).toMatchObject({
    mediaCapturePermissionGrantType: 'prompt',
    geolocationEnabled: false,
  });
});

test('`InAppPayment` reports a successful payment even if the customer has already left the page', async () => {
  const { told, start, person, navigation } = await openHost();
  await start(atOnce);
  await gateway();
  settleOrder(ordersOf(person)[0].orderNo, 'paid');
  // The delay keeps the status request running while the customer goes back. Without it, the
  // result could arrive before the page is left, and the test would prove nothing.
  mockNextResponse({ key: 'getOrderDetails', delayMs: 100 });
  await end('success');
  act(() => navigation.goBack());
  expect(GLOBAL_DATA.isInAppPayment).toBe(false);
  // The gateway had already redirected, so the result still goes to the handler. In the next test
  // the page closes without a redirect, and a toast tells the customer instead.
  await waitFor(() => expect(told).toMatchObject([{ stage: 'PURCHASED', status: 'SUCCESS' }]));
});

test('if the payment gateway’s page closes before it has shown the result, a toast shows the result of the payment', async () => {
  const { start, person, navigation } = await openHost();
  await balances.ensureData();
  await start(atOnce);
  await gateway();
  settleOrder(ordersOf(person)[0].orderNo, 'paid');
  // Going back unmounts the page before any redirect, so `GatewayPage` ends with "left". The order
  // is already paid at this point, and the app has to find that out from the backend.
  act(() => navigation.goBack());
  expect(GLOBAL_DATA.isInAppPayment).toBe(false);
  await waitFor(() => expect(say).toHaveBeenCalledWith('Your gift card of ₹ 2,000: paid', 'long'));
  // The first request is the `ensureData` above. The second shows that the balance is loaded again
  // although the payment view has gone.
  await waitFor(() => expect(requests('balanceDetails')).toHaveLength(2));
});

test('if the customer pays a store order in another app, the store recognises the payment when they return', async () => {
  const { told, start, person } = await openHost();
  await start(atOnce);
  await gateway();
  settleOrder(ordersOf(person)[0].orderNo, 'paid', 'bank');
  // The page never redirects in this test. The app's return to the foreground has to be enough to
  // make it check the order.
  await act(async () => phone.send('appState', 'background'));
  await act(async () => phone.send('appState', 'active'));
  await waitFor(() => expect(told).toMatchObject([{ stage: 'PURCHASED', status: 'SUCCESS' }]));
  // The payment view is still open and reports the result itself, so a toast would tell the
  // customer twice.
  expect(say).not.toHaveBeenCalled();
});

describe('paying again for a store order', () => {
  // Places an order, leaves without paying and starts a second payment in a newly rendered host.
  // `way` sets the status of the first order before the second payment starts. `more` changes the
  // options of the second payment, such as its amount.
  const buyAgain = async (way: OrderWay, more: object = {}) => {
    const first = await openHost();
    await first.start(atOnce);
    await gateway();
    const [{ orderNo }] = ordersOf(first.person);
    // Closes the first payment without a result from the gateway, so the app has to remember the
    // order beyond the life of the component.
    screen.unmount();
    // Slows down polling, so that the press comes before the order's status is updated.
    timeScale.speed = speed / 50;
    const next = await openHost();
    settleOrder(orderNo, way);
    await next.start({ ...atOnce, ...more });
    return { ...next, orderNo };
  };
  // Read once while the tests are being defined, before any of them changes it. `buyAgain` runs
  // later and can therefore use it, although it stands above.
  const { speed } = timeScale;
  afterEach(() => {
    timeScale.speed = speed;
  });
  const ordered = (person: Person) => ordersOf(person).map(({ payeeAmount }) => payeeAmount);
  const answer = async (name: string) =>
    act(async () => fireEvent.press(await screen.findByRole('button', { name })));

  test.each<[OrderWay, title: string, wait: string]>([
    ['paid', 'You have already made this payment', 'Done'],
    ['waiting', 'Your earlier payment may be pending', 'Wait'],
  ])(
    'if an earlier store order is %s, paying again shows "%s" and needs confirmation',
    async (way, title, wait) => {
      const { told, person, start, pressBack } = await buyAgain(way);
      await screen.findByText(title);
      screen.getByText('Your gift card of ₹ 2,000');
      await answer(wait);
      // The checkout has closed without returning a result of the earlier order.
      await waitFor(() => expect(pressBack()).toBe(false));
      // The answer creates no second order and reports nothing, because the handler would take a
      // result for that of the new purchase.
      expect([told, ordered(person)]).toEqual([[], [2000]]);
      // "Wait" and "Done" aren't a consent for later, so the next attempt asks again. Only "Pay
      // again" leads to a second order of ₹ 2,000.
      await start(atOnce);
      await answer('Pay again');
      await gateway();
      expect(ordered(person)).toEqual([2000, 2000]);
    },
  );

  test('if the customer cancels a payment because an earlier payment is pending, the reward points stay selected in the checkout', async () => {
    // `giftCard` brings its `sequence` back, so the second payment opens the checkout instead of
    // going straight to the gateway.
    const { person } = await buyAgain('waiting', giftCard);
    fireEvent.press(await screen.findByRole('checkbox', { name: /800 Reward Points/ }));
    // The label includes the discount of ₹ 200. Finding the same button after "Wait" therefore
    // shows that the points are still selected.
    const buy = () => answer('Buy For ₹ 1,800.00');
    await buy();
    await answer('Wait');
    await buy();
    await answer('Pay again');
    await gateway();
    expect(ordersOf(person).at(-1)?.points).toBe(800);
  });

  // The counterpart of the tests above: a failed order has taken no money, and another value or
  // recipient makes it a different purchase. Reaching the gateway without pressing "Pay again"
  // proves that nothing was asked.
  test.each<[string, OrderWay, object]>([
    ['if the earlier order has failed', 'failed', {}],
    ['if its value is different', 'paid', { amount: 500 }],
    [
      'if its recipient is different',
      'waiting',
      { customerRecipient: { name: 'Meera', mobileNumber: '9876500001' } },
    ],
  ])('a second store order needs no confirmation %s', async (_, way, more) => {
    const { person } = await buyAgain(way, more);
    await gateway();
    expect(ordersOf(person)).toHaveLength(2);
  });
});

// These orders are put into the sandbox's order list and weren't placed through the app under
// test. The app can learn of them only by loading that list before it sends an order.
describe('a store order that the customer may already have placed on another phone', () => {
  const bill = {
    flowType: 'PAYMENT',
    service: 'BILL',
    category: 'BBPS',
    subCategory: 'ELECTRICITY',
    bbps: { bill: { billerId: 'bl-city', customerParams: { 'Consumer Number': '123456789012' } } },
    deviceDetails: {},
    amount: '1499',
    paymentConsent: true,
  } satisfies PaymentFlowOptions;
  const pending: Step = ['INITIATE', 'PENDING'];
  const placing: Step = ['PURCHASED', 'PENDING'];
  // Without a `step` the gift card is complete. The default of 6 days lies just within the week in
  // which an earlier order counts. The order number contains the days, so cards with 6 and 5 days
  // become two different orders, ORD-956 and ORD-955.
  const giftCardOf = (netAmount: number, step?: Step, { days = 6, to = 'Ravi' } = {}) =>
    giftCardOrder(
      { orderNo: `ORD-95${days}`, itemNo: '101', createdAt: Date.now() - days * DAY, netAmount, step },
      to,
    );
  // The default consumer number is the one in `bill`, so both mean the same customer of the same
  // biller. Another number makes it someone else's bill.
  const billOf = (netAmount: number, step: Step, number = '123456789012') =>
    billOrder(
      { orderNo: 'ORD-960', itemNo: '', createdAt: Date.now() - DAY, netAmount, step },
      paidBill('bl-city', { 'Consumer Number': number }),
    );
  const orderElsewhere = async (...orders: OrderRecord[]) => {
    const host = await openHost();
    // Runs after signing in, because the list belongs to the person, and before `start`, because
    // the payment reads it. `unshift` puts the orders at the front, where later tests replace the
    // entry at index 0.
    earlierOrders(host.person).unshift(...orders);
    return host;
  };

  // Columns: the case, the earlier orders, the new payment, and the dialog's title and text.
  // Incomplete records must still be recognised: without a stage the tag has to do, without
  // `payeeAmount` the charged amount, and an unknown time counts as recent. For a pending bill the
  // amount doesn't matter: ₹ 500 matches a new payment of ₹ 1,499.
  test.each<[string, OrderRecord[], PaymentFlowOptions, title: string, name: string]>([
    [
      'two equal gift cards whose payments are pending',
      [giftCardOf(2000, pending), giftCardOf(2000, pending, { days: 5 })],
      atOnce,
      'Your earlier payment may be pending',
      'Your gift card of ₹ 2,000',
    ],
    [
      'a paid gift card that isn’t ready yet, in a list with only the tag and the charged amount',
      [{ ...giftCardOf(2000, placing), stage: undefined, payeeAmount: undefined } as never],
      atOnce,
      'You have already made this payment',
      'Your gift card of ₹ 2,000',
    ],
    [
      'a pending gift card whose order time is unknown',
      [{ ...giftCardOf(2000, pending), createdAt: undefined } as never],
      atOnce,
      'Your earlier payment may be pending',
      'Your gift card of ₹ 2,000',
    ],
    [
      'a pending payment of another amount for the same bill',
      [billOf(500, pending)],
      bill,
      'Your earlier payment may be pending',
      '₹ 500 for City Power',
    ],
  ])('needs one confirmation for each press on Pay, after %s', async (_, orders, options, title, name) => {
    const { person, start } = await orderElsewhere(...orders);
    await start(options);
    await screen.findByText(title);
    screen.getByText(name);
    fireEvent.press(screen.getByRole('button', { name: /^(Wait|Done)$/ }));
    // The first dialog has to be gone before the next start, or the test could take it for the
    // second one.
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
    await start(options);
    fireEvent.press(await screen.findByRole('button', { name: 'Pay again' }));
    await gateway();
    // `ordersOf` holds only the new order, not those in the earlier list. One "Pay again" was
    // enough, even after two equal gift cards.
    expect(ordersOf(person)).toHaveLength(1);
  });

  // Each row differs in one point from an order that would need a confirmation. For example, a
  // card from 8 days ago is outside the week, and a bill of ₹ 500 that is already paid doesn't
  // match one of ₹ 1,499, although a pending one does.
  test.each<[string, OrderRecord, PaymentFlowOptions]>([
    ['an equal gift card that is complete', giftCardOf(2000), atOnce],
    ['a gift card for another person', giftCardOf(2000, pending, { to: 'Meera' }), atOnce],
    ['a gift card with a different value', giftCardOf(500, pending), atOnce],
    ['a gift card order that is older than a week', giftCardOf(2000, pending, { days: 8 }), atOnce],
    [
      'a gift card with an unknown status',
      { ...giftCardOf(2000, pending), tags: '', stage: 'HELD' as never },
      atOnce,
    ],
    ['a bill of another customer', billOf(1499, pending, '210987654321'), bill],
    ['a paid bill of another amount', billOf(500, placing), bill],
  ])('needs no confirmation after %s', async (_, order, options) => {
    const { start } = await orderElsewhere(order);
    await start(options);
    await gateway();
  });

  test('needs a confirmation even after the order is complete, if the customer has waited for it', async () => {
    const { person, told, start } = await orderElsewhere(giftCardOf(2000, pending));
    await start(atOnce);
    await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Wait' })));
    // The earlier order is now complete, which normally needs no confirmation. The dialog still
    // opens, because the customer chose to wait for this very order and would otherwise pay twice.
    earlierOrders(person)[0] = giftCardOf(2000);
    await start(atOnce);
    await screen.findByText('You have already made this payment');
    fireEvent.press(screen.getByRole('button', { name: 'Pay again' }));
    await gateway();
    settleOrder(ordersOf(person)[0].orderNo, 'paid');
    await end('success');
    await waitFor(() => expect(told).toHaveLength(1));
    // The customer has decided to buy two equal gift cards, so the third one needs no confirmation.
    mockView = undefined;
    await start(atOnce);
    await gateway();
    // The two orders are the repeated one and the third one. The earlier gift card from the other
    // phone isn't counted here.
    expect(ordersOf(person)).toHaveLength(2);
  });

  // `null` means that "Pay again" itself leads to the gateway. In the other row the customer waits
  // and then buys item 102. Neither ends in a second paid copy of the first gift card, so the app
  // must still remember the earlier order.
  test.each<[string, answer: string, next: PaymentFlowOptions | null, way: OrderWay]>([
    ['cancelled the repeated order', 'Pay again', null, 'failed'],
    ['waited and bought something else', 'Wait', { ...atOnce, itemNo: '102' }, 'paid'],
  ])(
    'needs a confirmation even after the order is complete, if the customer has %s',
    async (_, answer, next, way) => {
      const { person, told, start } = await orderElsewhere(giftCardOf(2000, pending));
      await start(atOnce);
      await act(async () => fireEvent.press(await screen.findByRole('button', { name: answer })));
      // After "Wait" no payment is running, so the gateway's page can only come from another
      // purchase.
      if (next) await start(next);
      await gateway();
      settleOrder(ordersOf(person)[0].orderNo, way);
      await end(way === 'paid' ? 'success' : 'cancel');
      await waitFor(() => expect(told).toHaveLength(1));
      // Completes the earlier order only after the other payment has ended. The dialog below then
      // can't come from its pending status, only from the customer's earlier answer.
      earlierOrders(person)[0] = giftCardOf(2000);
      await start(atOnce);
      await screen.findByText('You have already made this payment');
    },
  );

  test('needs no confirmation if the list of earlier orders can’t be loaded', async () => {
    const { start } = await orderElsewhere(giftCardOf(2000, pending));
    // The list serves to warn about duplicates. If it fails, the payment goes on without a warning
    // instead of being blocked.
    mockNextResponse({ key: 'getOrderList', status: 500 });
    await start(atOnce);
    await gateway();
  });

  test('needs only one confirmation, even if an earlier order from this phone needs its own', async () => {
    const { told, start, person } = await orderElsewhere(giftCardOf(2000, pending));
    await pointsOffer('STORE').ensureData();
    const withPoints = { ...atOnce, payWithRewardPoints: 800 };
    // Waits until the pressed button has disappeared. Two dialogs with the same button follow each
    // other below, and the second call would otherwise press the first button again.
    const payAgain = async () => {
      const button = await screen.findByRole('button', { name: 'Pay again' });
      await act(async () => fireEvent.press(button));
      await waitFor(() => expect(button).not.toBeOnTheScreen());
    };
    // The backend creates the order only after the app has stopped waiting for it.
    timeScale.speed = 25;
    mockNextResponse({ key: 'createOrder', bookedAfterMs: 1000 });
    await start(withPoints);
    await payAgain();
    await waitFor(() => expect(told).toMatchObject([unknown]));
    // The late order has to exist before the next attempt, or there would be just one earlier
    // order to confirm.
    await waitFor(() => expect(ordersOf(person)).toHaveLength(1));
    await start(withPoints);
    // Two dialogs appear, one for the order from the other phone and one for the late order from
    // this phone.
    await payAgain();
    await payAgain();
    await gateway();
    expect(ordersOf(person)).toHaveLength(2);
  });

  test('needs no confirmation if the order is from this phone and its response was lost', async () => {
    const { told, start, person } = await openHost();
    mockNextResponse({ key: 'createOrder', isLost: true });
    await start(atOnce);
    await waitFor(() => expect(told).toHaveLength(1));
    await start(atOnce);
    await gateway();
    // The first order exists although its response was lost. No points were used and its gateway
    // page never opened, so it has cost nothing and needs no confirmation.
    expect(ordersOf(person)).toHaveLength(2);
  });
});

test('if the customer leaves the store checkout before pressing "Buy", no order is created', async () => {
  const { told, start, pressBack } = await openHost();
  await start(giftCard);
  await screen.findByRole('button', { name: /^Buy For/ });
  expect(pressBack()).toBe(true);
  await waitFor(() => expect(screen.queryByText('Checkout')).toBeNull());
  // Leaving the checkout isn't reported at all, not even as "CANCEL", which is the result after a
  // cancelled order.
  expect(told).toEqual([]);
  expect(requests('createOrder')).toHaveLength(0);
});

test('an order that is fully paid with reward points skips the payment gateway', async () => {
  const { told, start, person } = await openHost();
  const goods = { flowType: 'PAYMENT', service: 'PHYSICAL_GOODS', itemNo: '203', amount: 400 } as const;
  // At four points per rupee, 1,600 points cover the whole price of ₹ 400, so nothing is left for
  // the gateway to charge.
  await start({ ...goods, payWithRewardPoints: 1600 });
  await gateway();
  // The web view opens the success URL directly, so the payment ends through the same path as one
  // with a gateway.
  expect(mockView?.source).toMatchObject({ uri: `${settings.paymentsUrl}/Quorvel/success` });
  await visit(`${settings.paymentsUrl}/Quorvel/success`);
  await waitFor(() => expect(told).toMatchObject([{ stage: 'PURCHASED', netAmount: 0 }]));
  // The person starts with 4,200 points: 4,200 − 1,600 = 2,600.
  expect(person.rewardPoints).toBe(2600);
});

test.each([
  ['the response is lost', { isLost: true }],
  // The backend refuses the second request, because the points are already used.
  ['the phone sends the request twice', { isRepeated: true }],
])(
  'if %s, an order that is paid with reward points still succeeds and uses the points only once',
  async (_, answer) => {
    const { told, start, person } = await openHost();
    await pointsOffer('PHYSICAL_GOODS').ensureData();
    mockNextResponse({ key: 'createOrder', ...answer });
    const goods = { flowType: 'PAYMENT', service: 'PHYSICAL_GOODS', itemNo: '203', amount: 1000 } as const;
    await start({ ...goods, payWithRewardPoints: 4000 });
    // With points for only part of the price, a lost response ends as unknown. Here the points
    // cover the full ₹ 1,000, and the payment must end as purchased.
    await waitFor(() => expect(told).toMatchObject([{ stage: 'PURCHASED', netAmount: 0 }]));
    expect(ordersOf(person)).toHaveLength(1);
    // 4,200 − 4,000 = 200. The rest isn't enough for a second deduction, so a repeated order could
    // only be refused, and that refusal must not be reported as the result.
    expect(person.rewardPoints).toBe(200);
  },
);

test('if a store order doesn’t reach the backend, a toast says after a minute that nothing was ordered', async () => {
  const { told, start } = await openHost();
  const { speed } = timeScale;
  // Slows down the timers, so that the minute isn't over before the second press.
  timeScale.speed = speed / 4;
  mockNextResponse({ key: 'createOrder', status: 0 });
  await start({ ...atOnce, payWithRewardPoints: 800 });
  await waitFor(() => expect(told).toMatchObject([unknown]));
  // An order without points could be a duplicate, too.
  await start(atOnce);
  await waitFor(() => expect(told).toMatchObject([unknown, unknown]));
  // The second attempt ends as unknown without sending anything, because the first order may still
  // turn up.
  expect(requests('createOrder')).toHaveLength(1);
  // Back at the normal test speed, the rest of the minute passes soon enough for `waitFor`.
  timeScale.speed = speed;
  await waitFor(() =>
    expect(say).toHaveBeenLastCalledWith('Your gift card of ₹ 2,000 was not ordered.', 'long'),
  );
});

test('if the response to a gift card order was lost, the customer must confirm before ordering the same gift card again', async () => {
  const { told, start, person } = await openHost();
  await pointsOffer('STORE').ensureData();
  const { speed } = timeScale;
  timeScale.speed = speed / 4;
  // The backend creates this order late, after the app has stopped waiting. The app therefore
  // reports an unknown result for an order that does come into being.
  mockNextResponse({ key: 'createOrder', bookedAfterMs: 1000 });
  const withPoints = { ...atOnce, payWithRewardPoints: 800 };
  await start(withPoints);
  await waitFor(() => expect(told).toMatchObject([unknown]));
  // A gift card with a different value isn't a duplicate.
  await start({ ...withPoints, amount: 5000 });
  await gateway();
  settleOrder(ordersOf(person)[0].orderNo, 'failed');
  await end('cancel');
  await waitFor(() => expect(told).toMatchObject([unknown, { status: 'CANCEL' }]));
  // Waits for the late order. Without this, the next attempt could run before the duplicate
  // exists.
  await waitFor(() => expect(ordersOf(person)).toHaveLength(2));
  // The page of the ₹ 5,000 card has left its source behind, and `gateway` below would accept it.
  mockView = undefined;
  await start(withPoints);
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Pay again' })));
  await gateway();
  timeScale.speed = speed;
  // The order of creation: the ₹ 5,000 card comes first because the lost order was booked late,
  // and the confirmed repetition comes last.
  expect(ordersOf(person).map(({ payeeAmount }) => payeeAmount)).toEqual([5000, 2000, 2000]);
});

test('a store purchase with a locked card fails, and the message asks the customer to unlock the card', async () => {
  const { told, start } = await openHost('divya');
  await start(atOnce);
  // A locked card gives the same error code as a used-up daily limit. Only the message tells the
  // customer what to do.
  await waitFor(() =>
    expect(told).toMatchObject([apiError('VelocityDeclined', expect.stringContaining('Unlock it'))]),
  );
});

test('if the session expires during a store payment, the dialog about expired sessions opens', async () => {
  const { told, start } = await openHost();
  mockNextResponse({ key: 'createOrder', status: 401 });
  await start(atOnce);
  // The payment also ends for the page that started it, so the page doesn't keep waiting behind
  // the dialog.
  await waitFor(() => expect(told).toMatchObject([{ data: { errorCode: 'SessionExpired' } }]));
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});

// The backend's status comes first again: "cancel" still gives `SUCCESS` if the authentication
// went through. While it is pending, the page's result decides between "PENDING" and "CANCEL".
test.each<['success' | 'cancel', waits: boolean, told: string]>([
  ['success', false, 'SUCCESS'],
  ['success', true, 'PENDING'],
  ['cancel', false, 'SUCCESS'],
  ['cancel', true, 'CANCEL'],
])(
  'after the authentication of a recurring debit (page result "%s", pending in the backend: %s), the payment returns %s',
  async (how, waits, status) => {
    const { told, start } = await openHost();
    const reqBody = { mandateId: 'm-1-4', optinStatus: 'SUCCESS', notificationId: 'nt-m-1-4' };
    await start({ flowType: 'SUBSCRIPTION', reqBody });
    await gateway();
    expect(requests('optInSubscription')[0].body).toEqual(reqBody);
    // The id equals `notificationId` in the request, which ties this status to the debit being
    // authenticated.
    const OPT_IN = { AFA_STATUS: 'CREATED', notification_id: 'nt-m-1-4' };
    if (waits)
      mockNextResponse({
        key: 'getSubscriptions',
        status: 200,
        body: { MANDATE_STATUS: [{ OPT_IN }] },
        times: 3,
      });
    await end(how);
    await waitFor(() => expect(told).toMatchObject([{ status }]));
  },
);

test('the loading text of a store payment changes with the order’s status', async () => {
  const { start } = await openHost();
  // Each call queues one answer to a status request, so the three calls below play out in order.
  // The delay of 60 ms keeps each text on the screen long enough to be found.
  const status = (stage: string, word: string) =>
    mockNextResponse({ key: 'getOrderDetails', delayMs: 60, status: 200, body: { stage, status: word } });
  status('INITIATE', 'PENDING');
  status('PURCHASED', 'PENDING');
  status('PURCHASED', 'SUCCESS');
  await start(atOnce);
  await gateway();
  await end('success');
  // This text and the next differ only in capital letters. `findByText` compares strings exactly,
  // including case, so they count as two separate steps.
  await screen.findByText('Processing Your Payment');
  await screen.findByText('Processing your payment');
  await screen.findByText('Placing your order');
  await waitFor(() => expect(screen.queryByText('Placing your order')).toBeNull());
});

test('if the backend sends the payment gateway’s page as HTML, the page is displayed immediately', async () => {
  const { start } = await openHost();
  // "₹" takes three bytes in UTF-8. The comparison below therefore fails if the app turns each
  // decoded byte into a character of its own.
  const url = Buffer.from('<h1>₹ 1,499</h1>').toString('base64');
  mockNextResponse({
    key: 'createOrder',
    status: 200,
    body: { status: true, key: 'base64', gateway: 'a', orderNo: '7', url },
  });
  await start(atOnce);
  await gateway();
  expect(mockView?.source).toMatchObject({ html: '<h1>₹ 1,499</h1>' });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  // A page that is loaded from HTML can report this address. It isn't a result URL, so it must not
  // end the payment.
  await visit('about:blank');
  await act(async () => mockView?.onLoadEnd?.({} as never));
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test.each(['android', 'ios'] as const)(
  'on %s, a screen reader reads the title of the open checkout first and can’t reach the page below',
  async (name) => {
    // Set before rendering, because the two systems hide the page below from screen readers in
    // different ways.
    os.name = name;
    const { start } = await openHost();
    await waitFor(() => expect(said()).toEqual(['Gift card']));
    await start(giftCard);
    await waitFor(() => expect(said().at(-1)).toBe('Checkout'));
    // The header "Gift card" is still mounted, but it must not be found by its role while the
    // checkout covers it.
    expect(screen.getAllByRole('header')).toEqual([screen.getByText('Checkout')]);
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    // Once the checkout is closed, the page below has to be available again, or a screen reader
    // would be left with nothing to read.
    expect(await screen.findByText('Gift card')).toBeTruthy();
  },
);
