/*
 * Tests buying a gift card at three levels: the amount functions directly, the form hook through
 * `renderHook`, and the whole product page with the sandbox's responses. The page tests open a
 * gift card with `openCard`, type an amount and press "Buy Now", and most go on to the button
 * starting with "Buy For", which creates the order. They check the messages, the requests and the
 * analytics reports. A response set with `mockNextResponse` must be in place before the press that
 * sends its request.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import VynStoreProduct from '../products/VynStoreProduct';
import { amountErrorOf, readGiftAmount } from './amounts';
import { useGiftCard } from './useGiftCard';

/**
 * The spy still calls the real `show` and only records the messages.
 */
const say = jest.spyOn(toast, 'show');
// Replaces the web view with a component that renders nothing. Jest moves this call above the
// imports, so the page already gets the replacement when it's loaded.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

// Paise are cut off, not rounded: 1500.75 gives 1500. Unreadable, negative and empty text all give
// 0, so one check for 0 is enough to refuse them.
test.each([
  ['₹ 1,00,000', 100_000],
  ['10,000', 10_000],
  ['1500.75', 1500],
  ['abc', 0],
  ['-500', 0],
  ['', 0],
])('the typed gift card amount "%s" is read as %d', (typed, amount) =>
  expect(readGiftAmount(typed)).toBe(amount),
);

// Tests both sides of each limit: 99 and 5001 are refused, while 100 and 5000 pass, so the limits
// themselves are valid amounts.
test.each([
  [0, 'Please enter ₹ 100 or more'],
  [99, 'Please enter ₹ 100 or more'],
  [100, ''],
  [5000, ''],
  [5001, 'Please enter ₹ 5000 or less'],
])('for a gift card of ₹ 100 to ₹ 5000, the amount %d shows the error "%s"', (amount, error) =>
  expect(amountErrorOf(amount, { minPrice: 100, maxPrice: 5000 })).toBe(error),
);

// A number that isn't accepted leaves the field empty and shows its error at once, but the
// contact's name is still filled in.
test.each([
  ['+91 98765 43210', '9876543210'],
  ['98765-43210', '9876543210'],
  ['022 2345 6789', ''],
])(
  'for a gift card, choosing a contact with the number %s fills in the recipient’s mobile number "%s"',
  (number, mobileNumber) => {
    // Each step below has its own `act`, so that the next one reads `result.current` from the
    // latest render.
    const { result } = renderHook(useGiftCard);
    act(() => result.current.setIsGift(true));
    act(() => result.current.pick({ displayName: 'Ravi', number }));
    expect(result.current.values).toMatchObject({ name: 'Ravi', mobileNumber });
    expect(Boolean(result.current.errors.mobileNumber)).toBe(mobileNumber === '');
  },
);

/**
 * Waits for the amount field, so that a test starts typing only after the gift card has loaded.
 */
const openCard = async (itemNo = '101') => {
  await signInAs('asha');
  const opened = renderScreen(VynStoreProduct, { type: 'VOUCHER', itemNo }, ['Store', 'OrderHistory']);
  const field = await screen.findByLabelText('Gift card amount');
  return { ...opened, field };
};
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Buy Now' }));
/**
 * The async `act` lets the checks and their state updates finish before the test goes on. `press`
 * alone doesn't wait, which the double press below needs.
 */
const buy = () => act(async () => press());

test('when the customer buys a gift card, the recipient’s details aren’t sent to analytics', async () => {
  const { field } = await openCard();
  // Nothing has been typed yet, so the amount is read as 0 and the message names the minimum.
  await buy();
  expect(say).toHaveBeenLastCalledWith('Please enter ₹ 100 or more', 'long');
  fireEvent.changeText(field, '1,500');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Send as a gift' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Email' }));
  fireEvent.changeText(screen.getByLabelText('Recipient Phone No'), '9876543210');
  fireEvent.changeText(screen.getByLabelText('Recipient Name'), 'Ravi');
  await buy();
  screen.getByText('Email ID is compulsory');
  // This one request loaded the page. Both failed attempts ended before the item was requested
  // again.
  expect(requests('storeItem')).toHaveLength(1);

  fireEvent.changeText(screen.getByLabelText('Recipient Email ID'), 'ravi@mail.example');
  // Two presses without a pause must still lead to a single order.
  press();
  press();
  fireEvent.press(await screen.findByRole('button', { name: /^Buy For/ }));
  await waitFor(() => expect(requests('createOrder')).toHaveLength(1));
  expect(requests('createOrder')[0].body).toMatchObject({
    itemNo: '101',
    amount: 1500,
    customerRecipient: { name: 'Ravi', mobileNumber: '9876543210', email: 'ravi@mail.example' },
  });
  // Proves that the purchase was reported, since the next check would also pass if there were no
  // reports.
  expect(JSON.stringify(phone.reports)).toContain('BuyNow');
  expect(JSON.stringify(phone.reports)).not.toMatch(/Ravi|9876543210|ravi@/);
});

test('a gift card that has just sold out isn’t ordered, and the page shows a message', async () => {
  const { field } = await openCard();
  fireEvent.changeText(field, '500');
  // Set after the page has loaded, so it answers the request that follows the press. The amount
  // 500 is below the maximum of 1000, so only `isDisable` can stop the order.
  mockNextResponse({
    key: 'storeItem',
    status: 200,
    body: { name: 'Books', maxPrice: 1000, isDisable: true },
  });
  await buy();
  await screen.findByText('You can’t buy this gift card right now.');
  expect(screen.queryByText('Checkout')).toBeNull();
});

test.each([
  [422, 'Please enter valid gift card details'],
  [500, 'Retry Now'],
  [500, 'Back'],
])(
  'after the backend has refused a gift card order (status %d, "%s"), the customer can order again without retyping the amount',
  async (status, text) => {
    const { field } = await openCard();
    fireEvent.changeText(field, '500');
    await buy();
    mockNextResponse({ key: 'createOrder', status, body: { message: 'Invalid' } });
    fireEvent.press(await screen.findByRole('button', { name: /^Buy For/ }));
    // Status 422 shows just a toast, while status 500 shows an error with two buttons, and both
    // must lead back to the amount.
    if (status === 422) await waitFor(() => expect(say).toHaveBeenLastCalledWith(text, 'long'));
    else {
      await screen.findByText('Something went wrong');
      fireEvent.press(screen.getByRole('button', { name: text }));
    }
    // Looks the field up again, so that the check reads what is on the screen now.
    expect((await screen.findByLabelText('Gift card amount')).props.value).toBe('500');
    await buy();
    await screen.findByRole('button', { name: /^Buy For/ });
  },
);

// Unlike after status 422 or 500, the customer isn't led back to the amount here, because a second
// order could duplicate the first.
test('the customer can’t buy a gift card again while the result of the first payment is unknown', async () => {
  const { field } = await openCard();
  fireEvent.changeText(field, '2000');
  await buy();
  fireEvent.press(await screen.findByRole('checkbox', { name: /Reward Points/ }));
  // The response is lost, so the order may exist and may have used reward points.
  mockNextResponse({ key: 'createOrder', status: 0 });
  fireEvent.press(screen.getByRole('button', { name: /^Buy For/ }));
  await screen.findByText('We are checking your payment');
  fireEvent.press(screen.getByRole('button', { name: 'My Purchases' }));
  await screen.findByText('OrderHistory');
});
