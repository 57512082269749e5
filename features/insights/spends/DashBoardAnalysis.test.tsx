/*
 * Tests the spending analysis with purchases that each test puts into the sandbox: totals,
 * filters, failed or late responses and groups. `openAs` prepares the customer's data and the mini
 * statement before it renders the page, because the page starts loading as soon as it opens.
 * `asked` then reads the recorded requests, which shows whether a step caused a refetch or worked
 * with the months already loaded. Some tests also use the stores `cardSpends` and `useSpendFilter`
 * directly, since these live outside the page.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { familyMember } from '../../../sandbox/records/familyMember';
import { type Transaction, transaction } from '../../../sandbox/records/transaction';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { miniStatement } from '../../../shared/transactions/miniStatement';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { useSpendFilter } from '../filter/useSpendFilter';
import { groupSpends } from '../groups/groupSpends';
import { cardSpends } from './cardSpends';
import DashBoardAnalysis from './DashBoardAnalysis';

const show = jest.fn();
/**
 * Used both as the spender of a purchase and as a family member. The shared `realId` connects the
 * two, which the member filter depends on.
 */
const tanvi = { firstName: 'Tanvi', realId: 'ch-tanvi' };
const family = [familyMember({ ...tanvi, mobileNo: '9876500242' })];

/**
 * Returns a purchase on the first day of a month, because later days may be in the future. `back` is the number of
 * months before the current month.
 */
const bought = (back: number, merchant: string, amount: number, details: Partial<Transaction> = {}) =>
  transaction({
    transactionId: `${back} ${merchant}`,
    transactionDateTime: `${monthBack(back).fromDate}T00:00:01`,
    ...{ merchant, amount },
    ...details,
  });

async function openAs(name: string, transactions: Transaction[], params?: object) {
  // Changes the sandbox's customer in place, before anything requests the transactions or the
  // family.
  Object.assign(await signInAs(name), { transactions, family });
  // The home tab has always loaded the mini statement before customers open this page.
  await miniStatement.ensureData();
  Object.assign(GLOBAL_DATA, { startYY: '20', startMM: '01' });
  return renderScreen(DashBoardAnalysis, params, [
    'TransactionsDetails',
    'TransactionSearch',
    'BudgetBenefits',
    'BudgetSpendsPlanner',
  ]);
}
/**
 * Presses the first match, because several buttons can have a matching name, whereas `findByRole`
 * would fail on more than one.
 */
const press = async (name: string | RegExp) => {
  const [button] = await screen.findAllByRole('button', { name });
  await act(async () => fireEvent.press(button));
};
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * Turns each request into a pair of start date and members, for example `[first(0), 'all']` if the
 * query names no members.
 */
const asked = () =>
  requests('transactions_v2').map(({ query }) => [query.startDate, query.filterRealIds ?? 'all']);
const first = (back: number) => monthBack(back).fromDate;

beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

/**
 * Returns new records on each call, so that a test can change its list without affecting others.
 * The spends of the current month are 1200.1 + 300.2 = 1500.3: the credit is a refund, the
 * reversed purchase doesn't count and the last one belongs to the month before.
 */
const two = () => [
  bought(0, 'Sahyadri Books', 1200.1),
  bought(0, 'Raga Music', 300.2, { spender: tanvi }),
  bought(0, 'Kaveri Electronics', 900, { type: 'credit' }),
  bought(0, 'Matinee', 50, { state: 'Reversed' }),
  bought(1, 'Nilgiri Cycles', 5400),
];

test('the spending analysis shows how much the customer has spent in the current month', async () => {
  await openAs('asha', two());
  await screen.findByText('Nilgiri Cycles');
  screen.getByLabelText('₹ 1,500.30');
  screen.getByText(`Total Spends in ${monthBack(0).title}`);
  // Simulates scrolling to the end of the list.
  await act(() => cardSpends.getState().loadMore());
  // Each of the six months is requested once, newest first, so scrolling on must not load a month
  // again.
  expect(asked()).toEqual([0, 1, 2, 3, 4, 5].map((back) => [first(back), 'all']));
  screen.getAllByText('There are no transactions to display for this month');
});

test('if the current month’s transactions can’t be loaded, the spending analysis shows a retry button instead of a total', async () => {
  mockNextResponse({ key: 'transactions_v2', status: 500 });
  await openAs('asha', two());
  await screen.findByText('We couldn’t load your transactions');
  expect(show).toHaveBeenCalledWith('Service Unavailable', 'long');
  // A failed request must not look like a month without spends, so no total of ₹ 0 may appear.
  expect(screen.queryByLabelText(/₹ 0/)).toBeNull();
  await press('Try again');
  await screen.findByText('Sahyadri Books');
});

test('the filter of the spending analysis can still be changed if the filtered transactions can’t be loaded', async () => {
  mockNextResponse({ key: 'transactions_v2', status: 500 });
  await openAs('asha', two(), { memberFilter: tanvi.realId });
  await screen.findByText('We couldn’t load your transactions');
  await press(/^Filter/);
  // Removes the member filter. The mocked failure is used up by now, so the request that follows
  // succeeds.
  tick('All');
  await press('Apply');
  await screen.findByText('Sahyadri Books');
});

test('after the transaction cache is invalidated, the spending analysis shows new purchases', async () => {
  const { navigation } = await openAs('asha', two());
  await screen.findByText('Sahyadri Books');
  // Adds the purchase to the sandbox only, so the page can't show it before it requests the
  // transactions again.
  personNamed('asha').transactions.unshift(bought(0, 'Konkan Fuels', 700));
  // Leaves the page and comes back, which runs its focus effect again without rendering a new
  // page.
  const visit = async () => {
    await act(async () => navigation.push('TransactionSearch'));
    await act(async () => navigation.goBack());
  };
  await visit();
  // Returning alone doesn't refetch as long as the cache is valid, so the new purchase is still
  // missing.
  expect(screen.queryByText('Konkan Fuels')).toBeNull();
  miniStatement.invalidate();
  await visit();
  await screen.findByText('Konkan Fuels');
  // One request comes from opening the page and one from the visit after the invalidation. A third
  // would mean that the first visit had refetched too.
  expect(asked().filter(([month]) => month === first(0))).toHaveLength(2);
});

test('if another page opens the spending analysis for a family member, the analysis only shows that member’s spends', async () => {
  const { navigation } = await openAs('asha', two(), { memberFilter: tanvi.realId });
  await screen.findByText('Card holder: Tanvi');
  screen.getByLabelText('₹ 300.20');
  // The set has a single entry only if no request was sent for all members, not even before the
  // passed filter was applied.
  expect(new Set(asked().map(([, members]) => members))).toEqual(new Set([tanvi.realId]));
  // The page for a new budget must not show the member's spends as those of the customer.
  expect(GLOBAL_DATA.spends).toBeNull();

  await press(/^Filter/);
  tick('All');
  await press('Apply');
  await screen.findByText('Sahyadri Books');
  // With all members selected, the total is that of the card again and is stored for the page that
  // creates a budget.
  expect(GLOBAL_DATA.spends).toBe(1500.3);
  // After the customer has changed the filter, returning from another page doesn't apply the passed member again.
  await act(async () => navigation.push('TransactionSearch'));
  await act(async () => navigation.goBack());
  screen.getByText('Sahyadri Books');
});

test('the customer can filter the spending analysis by a family member who has just joined', async () => {
  await openAs('asha', two());
  await screen.findByText('Sahyadri Books');
  const person = await signInAs('asha');
  // The member joins after the page has been opened, so they aren't in the family that the page
  // started with.
  person.family = [...family, { ...family[0], realId: 'ch-new', firstName: 'Nila' }];
  await act(() => useSpendFilter.getState().showMember('ch-new'));
  expect(useSpendFilter.getState().applied.members).toEqual(['ch-new']);
  // An id that belongs to nobody in the family leaves the filter as it was.
  await act(() => useSpendFilter.getState().showMember('ch-nobody'));
  expect(useSpendFilter.getState().applied.members).toEqual(['ch-new']);
});

test('if the filter of the spending analysis is changed twice, a late response for the first filter is ignored', async () => {
  await openAs('asha', two());
  await screen.findByText('Sahyadri Books');
  await press('Filter');
  tick(monthBack(1).title);
  // Delays the response for the first filter by 150 ms, so that the response for the second one
  // overtakes it.
  mockNextResponse({ key: 'transactions_v2', delayMs: 150 });
  await press('Apply');
  await press(/^Filter/);
  tick(monthBack(0).title);
  tick('Tanvi');
  await press('Apply');
  await screen.findByText('Raga Music');
  // Waits longer than the delay of 150 ms, so that the late response has arrived before the
  // checks. Without this, the test would pass even if that response replaced the list afterwards.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  screen.getByText('Raga Music');
  screen.getByText(`Total Spends in ${monthBack(0).title}`);
  // This purchase isn't Tanvi's, so it would only be visible if the second filter had been lost.
  expect(screen.queryByText('Sahyadri Books')).toBeNull();
});

test('filtering the spending analysis by payment type sends no request', async () => {
  await openAs('asha', two());
  await screen.findByText('Nilgiri Cycles');
  // Counted after the first months have loaded. Neither applying an unchanged filter nor changing
  // only the payment type may add to it.
  const before = asked().length;
  await press('Filter');
  await press('Apply');
  await press('Filter');
  tick('Refunds');
  await press('Apply');
  expect(asked()).toHaveLength(before);
  screen.getByText('Kaveri Electronics');
  expect(screen.queryByText('Sahyadri Books')).toBeNull();
  screen.getByText(`Total Refunds in ${monthBack(0).title}`);
  screen.getByLabelText('₹ 900.00');
});

test('if the backend has no transactions, the list by category says that there are no spends yet', async () => {
  await signInAs('asha');
  // The page treats this status as an answer without transactions, so it shows the message for an
  // empty list and no retry button.
  mockNextResponse({ key: 'transactions_v2', status: 426 });
  renderScreen(DashBoardAnalysis);
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Categories' })));
  await screen.findByText('No Spends Yet');
});

test('pressing a category in the spending analysis opens its transactions', async () => {
  await openAs('asha', [...two(), bought(0, 'Raga Music', 99.9, { category: 'Media' })]);
  await screen.findByText('Sahyadri Books');
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Categories' })));
  await press(/^Food & Dining/);
  // Searches only the opened layer, because the same merchant may also be present on the page
  // beneath it.
  await within(await screen.findByTestId('layer')).findByText('Sahyadri Books');
  await press(/^Sahyadri Books/);
  await screen.findByText('TransactionsDetails');
});

test('the spending analysis groups purchases without a category under "Other"', () => {
  const spent = (amount: number | undefined, category?: string) => ({ amount, category, type: 'debit' });
  const groups = groupSpends(
    [spent(0.1, 'Fuel'), spent(0.2, 'Fuel'), spent(0.6), spent(undefined)],
    'category',
  );
  // The total is 0.1 + 0.2 + 0.6 = 0.9, so the shares are 0.6 / 0.9 = 66.7 and 0.3 / 0.9 = 33.3
  // percent. The exact 0.3 requires rounding, since 0.1 + 0.2 gives 0.30000000000000004 in
  // JavaScript. The purchase without an amount adds nothing, and the largest group comes first.
  expect(groups).toMatchObject([
    { name: 'Other', amount: 0.6, percentageOfTotal: 66.7, totalPointsEarned: 0 },
    { name: 'Fuel', amount: 0.3, percentageOfTotal: 33.3 },
  ]);
  expect(groupSpends([], 'merchant')).toEqual([]);
});
