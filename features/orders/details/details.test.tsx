/*
 * Tests the order page as the customer sees it, from the route parameters to the texts, toasts,
 * opened links and requests. Each test signs in as the same sandbox customer and opens an order,
 * where `kind` selects the view and a missing `kind` means a gift card. A mocked response replaces
 * only the next answer for its key, after which the sandbox answers again, and the retry tests
 * depend on this. Mocks for data that the page loads at once must therefore be set before `open`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { BBPS_NAV_PARAMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { storeOrders } from '../../../shared/orders/orderLists';
import { PHYSICAL_GOOD_ORDER } from '../../../shared/orders/TransactionDetailType';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import VoucherOrderDetails from './VoucherOrderDetails';

/**
 * Throws if there isn't exactly one button with this name, so it also checks that the button is on
 * the page.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const say = jest.spyOn(toast, 'show');
/**
 * The back button test expects `BBPSEntry`, one of the names listed here, as the text of the page
 * that opens.
 */
const open = (params?: object) =>
  renderScreen(VoucherOrderDetails, params, ['OrderHistory', 'HomeService', 'BBPSEntry']);

beforeEach(async () => {
  // Resetting removes the calls of the previous test and also the stubbed result, so the stub has
  // to be set again. With it, the real toast function isn't called.
  say.mockReset().mockReturnValue();
  await signInAs('asha');
});

test('the page of a gift card order asks whether the gift card was redeemed, until the customer answers', async () => {
  open({ orderNo: 'ORD-0997' });
  await screen.findByRole('button', { name: 'Copy SHOP-0997-7Q2M' });
  // Only the first answer fails. The question must survive that, so that the customer can press
  // "Yes" again.
  mockNextResponse({ key: 'redeemProduct', status: 500 });
  press('Yes');
  await waitFor(() => expect(say).toHaveBeenCalledWith('Something went wrong!', 'long'));
  fireEvent.press(await screen.findByRole('button', { name: 'Yes' }));
  await waitFor(() => expect(screen.queryByText('Have you redeemed your gift card?')).toBeNull());
  // Index 1 is the second request, the one that succeeded. The flag is sent as the text 'true',
  // not as a boolean.
  expect(requests('redeemProduct')[1].query).toEqual({
    subOrderId: 'S-ORD-0997',
    service: 'STORE',
    flag: 'true',
  });
});

test.each([
  ['ORD-0993', 'Your money has been refunded to the card or account you paid from.'],
  ['ORD-0987', 'The merchant has not sent your gift card code yet. Please check My Purchases again later.'],
])('the page of the gift card order %s shows why there is no code', async (orderNo, text) => {
  open({ orderNo });
  await screen.findByText(text);
  // These checks come after the wait for the text above. While the page is still loading, both
  // texts would be missing anyway and the checks would prove nothing.
  expect(screen.queryByText('Redemption Code')).toBeNull();
  expect(screen.queryByText('Have you redeemed your gift card?')).toBeNull();
});

test('if the receipt of an order can’t be loaded, the page of the order stays open and a toast shows the error', async () => {
  open({ orderNo: 'ORD-0997' });
  await screen.findByText('Download Receipt');
  const url = 'https://papers.example/r.pdf';
  // The status is an error, but the body contains a link. The test expects the link to be opened
  // all the same.
  mockNextResponse({ key: 'generateRentReceipt', status: 400, body: { url } });
  press('Download Receipt');
  await waitFor(() => expect(phone.openedLinks).toEqual([url]));
  expect(say).toHaveBeenCalledTimes(1);

  // None of these answers may open a link: two have an error status or none, and the last succeeds
  // but has a `javascript:` address instead of a web link.
  for (const answer of [
    { status: 500 },
    { status: 0 },
    { status: 200, body: { url: 'javascript:alert(1)' } },
  ]) {
    // Forgets the earlier toasts, so that each round can require exactly one call with the error
    // text.
    say.mockClear();
    mockNextResponse({ key: 'generateRentReceipt', ...answer });
    press('Download Receipt');
    await waitFor(() => expect(say.mock.calls).toEqual([['Something went wrong', 'short']]));
    // Lets pending state updates finish before the next round presses the button again.
    await act(async () => {});
  }
  // Still the one link from the first download, so the three failed rounds added nothing.
  expect(phone.openedLinks).toHaveLength(1);
  screen.getByText('ORD-0997');
});

test('the "Email Us" button on an order’s page opens an email to customer support that contains the order id', async () => {
  open({ orderNo: 'ORD-0997' });
  fireEvent.press(await screen.findByRole('button', { name: 'Need help with this order?' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Email Us' }));
  await waitFor(() => expect(phone.openedLinks).toHaveLength(1));
  // The opened link is parsed as a URL, so the subject and body are compared after decoding.
  const { searchParams } = new URL(phone.openedLinks[0]);
  expect(searchParams.get('subject')).toBe('My Order Id ORD-0997 from Quorvel Store.');
  // The second line may contain anything, and only the first three letters of the date are
  // checked, so the test doesn't depend on the exact date. There is no end anchor, so more text
  // may follow.
  expect(searchParams.get('body')).toMatch(
    /^Hi Team,\n.*\nI have a query regarding my Gift Card from Quorvel Store.\n\nOrder ID : ORD-0997\nOrder Date : \w{3} /,
  );
});

// The texts become regular expressions further down. That is why the brackets around "Home" are
// escaped and the first row passes the `source` of a pattern.
test.each<[last: string, seen: string[], not: string[]]>([
  ['pending', ['Order Received', /^Delivery by/.source], ['On the way', 'Rate Your Experience']],
  ['processing', ['On the way', 'Tracking ID: T-1', 'To: 4 Lake Road Pune Maharashtra 411001\\(Home\\)'], []],
  ['complete', ['Yay your order was delivered.'], ['Status', 'Delivery by']],
  ['canceled', ['Refund Initiated', 'Order Cancelled'], ['Delivery by']],
  ['returned', ['Refund Initiated'], ['Rate Your Experience']],
])('a parcel with the delivery status "%s" shows the right details', async (last, seen, not) => {
  // Statuses other than "pending" get an earlier entry, so the page has to go by the last one. For
  // "complete", the history is "pending" and then "complete", and "Delivery by" must be gone.
  const history = last === 'pending' ? [] : [{ status: 'pending', timestamp: '1 March' }];
  const body = {
    status_history: [...history, { status: last }],
    delivery_timeline: '9 March',
    data: { tracks: [{ track_number: 'T-1' }] },
  };
  mockNextResponse({ key: 'getShipmentTracking', status: 200, body });
  open({ orderNo: 'ORD-0999', kind: PHYSICAL_GOOD_ORDER });
  await screen.findByText('Order Number #ORD-0999');
  // `getByText` fails on several matches as well as on none, so each pattern must fit exactly one
  // text.
  for (const text of seen) screen.getByText(new RegExp(text));
  for (const text of not) expect(screen.queryByText(new RegExp(text))).toBeNull();
});

test('the tracking ID of a parcel is shown even if the backend sends it as a number', async () => {
  // 77120 is a number here, whereas the table above uses the text 'T-1'. A reader that accepts
  // only strings would lose the ID.
  const body = { status_history: [{ status: 'processing' }], data: { tracks: [{ track_number: 77120 }] } };
  mockNextResponse({ key: 'getShipmentTracking', status: 200, body });
  open({ orderNo: 'ORD-0999', kind: PHYSICAL_GOOD_ORDER });
  await screen.findByText('Tracking ID: 77120');
});

test('after buying a product, the customer sees that the order is confirmed', async () => {
  const body = { status_history: [{ status: 'pending' }] };
  mockNextResponse({ key: 'getShipmentTracking', status: 200, body });
  said();
  open({ orderNo: 'ORD-0999', kind: PHYSICAL_GOOD_ORDER });
  // Compares the whole list, so a missing, additional or reordered announcement fails the test.
  await waitFor(() =>
    expect(said()).toEqual([
      'Your Order',
      'Order Received',
      'Your order is confirmed, and it will be shipped soon.',
    ]),
  );
});

// The columns are stage, status, expected title, whether the total paid is shown and whether "Try
// Again" is offered. In the last row the status is PENDING, but the stage REFUND makes the order a
// failed one that was paid, so both are expected.
test.each([
  ['INITIATE', 'PENDING', 'Payment pending', false, false],
  ['INITIATE', 'FAIL', 'Payment failed', false, true],
  ['INITIATE', undefined, 'We are checking your order', false, false],
  ['REFUND', 'PENDING', 'Order failed', true, true],
])(
  'the page of an ordered product shows whether the order is pending or has failed (stage %s, status %s)',
  async (stage, status, title, isPaid, canTryAgain) => {
    // Contains no `tags`, so the page can only go by `stage` and `status`.
    const body = {
      itemNo: '202',
      itemName: 'Running shoes',
      netAmount: 6499,
      payeeAmount: 6499,
      stage,
      status,
    };
    mockNextResponse({ key: 'getOrderDetails', status: 200, body });
    open({ orderNo: 'ORD-0999', kind: PHYSICAL_GOOD_ORDER });
    await screen.findByText(title);
    expect(screen.queryAllByText('Total amount paid')).toHaveLength(isPaid ? 1 : 0);
    expect(screen.queryAllByRole('button', { name: 'Try Again' })).toHaveLength(canTryAgain ? 1 : 0);
  },
);

test('an ordered product is shown even if its delivery status can’t be loaded', async () => {
  // Only the first tracking request fails. "Retry" then gets the sandbox's answer, in which the
  // parcel is on its way.
  mockNextResponse({ key: 'getShipmentTracking', status: 500 });
  open({ orderNo: 'ORD-0999', kind: PHYSICAL_GOOD_ORDER });
  await screen.findByText('Payment Details');
  press('Retry');
  await screen.findByText('On the way');
});

test('the back button on the status page of a bill payment opens the bills page', async () => {
  const { pressBack } = open({
    orderNo: 'ORD-0991',
    kind: BBPS_NAV_PARAMS.MobRechargePrePaid,
    returnScreen: 'BBPSEntry',
  });
  await screen.findByText('Payment failed');
  screen.getByText('LW-44');
  // The payment failed, so `OrderActions` must leave out the receipt.
  expect(screen.queryByText('Download Receipt')).toBeNull();
  pressBack();
  screen.getByText('BBPSEntry');
});

// The first element completes the test's name, and the second is the event that should make the
// page load the order again.
test.each([
  ['the customer presses Check status', () => press('Check status')],
  [
    'the payment is confirmed',
    async () => {
      const order = { service: 'STORE', subject: 'Music Box', amount: 1800 } as const;
      await openOrders.add({ ...order, id: 'ORD-0990', since: Date.now() });
      // `void` drops the promise of `follow`, so `act` doesn't wait for it. The search for the
      // product name at the end of the test waits for the result instead.
      await act(async () => void openOrders.follow('ORD-0990'));
    },
  ],
])(
  'if an order can’t be loaded, the page shows "Order status not available" until %s',
  async (_, happens) => {
    // Used up by the request that the page makes when it opens, so the next request succeeds.
    mockNextResponse({ key: 'getOrderDetails', status: 500 });
    open({ orderNo: 'ORD-0990', kind: 'SUBSCRIPTION' });
    await screen.findByText('Order status not available');
    await happens();
    await screen.findByText('Music Box, yearly');
  },
);

test('the list of orders and the page of an order show the same status', async () => {
  const order = { orderNo: 'ORD-0997', itemName: 'Books', stage: 'INITIATE', status: 'PENDING' };
  mockNextResponse({
    key: 'getOrderList',
    status: 200,
    body: { orderList: [{ ...order, tags: 'Payment Pending' }, { orderNo: 'ORD-0998' }] },
  });
  // Loads the list first, so that there is a cached row with the old status for the page to
  // correct.
  await storeOrders.open({});
  mockNextResponse({ key: 'getOrderDetails', status: 500 });
  open({ orderNo: 'ORD-0997' });
  await screen.findByText('Order status not available');
  press('Check status');
  await screen.findByText('Download Receipt');
  // The row took over the status from the order's page, the other order kept its place, and the
  // list isn't marked as old. `toMatchObject` ignores additional fields, but the number of rows
  // must match.
  expect(storeOrders.known()).toMatchObject({
    rows: [{ tags: 'Order Success', stage: 'PURCHASED', status: 'SUCCESS' }, { orderNo: 'ORD-0998' }],
    isOld: false,
  });
});

test('the page of a subscription order shows the order’s status even if the response contains no `tags`', async () => {
  // Without `tags`, the title has to come from the stage and status, which is why `PlainOrder`
  // uses `stateByTagOrStage`.
  const body = { orderNo: 'ORD-0990', itemName: 'Music Box, yearly', stage: 'PURCHASED', status: 'SUCCESS' };
  mockNextResponse({ key: 'getOrderDetails', status: 200, body });
  open({ orderNo: 'ORD-0990', kind: 'SUBSCRIPTION' });
  await screen.findByText('Order successful');
});
