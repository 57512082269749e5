/*
 * Tests the search page against the sandbox backend: the points offer behind a row, repaying with
 * points, and the handling of empty, late and failed searches. `searchAs` signs in and renders the
 * page with an initial search, so each test starts with a request already sent. The tests for
 * repaying skip the swipe gesture: they call `ask` of the `useDraggedRow` store and continue with
 * the buttons of the sheets.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { useDraggedRow } from '../../../shared/transactions/row/useDraggedRow';
import { renderScreen } from '../../../ui/testing/renderScreen';
import TransactionSearch from './TransactionSearch';

/**
 * Shared by all tests. `beforeEach` clears its calls, so that a toast from one test can't satisfy
 * the next.
 */
const show = jest.fn();
const cafe = { transactionId: '412300000001', amount: 250.5 };

/**
 * The balances are fetched before the page is rendered. The third argument of `renderScreen` names
 * the page that the last test opens from a row.
 */
async function searchAs(name: string, searchText: string) {
  await signInAs(name);
  await balances.fetch();
  return renderScreen(TransactionSearch, { searchText }, ['TransactionsDetails']);
}
/**
 * The async `act` also lets the promises settle that the press handler has started.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

/**
 * Query option to find the text behind a row, which is hidden from screen readers. Customers see this text when they
 * swipe the row.
 */
const below = { includeHiddenElements: true };

test('swiping a purchase in the search results sideways shows its price in reward points', async () => {
  await searchAs('asha', 'cafe');
  await screen.findByText('Repay now with', below);
  screen.getByText(/^2,505/, below);
  // Found with `below` but not without it, so the price is hidden from screen readers.
  expect(screen.queryByText(/^2,505/)).toBeNull();
  // The price is 2,505 points, so a balance of 2,500 leaves the customer exactly 5 points short.
  act(() => pointsBalance.updateData((known) => ({ ...known, rewardPointsBalance: 2500 })));
  screen.getByText('Inadequate points.', below);
  screen.getByText(/^5\.00 points more\.$/, below);
  // With the balance forgotten, the row must not mention points at all.
  act(pointsBalance.forget);
  expect(screen.queryByText(/points/, below)).toBeNull();
});

test('screen readers announce the points that a transaction has earned', async () => {
  await searchAs('asha', 'cafe');
  // The pattern is anchored at both ends, so a label with further text doesn't match.
  await screen.findByLabelText(/^\d+ points$/);
});

test('a customer who swipes a transaction and presses "Redeem Now" repays it with reward points', async () => {
  await searchAs('asha', 'cafe');
  await screen.findByText('Repay now with', below);
  const close = jest.fn();
  const statementCall = jest.fn();
  act(() => useDraggedRow.getState().ask({ purchase: cafe, close, statementCall }));
  await press('Redeem Now');
  await screen.findByText(/Redeemed$/);
  expect(screen.queryByText('Repay now with', below)).toBeNull();
  expect(statementCall).toHaveBeenCalledTimes(1);
  expect(GLOBAL_DATA.outstandingBalance[0]).toBe(12250);
  screen.getByText(/You paid ₹ .* of the card bill with .* points/);
});

// Columns: status of the response, expected toast, and how often the row's `close` is called.
// After 400 and 412 it isn't called, after 417 and 404 it is called once.
test.each([
  [400, 'Request Declined. Your card outstanding is low', 0],
  [412, 'No outstanding balance available for redemption', 0],
  [417, 'Not Enough Points', 1],
  [404, 'Please try after some time', 1],
])(
  'if the backend refuses to repay a swiped transaction with points (status %s), the customer sees the reason',
  async (status, text, closed) => {
    await searchAs('asha', 'cafe');
    mockNextResponse({ key: 'redeemTransaction', status });
    const close = jest.fn();
    act(() => useDraggedRow.getState().ask({ purchase: cafe, close }));
    await press('Redeem Now');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
    await waitFor(() => expect(close).toHaveBeenCalledTimes(closed));
    expect(screen.queryByText(/Redeemed$/)).toBeNull();
  },
);

test('if a transaction search fails, the app shows an error instead of "No transactions found"', async () => {
  const { navigation } = await searchAs('asha', 'cafe');
  const box = await screen.findByLabelText('Find Transactions');
  await press(/Blue Lantern Cafe/);
  await screen.findByText('TransactionsDetails');
  // `box` was found before the page was left and is used again from here on, so the search page
  // must stay mounted below the details page.
  act(() => navigation.goBack());

  const search = async (text: string) => {
    fireEvent.changeText(box, text);
    await act(async () => fireEvent(box, 'submitEditing'));
  };
  await search('zzz');
  await screen.findByText('No transactions found');
  fireEvent.changeText(box, '');
  expect(screen.queryByText('No transactions found')).toBeNull();
  // Submitting an empty field sends nothing. The two requests are the initial "cafe" and "zzz".
  await act(async () => fireEvent(box, 'submitEditing'));
  expect(requests('searchTransactions')).toHaveLength(2);

  // The response takes 100 ms and the field is cleared before that. After 200 ms the late, empty
  // result must not have brought the message back.
  mockNextResponse({ key: 'searchTransactions', delayMs: 100 });
  await search('zzz');
  fireEvent.changeText(box, '');
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByText('No transactions found')).toBeNull();

  // A successful status without a `transactions` list counts as a failure, not as an empty result.
  mockNextResponse({ key: 'searchTransactions', status: 200, body: {} });
  await search('books');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Error in Service', 'long'));
  expect(screen.queryByText('No transactions found')).toBeNull();
  // The mock covers one response only, so the retry for "books" gets the sandbox's usual answer.
  await press('Retry');
  await screen.findByRole('button', { name: /Sahyadri Books/ });
});
