/*
 * Tests the points history at three levels: the functions that turn single entries into rows, the
 * `bonuses` store that loads month by month, and the pages that show the result. The store tests
 * queue responses for the sandbox backend and then compare the start dates of the requests with
 * the expected months. The last tests cover the balance after a purchase with a deal and the error
 * that replaces an outdated list.
 */
import { randomUUID } from 'node:crypto';
import { screen } from '@testing-library/react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { buyAtDeal } from '../../../sandbox/answers/deals';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import LifeTimeBurn from '../burned/LifeTimeBurn';
import ActivityHistory from './ActivityHistory';
import { bonusRow, dealRow, fivexRows, referralRow, spendRow, usedRow } from './HistoryRow';
import { bonuses } from './histories';
import { readDealReward } from './readDealReward';

// The dates are chosen for their edge cases: going back from January changes the year, and 30
// March minus one month must not become 30 February, which JavaScript would turn into 1 March.
test.each([
  [0, new Date(2024, 0, 31), ['January', '2024', '2024-01-01', '2024-01-31']],
  [1, new Date(2024, 0, 31), ['December', '2023', '2023-12-01', '2023-12-31']],
  [1, new Date(2024, 2, 30), ['February', '2024', '2024-02-01', '2024-02-29']],
])(
  '`monthBack` returns the name, the first day and the last day of the month %i months ago',
  (months, today, [title, year, fromDate, toDate]) => {
    expect(monthBack(months, today)).toMatchObject({ title, year, fromDate, toDate });
  },
);

/**
 * A purchase that earns points. The cases below override single fields of it.
 */
const spend = { totalPointsEarned: 12, merchant: 'Shopz', transactionDateTime: '2024-01-05T14:05:00' };
// The row functions return lists, so an entry that must not be shown gives an empty list and `row`
// is undefined. The text "undefined" in two titles means that the row has no status. The second
// case shows that `Hold` outweighs `pointsSettled: true`.
test.each([
  [spendRow({ ...spend, state: 'Settled' }), 'Points Earned SETTLED'],
  [spendRow({ ...spend, state: 'Hold', pointsSettled: true }), 'Points Earned PENDING'],
  [spendRow({ ...spend, type: 'credit', pointsSettled: false }), 'Points Reversed PENDING'],
  [spendRow({ ...spend, category: 'Repayments' }), undefined],
  [spendRow({ ...spend, totalPointsEarned: 0 }), undefined],
  [usedRow({ rewardPoints: 5, credit: true }), 'Points Refund undefined'],
  [usedRow({ rewardPoints: 5 }), 'Points Used undefined'],
  [referralRow({ points: 0 }), undefined],
  [[bonusRow({ status: 'credited' })], 'Bonus CREDITED'],
])('the points history shows the right title and status for the entry %j', ([row], shown) => {
  expect(row && `${row.title} ${row.status}`).toBe(shown);
});
test.each([
  ['COMPLETED', false],
  ['CREDITED', false],
  ['ACTIVE', true],
  ['EXPIRED', true],
  ['REVERSED', true],
])(
  'in the points history, the points of a deal with the status %s are shown in grey: %s',
  (bffCustomerOfferState, isUncredited) => {
    expect(dealRow({ bffCustomerOfferState }).isUncredited).toBe(isUncredited);
  },
);
test('the points history shows the date of each purchase', () => {
  expect(spendRow(spend)[0].secondline).toBe('05 January, 2024');
  const month = { originalMonth: 'MARCH', originalYear: 2024, liveBoostData: [{ bonusPoints: 5 }] };
  expect(fivexRows(month)[0].secondline).toBe('March, 2024');
});

describe('points history', () => {
  // Lists the first day of each requested month, in the order of the requests.
  const asked = () => requests('bonusPoint').map(({ query }) => query.startDate);
  // Queues one response with the given number of bonuses. With 0, the body lacks the history
  // altogether.
  const answer = (rows: number) =>
    mockNextResponse({
      key: 'bonusPoint',
      status: 200,
      body: rows
        ? { bonusRewardsHistory: [{ bonusData: { A: Array(rows).fill({ rewardPoints: 1 }) } }] }
        : {},
    });
  // Depends on the current date, so its result changes when a test moves the clock.
  const first = (months: number) => monthBack(months).fromDate;

  beforeEach(async () => {
    await signInAs('pooja');
    // Puts the first month of the card in January 2020, so that the history doesn't end early in
    // tests that don't set their own start.
    Object.assign(GLOBAL_DATA, { startYY: '20', startMM: '01' });
  });

  test('the points history skips months without entries', async () => {
    // The empty month is requested but not kept. Four rows don't end the refresh yet, so a third
    // month is loaded, which makes seven rows.
    for (const rows of [0, 4, 3]) answer(rows);
    await bonuses.getState().refresh();
    expect(asked()).toEqual([first(0), first(1), first(2)]);
    expect(bonuses.getState().months.map(({ data }) => data.length)).toEqual([4, 3]);
  });

  test('the points history goes back only to the month in which the customer got their card', async () => {
    const { year, month } = monthBack(1);
    // Only the last two digits of the year are stored: "2024" becomes "24".
    Object.assign(GLOBAL_DATA, { startYY: year.slice(2), startMM: String(month) });
    await bonuses.getState().refresh();
    expect(asked()).toEqual([first(0), first(1)]);
    expect(bonuses.getState()).toMatchObject({ months: [], hasEnded: true });
  });

  test('if a month of the points history couldn’t be loaded, scrolling down requests the month again', async () => {
    // Twelve rows are enough for `refresh` to stop after the current month, so `loadMore` starts
    // with the previous one.
    answer(12);
    await bonuses.getState().refresh();
    mockNextResponse({ key: 'bonusPoint', status: 0 });
    await bonuses.getState().loadMore();
    expect(bonuses.getState().hasFailed).toBe(true);
    answer(2);
    await bonuses.getState().loadMore();
    // The failed month appears twice, and the current month isn't requested again.
    expect(asked()).toEqual([first(0), first(1), first(1)]);
  });

  test('if a new month begins while the points history is open, scrolling down still loads the next older month', async () => {
    // Read before the clock moves, because `first` would count from the new month afterwards.
    const [thisMonth, lastMonth] = [first(0), first(1)];
    answer(12);
    await bonuses.getState().refresh();
    const { year, month } = monthBack(-1);
    // `month` counts from 1, but `Date` counts months from 0. `advanceTimers` keeps the fake clock
    // running, so that code waiting for a timer can still finish.
    jest.useFakeTimers({ now: new Date(Number(year), month - 1, 1), advanceTimers: true });
    answer(12);
    await bonuses.getState().loadMore();
    jest.useRealTimers();
    expect(asked()).toEqual([thisMonth, lastMonth]);
  });

  test('the points history ends if the backend returns status 426, which means that there is no older data', async () => {
    mockNextResponse({ key: 'bonusPoint', status: 426 });
    await bonuses.getState().refresh();
    expect(bonuses.getState()).toMatchObject({ hasEnded: true, hasFailed: false });
  });
});

test('after a purchase with a deal, the outstanding balance includes the purchase', async () => {
  const { rewards, cardHolderToken } = await signInAs('asha');
  const { totalBalance: owed } = await balances.ensureData();
  // The deal must be active and not yet expired when the purchase is made.
  Object.assign(rewards.deals[0], { state: 'ACTIVE', expiry: Date.now() + 60_000 });
  buyAtDeal(rewards.deals[0].offerUuid, cardHolderToken + randomUUID());
  await readDealReward();
  // The balance was already loaded before the purchase, so this also proves that the earlier value
  // isn't reused.
  expect((await balances.ensureData()).totalBalance).toBe(owed + 1200);
});

test.each([
  ['points history', ActivityHistory, 'redemptionHistory'],
  ['redemption history', LifeTimeBurn, 'rewardPointsBurned'],
])(
  'if the %s can’t be loaded again, the page shows an error instead of the old list',
  async (_, Page, key) => {
    await signInAs('asha');
    const open = () => renderScreen(Page, { selectedIndex: 'Used' });
    open();
    await screen.findAllByText('Points Used');
    // Closes the page, so that the second `open` mounts it anew and loads the list again.
    screen.unmount();
    mockNextResponse({ key, status: 500 });
    open();
    await screen.findByRole('button', { name: 'Retry' });
    // `queryByText` doesn't wait, so this check must come after the error has appeared.
    expect(screen.queryByText('Points Used')).toBeNull();
  },
);
