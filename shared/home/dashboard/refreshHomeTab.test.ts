/*
 * Checks which requests the home page sends, and what the customer sees when one fails. Most tests
 * sign in to the sandbox, open the page once to fill the queries, change something (an
 * invalidation, a sandbox record or the clock) and then compare the request keys of the next
 * visit. The queries keep their data between visits within a test, so the order of the visits
 * matters. The last two tests skip the page and call the bill queries directly.
 */
import { toast } from '../../../platform/toast';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { limitOffer } from '../../card/limit/limitOffer';
import { balances } from '../../cardBill/balances';
import { lastBill, lastBillWithOutstanding } from '../../cardBill/lastBill';
import { invalidateBill, refetchStaleBill } from '../../cardBill/refetchBill';
import { lateBillHelp } from '../../repayment/lateBillHelp';
import { pointsBalance } from '../../rewards/points/pointsBalance';
import { loadHomeTab, refreshHomeTab } from './refreshHomeTab';

/** Opens the home page and returns the keys of the requests that it sends. */
async function show(): Promise<string[]> {
  // The request log keeps growing, so only the entries after this position belong to this visit.
  const before = requests().length;
  loadHomeTab();
  // `loadHomeTab` returns nothing to wait for, so a short pause gives its requests time to be sent
  // and answered. The next visit depends on those answers.
  await new Promise((resolve) => setTimeout(resolve, 50));
  return requests()
    .slice(before)
    .map(({ key }) => key)
    .sort();
}

/**
 * The offer has to be in the customer's record before `show` runs, because the first visit already
 * requests it.
 */
async function openAs(name: string) {
  // Adds a credit limit offer. Without an offer, the app would send a request for the offer at each visit.
  Object.assign(await signInAs(name), { offeredLimit: 200000 });
  return show();
}

/**
 * What can happen between two visits. `none` is the control case: it proves that a plain return to
 * the page sends nothing.
 */
const changes = {
  none: () => {},
  payment: invalidateBill,
  limit: limitOffer.forget,
};

// `show` sorts the keys, so the expected lists here must be in alphabetical order.
test.each([
  ['asha', 'none', []],
  ['asha', 'payment', ['balanceDetails', 'customerBillLastStatus', 'getPlanDetailsBalance', 'miniStatement']],
  ['asha', 'limit', ['getLatestCreditOffer']],
  // For add-on card holders, the app doesn't fetch the bill, because only the main card holder has a bill.
  ['neel', 'payment', ['balanceDetails', 'miniStatement']],
] as const)(
  'when the customer returns to the home page, the app refetches only the data that has changed (customer: %s, change: %s)',
  async (name, change, keys) => {
    // The first visit only fills the queries, so its requests are ignored.
    await openAs(name);
    changes[change]();
    expect(await show()).toEqual(keys);
    // The next visit sends no requests, because nothing has changed.
    expect(await show()).toEqual([]);
  },
);

test('if data for the home page couldn’t be loaded, the app requests the data again at the next visit', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // The response has to be queued before `openAs`, because the first visit uses it.
  mockNextResponse({ key: 'miniStatement', status: 503 });
  await openAs('asha');
  // On the first visit there are no old transactions on the page, so `loadHomeTab` uses
  // `fetchIfNeeded` without an error handler, and the failure shows no message.
  expect(say).not.toHaveBeenCalled();
  expect(await show()).toEqual(['miniStatement']);

  // Now the balance is already loaded. Its refetch goes through `updateBalanceDetails`, whose
  // error handler shows the message for status 500.
  changes.payment();
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await show();
  expect(say.mock.calls).toEqual([['Unable to update Balance', 'long']]);
  // The other requests succeeded, so only the balance is asked for again.
  expect(await show()).toEqual(['balanceDetails']);
});

// The kept value tells the three cases apart: `null` for an empty offer, `false` for a refusal and
// `undefined` for no answer. Only `false` stops further requests.
test.each([
  ['refetches an empty credit limit offer', 200, null, ['getLatestCreditOffer']],
  ['doesn’t refetch a credit limit offer that the backend refused', 404, false, []],
  ['repeats a failed request for the credit limit offer', 500, undefined, ['getLatestCreditOffer']],
])(
  'the previous response decides whether the home page requests the credit limit offer again: the home page %s',
  async (_, status, kept, keys) => {
    mockNextResponse({ key: 'getLatestCreditOffer', status, body: {} });
    await openAs('asha');
    expect(limitOffer.getData()).toBe(kept);
    expect(await show()).toEqual(keys);
  },
);

test('pulling down the home page reloads the transactions, the balance and the bill', async () => {
  await openAs('asha');
  const before = requests().length;
  // `refreshHomeTab` can be awaited, so this test needs no pause and counts the requests itself.
  await refreshHomeTab();
  const asked = requests().slice(before);
  expect(asked.map(({ key }) => key).sort()).toEqual([
    'balanceDetails',
    'customerBillLastStatus',
    'miniStatement',
  ]);
  // The reward points are only marked as outdated here. The next page that shows the points refetches them.
  expect(pointsBalance.needsFetch()).toBe(true);
});

test('a card bill that was loaded over a minute ago is refetched when the customer returns to the app', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const person = await signInAs('asha');
  await show();
  // Fills the second bill query too, so that the test can check that both bills are refetched.
  await lastBillWithOutstanding.fetch();
  // Books the payment in the sandbox only. The app isn't told about it, so the next visit within
  // the minute still sends nothing.
  book(person, billPayment(12500.5));
  expect(await show()).toEqual([]);

  const now = Date.now();
  // Moves the clock 61 seconds ahead, just past the limit of one minute, without waiting.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 61_000);
  // Forgets earlier messages, so that the check below covers only the refetch.
  say.mockClear();
  mockNextResponse({ key: 'miniStatement', status: 503 });
  // `DashBoardHome` calls this function when the app returns to the foreground.
  refetchStaleBill();
  await show();
  // The payment covers the whole bill of 12500.5, so both bills and the balance must now be 0. An
  // old value in one of them would show that it wasn't refetched.
  const bills = [lastBill, lastBillWithOutstanding].map(
    (bill) => bill.getData()?.billedSummary?.remainingDue,
  );
  expect([...bills, balances.getData()?.totalBalance]).toEqual([0, 0, 0]);
  // The customer didn't start this refetch, so the app shows no error message.
  expect(say).not.toHaveBeenCalled();
  expect(await show()).toEqual([]);
  clock.mockRestore();
});

// Nothing is invalidated in this test, so the age of the data alone causes these requests.
test.each([
  ['asha', ['balanceDetails', 'customerBillLastStatus', 'miniStatement']],
  // The settlement and the repayment offers are always refetched, because they can change even if the bill amount
  // doesn't.
  ['nikhil', ['balanceDetails', 'customerBillLastStatus', 'miniStatement', 'repaymentOffer']],
  ['neel', ['balanceDetails', 'miniStatement']],
])(
  'a minute after the last visit, the home page refetches only the balance, the bill, the latest transactions and the repayment offers (customer: %s)',
  async (name, keys) => {
    await openAs(name);
    const later = Date.now() + 61_000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    expect(await show()).toEqual(keys);
    clock.mockRestore();
  },
);

test('new reward points appear on the home page even if the card balance hasn’t changed', async () => {
  const person = await signInAs('asha');
  await show();
  const before = await pointsBalance.fetch();
  // Changes only the points in the sandbox. No transaction is booked, so the card balance stays
  // the same.
  Object.assign(person, { rewardPoints: person.rewardPoints + 500 });
  // The app calls this function when a push notification arrives in the background.
  invalidateBill();
  const later = Date.now() + 61_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  // `loadHomeTab` requests the points directly only while none are loaded. Here they are loaded,
  // so this visit must renew them in another way.
  await show();
  expect(pointsBalance.getData()).not.toEqual(before);
  clock.mockRestore();
});

/**
 * Wraps a settlement in the response format of the backend. An empty object stands for a customer
 * without a settlement.
 */
const settlement = (resultLong: object) =>
  ({ key: 'repaymentSttleSummry', status: 200, body: { resultLong } }) as const;
/**
 * Merged into the customer's bill. In the rows below, the app asks for a settlement only if this
 * flag is set.
 */
const late = { everB2: true };
const running = { settlementId: 'S1', nextDueDate: '2025-04-01', showSettement: true };

// Each row has changes to the bill, the settlement response, the requests expected besides the
// bill, and the result. The invalid settlement lacks `nextDueDate`: the result is then an error,
// and the app doesn't go on to request offers.
test.each([
  ['overdue', {}, settlement({}), ['repaymentOffer'], 'offers'],
  [
    'long overdue, without a settlement',
    late,
    settlement({}),
    ['repaymentOffer', 'repaymentSttleSummry'],
    'offers',
  ],
  ['long overdue, with a settlement', late, settlement(running), ['repaymentSttleSummry'], 'settlement'],
  [
    'long overdue, with an invalid settlement',
    late,
    settlement({ settlementId: 'S1', showSettement: true }),
    ['repaymentSttleSummry'],
    'not known',
  ],
  ['paid', { statementState: 'FULLY_PAID' }, settlement({}), [], 'none'],
])(
  'the home page shows repayment offers for an overdue bill, or the customer’s running settlement (bill: %s)',
  async (_, bill, answer, keys, help) => {
    const person = await signInAs('nikhil');
    Object.assign(person.bill, bill);
    mockNextResponse(answer);
    // Turns a rejection into a text, so that the table can tell an unknown state from `none`.
    expect(await lateBillHelp.ensureData().catch(() => 'not known')).toBe(help);
    const asked = requests().map(({ key }) => key);
    expect(asked.sort()).toEqual(['customerBillLastStatus', ...keys]);
  },
);

// The status is 200 in each case, so the rejection can come only from the check of the body. The
// last row has a bill, but no amount in it.
test.each([
  ['no data', {}],
  ['a list', []],
  ['a bill without its amount', { billedSummary: { statementState: 'OVERDUE' } }],
])('an invalid response for the bill is an error, not a bill of ₹ 0 (response with %s)', async (_, body) => {
  await signInAs('asha');
  mockNextResponse({ key: 'customerBillLastStatus', status: 200, body });
  await expect(lastBill.ensureData()).rejects.toMatchObject({ name: 'ValidatorFailed' });
});
