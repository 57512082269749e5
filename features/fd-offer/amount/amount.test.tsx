/*
 * Tests the pages for choosing, changing and confirming a deposit against a simulated backend.
 * Most tests call `open`, which signs in a sample person, loads their offer and renders one page.
 * They then press amounts and check the credit limit shown, the requests sent and the cached
 * offer. `mockNextResponse` replaces upcoming responses of one endpoint to simulate delays,
 * invalid data and lost connections.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import FDAmountChange from './FDAmountChange';
import FDSelection from './FDSelection';
import ModifyFD from './ModifyFD';
import SelectFDSliderScreen from './SelectFDSliderScreen';

/**
 * Matches only the start of the label, so text after the amount doesn't matter. The comma keeps
 * amounts apart: "5,000" doesn't match "₹ 50,000".
 */
const chip = (amount: string) => screen.getByRole('radio', { name: new RegExp(`^₹ ${amount}`) });
const confirm = () => screen.getByRole('button', { name: 'Confirm FD Amount' });
/**
 * Amounts for which a price was requested, in the order of the requests. An amount that is missing
 * here was priced from stored data.
 */
const amounts = () => requests('calculateFd').map(({ body }) => (body as { amount: number }).amount);

/**
 * Signing in has to come first because the offer is fetched for that person. `known` is written to
 * `FD_OFFER_DATA` before rendering, so the page finds it on its first render. The names in the
 * last argument are the screens to which the tests expect to navigate.
 */
async function open(person: string, Page: Parameters<typeof renderScreen>[0], known: object = {}) {
  await signInAs(person);
  const { offerId } = await creditOffer.fetch();
  Object.assign(FD_OFFER_DATA, { offerId, ...known });
  renderScreen(Page, undefined, ['LiteFdSummary', 'ErrorScreen', 'LiteOfferScreen', 'LiteOfferScreen2']);
}
/**
 * Waits until the label appears, so the returned promise must be awaited.
 */
const limitIs = (text: string) => screen.findByLabelText(text);

describe('choosing a fixed deposit', () => {
  test('the page for choosing a fixed deposit shows the credit limit for the chosen amount', async () => {
    await open('uma', FDSelection);
    // The page starts with 5,000, and 5,000 * 1.1 is 5,500.
    await limitIs('₹ 5,500');
    fireEvent.press(chip('50,000'));
    // The multiplier depends on the amount: 50,000 * 1.25 is 62,500.
    await limitIs('₹ 62,500');
    screen.getByText('125%');
    // The deposit plus interest at 6.5%: 50,000 + 3,250.
    screen.getByLabelText('₹ 53,250');
    fireEvent.press(chip('5,000'));
    await limitIs('₹ 5,500');
    fireEvent.press(chip('50,000'));
    await limitIs('₹ 62,500');
    expect(chip('50,000')).toBeEnabled();
    fireEvent.press(chip('50,000'));
    // Four presses cause only one further request, because a price that was loaded once is used
    // again for the same amount.
    expect(amounts()).toEqual([5000, 50_000]);
    fireEvent.press(confirm());
    await screen.findByText('LiteFdSummary');
    expect(FD_OFFER_DATA).toMatchObject({ fdAmount: 50_000, creditLimit: 62_500, multiplier: 1.25 });
  });

  test('if the applicant quickly changes the amount of the fixed deposit, the page shows the credit limit for the new amount', async () => {
    await open('uma', FDSelection);
    await limitIs('₹ 5,500');
    // Delays the price for 50,000 so that it arrives after the price for 20,000, which is
    // requested later.
    mockNextResponse({ key: 'calculateFd', delayMs: 60 });
    fireEvent.press(chip('50,000'));
    // The old limit has to disappear at once, and the button stays disabled until the new amount
    // has a price.
    expect(screen.queryByLabelText('₹ 5,500')).toBeNull();
    expect(confirm()).toBeDisabled();
    fireEvent.press(chip('20,000'));
    await limitIs('₹ 22,000');
    // Waits longer than the delay of 60 ms, so the late price has arrived by now. It must not
    // replace 22,000, the limit for 20,000.
    await act(() => new Promise((resolve) => setTimeout(resolve, 80)));
    await limitIs('₹ 22,000');
  });

  test('the button "Confirm FD Amount" is disabled while no amount is selected for the fixed deposit', async () => {
    await open('uma', FDSelection);
    await limitIs('₹ 5,500');
    // Opens the field for another amount and closes it without typing. The previous amount is
    // still stored, but it no longer counts as chosen.
    fireEvent.press(screen.getByRole('button', { name: /^Enter FD Amount/ }));
    fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
    expect(confirm()).toBeDisabled();
    expect(chip('5,000')).not.toBeChecked();
    fireEvent.press(chip('5,000'));
    // Checked without waiting, since the price of 5,000 is already loaded.
    expect(confirm()).toBeEnabled();
  });

  test('the page for choosing a fixed deposit suggests no amount below the bank’s minimum deposit', async () => {
    await open('vik', FDSelection);
    await limitIs('₹ 11,000');
    // The response for 5,000 tells the app that this bank's minimum is higher, so a second request
    // follows for 10,000. Its limit is 10,000 * 1.1 = 11,000.
    expect(amounts()).toEqual([5000, 10_000]);
    expect(screen.getAllByRole('radio')).toHaveLength(3);
  });

  test('if the cached credit limit is for another deposit amount, the fixed deposit page loads the right limit', async () => {
    // The limit is 5,555 on purpose. The backend would answer 5,500, so the label shows whether
    // the stored or the fetched limit is used.
    const price = { creditLimit: 5555, multiplier: 1.1, interestRate: 6.5, tenureYears: 1 };
    await open('uma', FDSelection, { ...price, pricedAmount: 5000 });
    await limitIs('₹ 5,555');
    expect(amounts()).toEqual([]);
    screen.unmount();
    // The stored price now belongs to 6,000 while the page shows 5,000, so it must be ignored.
    await open('uma', FDSelection, { ...price, pricedAmount: 6000 });
    await limitIs('₹ 5,500');
  });

  // The first response lacks the maximum deposit, the second has no usable limit or multiplier,
  // and the third is empty. A price needs all four values.
  test.each([
    [{ creditLimit: 5500, multiplier: 1.1, minFdAmount: 5000 }],
    [{ creditLimit: null, multiplier: 'much', minFdAmount: 5000, maxFdAmount: 100_000 }],
    [{}],
  ])(
    'the page to choose a fixed deposit opens the error page after the invalid response %j',
    async (body) => {
      await open('uma', FDSelection);
      mockNextResponse({ key: 'calculateFd', status: 200, body });
      await screen.findByText('ErrorScreen');
    },
  );
});

describe('changing the proposed fixed deposit', () => {
  test('when the applicant confirms a changed fixed deposit, the credit limit from the backend replaces the app’s estimate', async () => {
    await open('uma', ModifyFD);
    await limitIs('₹ 22,000');
    // The page multiplies instead of showing `creditLimit`: 10,000 * 1.2 is 12,000, not 1. The
    // strings check that numbers sent as text are accepted.
    const odd = { creditLimit: 1, multiplier: '1.2', minFdAmount: '5000', maxFdAmount: 100_000 };
    mockNextResponse({ key: 'calculateFd', status: 200, body: odd });
    fireEvent.press(chip('10,000'));
    await limitIs('₹ 12,000');
    fireEvent.press(confirm());
    // A second press during the confirmation must not send a second request.
    fireEvent.press(confirm());
    await screen.findByText('LiteOfferScreen');
    expect(requests('confirmFd').map(({ body }) => body)).toEqual([
      { amount: 10_000, offerId: creditOffer.getData()?.offerId },
    ]);
    // The estimate was 12,000 because of the changed multiplier. The offer holds the backend's
    // 11,000.
    expect(creditOffer.getData()).toMatchObject({ approvedOffer: 11_000, fdAmount: 10_000 });
  });

  test('the card offer contains the changed amount of the fixed deposit, even if the backend’s response to the change is lost', async () => {
    await open('uma', ModifyFD);
    await limitIs('₹ 22,000');
    fireEvent.press(chip('10,000'));
    await limitIs('₹ 11,000');
    // The backend applies the change, but its response never reaches the app. The offer must still
    // show the new amount, without a second confirmation.
    mockNextResponse({ key: 'confirmFd', isLost: true });
    fireEvent.press(confirm());
    await screen.findByText('LiteOfferScreen');
    expect(creditOffer.getData()).toMatchObject({ approvedOffer: 11_000, fdAmount: 10_000 });
    expect(requests('confirmFd')).toHaveLength(1);
  });

  test('if a connection error occurs while the applicant confirms the amount of their fixed deposit, they can immediately try again', async () => {
    const show = jest.spyOn(toast, 'show');
    await open('uma', ModifyFD);
    await limitIs('₹ 22,000');
    // Status 0 simulates a failed connection.
    mockNextResponse({ key: 'confirmFd', status: 0 });
    fireEvent.press(confirm());
    await waitFor(() => expect(show).toHaveBeenCalledWith(SETTING_UNKNOWN, 'short'));
    // The button has to be enabled again before the second press, otherwise that press would have
    // no effect.
    await waitFor(() => expect(confirm()).toBeEnabled());
    fireEvent.press(confirm());
    await screen.findByText('LiteOfferScreen');
  });
});

describe('changing a confirmed deposit', () => {
  test('an applicant can still change the amount of a fixed deposit before they pay for it', async () => {
    await open('uma', FDAmountChange);
    await limitIs('₹ 22,000.00');
    fireEvent.press(screen.getByRole('button', { name: 'Change your FD Amount' }));
    // The typed decimals are dropped: the request below contains '30000'. The limit is 30,000 *
    // 1.1 = 33,000.
    typeKeys('Enter FD Amount', '30000.00');
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await limitIs('₹ 33,000.00');
    fireEvent.press(confirm());
    await waitFor(() => expect(creditOffer.getData()?.fdAmount).toBeNull());
    expect(requests('fdAmountChange')[0].body).toMatchObject({ fdAmount: '30000' });
  });

  test('the page for changing the amount of a fixed deposit opens the error page if the response contains no credit limit', async () => {
    await open('uma', FDAmountChange);
    mockNextResponse({ key: 'calculateFd', status: 200, body: { minFdAmount: 5000, maxFdAmount: 100_000 } });
    await screen.findByText('ErrorScreen');
  });

  test('the page for changing the amount of a fixed deposit shows "Retry" if the credit limit can’t be loaded', async () => {
    await open('uma', FDAmountChange);
    // The three failures cover the attempts before "Retry" appears. The request after pressing it
    // gets a normal response.
    mockNextResponse({ key: 'calculateFd', status: 0, times: 3 });
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
    await limitIs('₹ 22,000.00');
  });
});

test('after the applicant confirms the fixed deposit amount on the slider page, the credit limit from the backend replaces the app’s estimate', async () => {
  await open('uma', SelectFDSliderScreen);
  // The slider page shows its loading state for one second, which is also the default timeout of
  // `findByRole`, so the test allows more.
  const slider = await screen.findByRole('adjustable', {}, { timeout: 2000 });
  // One step raises 55,000 to 60,000, and the preview becomes 60,000 * 1.1 = 66,000.
  act(() => slider.props.onAccessibilityAction({ nativeEvent: { actionName: 'increment' } }));
  screen.getByLabelText('₹ 66,000');
  fireEvent.press(confirm());
  await screen.findByText('LiteOfferScreen2');
  // The backend grants 75,000, which is 1.25 times the deposit, instead of the previewed 66,000.
  expect(creditOffer.getData()).toMatchObject({ approvedOffer: 75_000, fdAmount: 60_000 });
});

test('if a customer who already has a card opens the page for choosing a fixed deposit, the home page opens instead', async () => {
  await signInAs('asha');
  renderScreen(FDSelection);
  await screen.findByText('home');
  // Without a request for a price, it's clear that the page itself did not start its work before
  // the detour.
  expect(requests('calculateFd')).toEqual([]);
});
