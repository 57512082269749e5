/*
 * Runs the status pages of gift cards and plans through the outcomes of a payment. `paid` builds
 * the route parameters that a page gets after a payment, and the sandbox answers the request for
 * the order's details unless a test mocks the response. Both pages share `PurchasePage`, so many
 * tests repeat the same steps for each of them. They cover texts and buttons, late updates, screen
 * reader announcements, sharing, and missing details or parameters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sounds } from '../../../platform/sounds';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { openOrders } from '../../../shared/store/payment/openOrders';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import FacilitiesOrderStatus from './FacilitiesOrderStatus';
import VoucherOrderStatus from './VoucherOrderStatus';

const others = ['Store', 'VynStoreProduct', 'VynStoreVouchers', 'OrderHistory', 'FacilitiesOrderHistory'];
/**
 * `stage` and `status` together decide the order's state. Tests that open several purchases pass
 * their own `orderNo`.
 */
const paid = (stage: string, status: string, orderNo = 'ORD-0997') => ({
  data: {
    orderData: { stage, status, orderNo, netAmount: 1500 },
    productDetails: { name: 'Sahyadri Books', iconUrl: undefined },
  },
  returnScreen: 'VynStoreProduct',
});

beforeEach(() => signInAs('asha'));

test.each([
  ['INITIATE', 'PENDING', 'Payment pending', 'If you have already paid, please don’t pay again.'],
  ['INITIATE', 'SUCCESS', 'Placing your order', 'Please don’t pay again.'],
  [
    'INITIATE',
    'FAIL',
    'Payment failed',
    'If money was debited, you’ll get a refund. It will go to the card or account you paid from.',
  ],
  ['PURCHASED', 'PENDING', 'Placing your order', 'Please don’t pay again.'],
  [
    'PURCHASED',
    'FAIL',
    'Order failed',
    'Your refund is on its way. It will go to the card or account you paid from.',
  ],
  [
    'REFUND',
    'PENDING',
    'Order failed',
    'Your refund is on its way. It will go to the card or account you paid from.',
  ],
  ['REFUND', 'SUCCESS', 'Order failed', 'Your money has been refunded to the card or account you paid from.'],
  ['REFUND', 'FAIL', 'Order failed', 'We couldn’t refund your money yet. Please contact us.'],
  ['SOMETHING', 'NEW', 'We are checking your order', 'Please check My Purchases before you pay again.'],
])(
  'the status page of a purchase has the right texts and buttons for the stage %s with the status %s',
  (stage, status, title, text) => {
    // Both pages must show the same texts, because these depend only on the state.
    for (const Page of [VoucherOrderStatus, FacilitiesOrderStatus]) {
      renderScreen(Page, paid(stage, status), others);
      screen.getByText(title);
      screen.getByText(text);
      screen.getByText('Order ID #ORD-0997');
      // True for "Payment failed" and "Order failed", including orders with a pending refund.
      // "Payment pending" gives false, so "Try Again" must be absent.
      const isFailure = title.endsWith('failed');
      expect(screen.queryAllByRole('button', { name: 'Try Again' })).toHaveLength(isFailure ? 1 : 0);
      // Removes the page before the next one is rendered, so that the queries can't find the texts
      // of the previous page.
      screen.unmount();
    }
    // No row is a completed purchase, so neither page may request the details.
    expect(requests('storeOrderDetailsSuccess')).toEqual([]);
  },
);

test.each([
  ['a gift card', VoucherOrderStatus, 'VOUCHER', 'Copy SHOP-0997-7Q2M'],
  ['a plan', FacilitiesOrderStatus, 'FACILITIES', 'Continue'],
] as const)(
  'the status page of %s updates when the pending payment is completed',
  async (_, Page, service, bought) => {
    // The id must equal the order number in the route parameters, because `PurchasePage` ignores
    // the results of other orders.
    await openOrders.add({ id: 'ORD-0997', since: Date.now(), service, subject: '', amount: 1500 });
    const { pressBack, navigation } = renderScreen(Page, paid('INITIATE', 'PENDING'), others);
    // While the payment is pending, Back opens the order list and not `VynStoreProduct`, where the
    // customer could pay again.
    pressBack();
    await screen.findByText('OrderHistory');
    act(() => navigation.goBack());
    // Delivers the result while the status page is open. `act` lets React apply the new state
    // before the test looks for the button.
    await act(() => openOrders.follow('ORD-0997'));
    await screen.findByRole('button', { name: bought });
  },
);

test.each([
  ['a gift card', VoucherOrderStatus, 'Bluebird Gift Card'],
  ['a plan', FacilitiesOrderStatus, 'Home plan'],
])('a screen reader announces only once that %s was bought', async (_, Page, itemName) => {
  // One body serves both pages: the voucher is for the gift card, and the label keeps the plan's
  // name visible, because a row without a value is hidden.
  const body = { itemName, label: '1 year', netAmount: 1500, voucher: { redemptionCode: 'SHOP-1' } };
  // Covers details that arrive at once and details that arrive after a second of waiting.
  for (const delayMs of [0, 1000]) {
    mockNextResponse({ key: 'storeOrderDetailsSuccess', status: 200, body, delayMs });
    // Discards earlier announcements, so that the second pass doesn't count those of the first.
    said();
    renderScreen(Page, paid('PURCHASED', 'SUCCESS', `ORD-${delayMs}`), others);
    const heard: string[] = [];
    // `push` returns the new length, so `&& heard` passes on the array itself. Each retry adds the
    // new announcements, and none is lost between attempts.
    await waitFor(() => expect(heard.push(...said()) && heard).toContain(itemName), { timeout: 3000 });
    // Leaves time for a repeated announcement, which the exact comparison below would then reveal.
    await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
    // Sorted, because the order of the two announcements doesn't matter here, only that each
    // occurs once.
    expect([...heard, ...said()].sort()).toEqual([itemName, 'Order Placed Successfully']);
    screen.unmount();
  }
});

test('after the payment for a gift card, the customer can redeem and share it', async () => {
  // Replaces the sound with a mock that counts the calls. The count must be 1 even though the page
  // renders more than once.
  const play = jest.spyOn(sounds, 'play').mockReturnValue();
  const { pressBack } = renderScreen(VoucherOrderStatus, paid('PURCHASED', 'SUCCESS'), others);
  await screen.findByRole('button', { name: 'Copy SHOP-0997-7Q2M' });
  screen.getByRole('button', { name: 'Copy 430997' });
  expect(play).toHaveBeenCalledTimes(1);
  fireEvent.press(await screen.findByRole('button', { name: 'WhatsApp' }));
  await waitFor(() => expect(phone.shared).toHaveLength(1));
  expect(phone.shared[0]).toMatchObject({ target: 'whatsapp' });
  // The dot doesn't match a line break, so the PIN must be on the line right after the code.
  // `[\s\S]*` may span several lines.
  expect(phone.shared[0].message).toMatch(
    /SHOP-0997-7Q2M\n.*430997[\s\S]*Expiry Date: \w{3} \d\d, \d{4}[\s\S]*Asha Rao/,
  );
  // The code and the PIN belong in the shared message, but must not appear in the reports.
  expect(JSON.stringify(phone.reports)).not.toMatch(/SHOP-0997|430997/);
  // True means that the page handled Back itself. It opens `returnScreen` from `paid`, because the
  // purchase is complete.
  expect(pressBack()).toBe(true);
  screen.getByText('VynStoreProduct');
});

test('if the customer paid for a gift card partly with reward points, the status page shows the gift card’s full value', async () => {
  const voucher = { redemptionCode: 'SHOP-1', redemptionPin: '4321', expiryDate: Date.now() };
  // The customer paid 1800 of 2000. Both the message and the page must show 2000, which comes from
  // `payeeAmount`.
  const body = { itemName: 'Sahyadri Books', netAmount: 1800, payeeAmount: 2000, voucher };
  mockNextResponse({ key: 'storeOrderDetailsSuccess', status: 200, body });
  renderScreen(VoucherOrderStatus, paid('PURCHASED', 'SUCCESS'), others);
  fireEvent.press(await screen.findByRole('button', { name: 'WhatsApp' }));
  await waitFor(() => expect(phone.shared).toHaveLength(1));
  expect(phone.shared[0].message).toContain('Amount: ₹ 2000');
  expect(screen.getByLabelText(/2,000/)).toBeTruthy();
});

test.each([
  ['a gift card', VoucherOrderStatus, 'My Purchases'],
  ['a plan', FacilitiesOrderStatus, 'My Plans'],
])(
  'after the payment, the status page shows that %s was bought, even if its details can’t be loaded',
  async (_, Page, way) => {
    // Without details, `PurchasePage` falls back to the status view. The state still counts as
    // bought, so the footer links to the purchases and doesn't offer another payment.
    mockNextResponse({ key: 'storeOrderDetailsSuccess', status: 500 });
    renderScreen(Page, paid('PURCHASED', 'SUCCESS'), others);
    await screen.findByText('Order successful');
    screen.getByText('Order ID #ORD-0997');
    screen.getByRole('button', { name: way });
    expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
  },
);

// Without route parameters there is no order number, and `PurchasePage` redirects before it
// renders a purchase.
test('if the status page for gift card orders opens without an order, it redirects to the order list', async () => {
  renderScreen(VoucherOrderStatus, undefined, others);
  await screen.findByText('OrderHistory');
});
