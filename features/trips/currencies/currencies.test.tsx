/*
 * Tests the amount rules and the number format directly, then drives the whole calculator screen
 * through its text field and buttons. The screen tests sign in, wait for the first conversion and
 * then compare what is shown with the requests that were recorded. Answers come from the sandbox
 * unless a test replaces the next one. Its rate turns 1000 rupees into 11.99 dollars, from which
 * the other expected results follow, such as 59.95 for 5000.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { checkAmount } from './checkAmount';
import ForexCalculator from './ForexCalculator';
import { worthText } from './worthText';

/**
 * Repeated here because checkAmount.ts doesn't export this text, so a change there must be made
 * here too.
 */
const RANGE = 'Please enter an amount between 1 and 999999999';
/**
 * Placeholder in the result's place while there is no converted amount.
 */
const NONE = ' -';

test.each([
  ['', {}],
  ['0', { error: 'Please enter a valid amount' }],
  ['1,00,000', { amount: '100000' }],
  ['1000000000', { amount: '1000000000' }],
  ['123456789012', { amount: '123456789012', error: RANGE }],
  ['1.12345678901', { error: RANGE, isNoAmount: true }],
  ['ten', { isNoAmount: true }],
  ['12&base=TARGET', { error: RANGE, isNoAmount: true }],
])('`checkAmount` validates the typed amount %j', (typed, expected) => {
  // toEqual ignores properties that are undefined, so a result with error: undefined still matches
  // a row that lists only the amount.
  expect(checkAmount(typed)).toEqual(expected);
});

test('the currency converter shows amounts below 1 with four decimals', () => {
  // 1 is the boundary: it already gets two decimals, while 0.0036 would be rounded to 0.00 without
  // the four-decimal branch.
  expect([0.0036, 0.9999, 1, 180000000].map(worthText)).toEqual([
    '0.0036',
    '0.9999',
    '1.00',
    '18,00,00,000.00',
  ]);
});

/**
 * The pattern leaves the currency open, because the label ends differently after the currencies
 * are swapped.
 */
const field = () => screen.getByLabelText(/^Amount in/);
const type = (text: string) => fireEvent.changeText(field(), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Lists the amounts of all conversion requests in order, including the 1000 that the calculator
 * converts on opening.
 */
const asked = () => requests('getConversionRate').map(({ query }) => query.amount);

describe('currency calculator', () => {
  beforeEach(async () => {
    await signInAs('asha');
    renderScreen(ForexCalculator);
    // Waiting for the first result ensures that its request is already recorded and can't arrive
    // in the middle of a test.
    await screen.findByText('11.99');
  });

  test('in the currency calculator, a new amount is converted automatically', async () => {
    type('1,000.');
    expect(screen.queryByText('11.99')).toBeNull();
    // Typing again before the pause has ended restarts the timer, so 1,000. is never sent and the
    // requests jump from 1000 to 5000.
    type('5000');
    screen.getByText(NONE);
    await screen.findByText('59.95');
    expect(asked()).toEqual(['1000', '5000']);

    // The amount stays 5000 but now counts as dollars, which gives 4,17,000.00 rupees.
    press('Swap currencies');
    screen.getByText(NONE);
    await screen.findByText('4,17,000.00');
    expect(requests('getConversionRate').at(-1)?.query).toMatchObject({
      sourceCurrencyCode: 'USD',
      destinationCurrencyCode: 'INR',
    });
  });

  test('if the customer changes the amount in the currency calculator, a late result for the old amount is ignored', async () => {
    mockNextResponse({ key: 'getConversionRate', delayMs: 1500 });
    type('100');
    await waitFor(() => expect(asked()).toEqual(['1000', '100']));
    type('200');
    await screen.findByText('2.40');
    // The answer for 100 takes 1500 ms. The typing pause before 200 is sent plus this second go
    // past that, so the late answer has arrived when 2.40 is checked again.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
    screen.getByText('2.40');
  });

  test.each([
    ['no response', { status: 0 }],
    ['an error status', { status: 503 }],
    [
      'a rate of 0',
      { status: 200, body: { data: { destinationAmountWithoutMarkup: 0, conversionRate: 0 } } },
    ],
    ['an invalid response', { status: 200, body: [] }],
  ])('the currency calculator shows an error with a retry button after %s', async (_, answer) => {
    // Only the next answer is replaced, so the retry gets the sandbox's normal one and 300 becomes
    // 3.60.
    mockNextResponse({ key: 'getConversionRate', ...answer });
    type('300');
    await screen.findByText(/^The conversion rates are taking longer/);
    screen.getByText(NONE);
    press('Retry');
    await screen.findByText('3.60');
  });

  test('the currency calculator shows no retry button if the backend refuses the amount', async () => {
    // The local check rejects only a single 0. The text 00 matches the number pattern and is sent,
    // so this message comes from the backend's refusal.
    type('00');
    await screen.findByText('Please enter a valid amount');
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  });

  test('the currency calculator shows how much the customer saves in foreign exchange fees for the typed amount', async () => {
    type('20000');
    press('Calculate savings');
    await screen.findByText('on forex fees with Quorvel');
    expect(requests('forexCalculator').map(({ query }) => query.amount)).toEqual(['20000']);
  });

  test('the currency calculator sends no request if the amount is invalid', async () => {
    const tell = jest.spyOn(toast, 'show').mockImplementation(() => {});
    type('a lot');
    press('Calculate savings');
    // 0 yields an error text but not isNoAmount, so it adds no toast to the one for the first
    // text.
    type('0');
    press('Calculate savings');
    screen.getByText('Please enter a valid amount');
    type('');
    expect(tell).toHaveBeenCalledTimes(1);
    press('Calculate savings');
    const told = ['Not a valid amount! Please enter valid amount!', 'long'];
    expect(tell.mock.calls).toEqual([told, told]);
    expect(requests('forexCalculator')).toHaveLength(0);
  });
});
