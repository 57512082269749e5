/*
 * Tests the card details above a merchant's web page, partly through the store alone and partly
 * through the rendered screen. The store outlives each test, so it is reset before the next one.
 * The card list must be loaded after sign-in, because the toggles look up the primary card in it.
 * Server errors are simulated for single requests with `mockNextResponse`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backgroundProcess } from '../../platform/backgroundProcess';
import { toast } from '../../platform/toast';
import { mockNextResponse, phone, signInAs } from '../../sandbox/testing';
import { CardDetailsList } from '../../shared/card/details/CardDetailsList';
import { useCallStateStore } from '../../shared/launch/guards/useCallStateStore';
import { MERCHANT_OFFER_DATA } from '../../shared/rewards/MERCHANT_OFFER_DATA';
import { renderScreen } from '../../ui/testing/renderScreen';
import { initialState, useWebRedirection } from './useWebRedirection';
import WebRedirection, { logMerchantPage } from './WebRedirection';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const { toggleCardDetails, toggleCvvVisibility, resetState } = useWebRedirection.getState();
/**
 * Returns all visible state as one list, so that each comparison also notices a detail that should
 * have been hidden.
 */
const shown = () => {
  const { showCardDetails, showCardNumber, isCvvLoading, data } = useWebRedirection.getState();
  return [showCardDetails, showCardNumber, isCvvLoading, data.cardNumber, data.expiryDate, data.cvv];
};
const FULL = '4111111111114321';
const MASKED = 'XXXXXXXXXXXX4321';
const { cvv, cardNumber, expiryDate } = initialState.data;
/**
 * The placeholder at the start has no real digits. It differs from `MASKED`, which ends in the
 * last four digits of the card.
 */
const START = [false, false, false, cardNumber, expiryDate, cvv];

beforeEach(async () => {
  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  // This also starts a new visit, so late responses from the previous test are ignored.
  resetState();
});

test('on a merchant’s web page, the customer can show the card number or the CVV, but never both at once', async () => {
  await toggleCardDetails();
  expect(shown()).toEqual([true, true, false, FULL, '07/29', 'XXX']);
  await toggleCvvVisibility();
  // Switching to the CVV masks the expiry date together with the card number.
  expect(shown()).toEqual([true, false, false, MASKED, 'XX/XX', '123']);
  await toggleCvvVisibility();
  expect(shown()).toEqual([true, true, false, FULL, '07/29', 'XXX']);
  await toggleCardDetails();
  expect(shown()).toEqual([false, false, false, MASKED, 'XX/XX', 'XXX']);
});

test('the app shows an error message if it can’t load the CVV of the customer’s card', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'cardStatus', status: 500 });
  await toggleCardDetails();
  expect(shown()).toEqual(START);
  // Only one response was set to fail, so the same action now succeeds.
  await toggleCardDetails();
  mockNextResponse({ key: 'retrieveCardCvv', status: 500 });
  await toggleCvvVisibility();
  // The CVV stays empty after the failure, and the card number doesn't come back.
  expect(shown()).toEqual([true, false, false, MASKED, 'XX/XX', '']);
  // The failed card status request caused no toast: that error is ignored, and the page stays as
  // it was.
  expect(say.mock.calls).toEqual([['Unable to get CVV', 'long']]);
});

test.each([
  ['another page of the app', 'Profile', undefined],
  // `renderScreen` shows the merchant's web page on the route `StatusScreen`.
  ['another merchant’s page from a notification', 'StatusScreen', { link: 'https://other.example' }],
] as const)(
  'card details that are shown above a merchant’s web page are hidden when the customer opens %s',
  async (_, route, params) => {
    const { navigation } = renderScreen(WebRedirection, { link: 'https://shop.example' }, ['Profile']);
    await act(toggleCardDetails);
    // Both requests start before the customer leaves and are not awaited, so their responses
    // arrive during the next visit.
    const late = [toggleCvvVisibility(), toggleCardDetails()];
    // In the app, `StatusScreen` has no parameters, so its type doesn't allow the link.
    act(() => navigation.navigate(route, params as never));
    expect(shown()).toEqual(START);
    await act(() => Promise.all(late));
    // The responses belong to an earlier visit number, so they change nothing.
    expect(shown()).toEqual(START);
  },
);

test('a card number that the customer copies on a merchant’s web page is removed from the clipboard after five minutes', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // Replaces the real removal, so that the test checks only the request for it.
  const remove = jest.spyOn(backgroundProcess, 'removeCardData').mockReturnValue();
  renderScreen(WebRedirection, { link: 'https://shop.example' });
  await act(toggleCardDetails);
  const copyNumber = () => fireEvent.press(screen.getByRole('button', { name: 'Copy Card number' }));

  useCallStateStore.setState({ isVisible: true });
  copyNumber();
  // During a call nothing is copied, and a message tells the customer why.
  expect(say).toHaveBeenCalledWith(expect.stringMatching(/^End your call/), 'long');
  expect(phone.clipboard).toBe('');

  useCallStateStore.setState({ isVisible: false });
  copyNumber();
  await waitFor(() => expect(say).toHaveBeenLastCalledWith('Card number copied', 'long'));
  // The screen shows the number in groups of four, but the clipboard gets it without spaces.
  expect(phone.clipboard).toBe(FULL);
  // 300,000 milliseconds are 5 × 60 × 1,000, which is five minutes.
  expect(remove).toHaveBeenCalledWith([FULL], 300_000);
});

test('analytics events about merchants’ web pages contain no customer data from URLs', () => {
  const logged = () =>
    phone.reports.filter(({ params }) => JSON.stringify(params)?.includes('Web_CTA_Clicked'));
  const url = 'https://www.shop.example/pay?token=secret#id=secret';
  // Not logged, because the customer didn't come from a merchant offer. The next call has that
  // flag but no title, so it isn't logged either.
  logMerchantPage({ title: 'Shop', url });
  MERCHANT_OFFER_DATA.isFromMerchantPage = true;
  logMerchantPage({ title: '', url });
  expect(logged()).toEqual([]);
  logMerchantPage({ title: 'x'.repeat(150), url });
  expect(logged()).toMatchObject([
    { params: { 'Page Title': 'x'.repeat(99), 'Page URL': 'shop.example/pay' } },
  ]);
});
