import { toast } from '../../../platform/toast';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { limitOffer } from '../../card/limit/limitOffer';
import { invalidateBill } from '../../cardBill/invalidateBill';
import { refetchStaleBill } from '../../cardBill/refetchBill';
import { balances } from '../../repayment/balances';
import { lastBill, lastBillWithOutstanding } from '../../repayment/lastBill';
import { lateBillHelp } from '../../repayment/lateBillHelp';
import { pointsBalance } from '../../rewards/points/pointsBalance';
import { loadHomeTab, refreshHomeTab } from './refreshHomeTab';

/** Shows the home page and returns the requests that it sends. */
async function show(): Promise<string[]> {
  const before = requests().length;
  loadHomeTab();
  await new Promise((resolve) => setTimeout(resolve, 50));
  return requests()
    .slice(before)
    .map(({ key }) => key)
    .sort();
}

async function openAs(name: string) {
  // Adds a limit offer, because the app would fetch a missing offer each time.
  Object.assign(await signInAs(name), { offeredLimit: 200000 });
  return show();
}

const changes = {
  none: () => {},
  payment: invalidateBill,
  limit: limitOffer.forget,
};

test.each([
  ['asha', 'none', []],
  ['asha', 'payment', ['balanceDetails', 'customerBillLastStatus', 'getPlanDetailsBalance', 'miniStatement']],
  ['asha', 'limit', ['getLatestCreditOffer']],
  // Add-on card holders have no bill. The main card holder receives it.
  ['neel', 'payment', ['balanceDetails', 'miniStatement']],
] as const)(
  'when %s returns to the home page after the change "%s", only changed data is refetched',
  async (name, change, keys) => {
    await openAs(name);
    changes[change]();
    expect(await show()).toEqual(keys);
    // The second visit sends no requests.
    expect(await show()).toEqual([]);
  },
);

test('failed requests are repeated on the next visit, and the customer sees a message if old data stays visible', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'miniStatement', status: 503 });
  await openAs('asha');
  expect(say).not.toHaveBeenCalled();
  expect(await show()).toEqual(['miniStatement']);

  changes.payment();
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await show();
  expect(say.mock.calls).toEqual([['Unable to update Balance', 'long']]);
  expect(await show()).toEqual(['balanceDetails']);
});

test.each([
  ['an empty limit offer is refetched', 200, null, ['getLatestCreditOffer']],
  ['a refused limit offer isn’t refetched', 404, false, []],
  ['a failed request for the limit offer is repeated', 500, undefined, ['getLatestCreditOffer']],
])('%s', async (_, status, kept, keys) => {
  mockNextResponse({ key: 'getLatestCreditOffer', status, body: {} });
  await openAs('asha');
  expect(limitOffer.getData()).toBe(kept);
  expect(await show()).toEqual(keys);
});

test('pull to refresh loads the transactions, the balance and the bill', async () => {
  await openAs('asha');
  const before = requests().length;
  await refreshHomeTab();
  const asked = requests().slice(before);
  expect(asked.map(({ key }) => key).sort()).toEqual([
    'balanceDetails',
    'customerBillLastStatus',
    'miniStatement',
  ]);
  // The reward points are refetched by the next page that shows them, because a new purchase may have earned points.
  expect(pointsBalance.needsFetch()).toBe(true);
});

test('payments and purchases outside the app are visible after a minute, also on other pages', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const person = await signInAs('asha');
  await show();
  await lastBillWithOutstanding.fetch();
  book(person, billPayment(12500.5));
  expect(await show()).toEqual([]);

  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 61_000);
  say.mockClear();
  mockNextResponse({ key: 'miniStatement', status: 503 });
  // `DashBoardHome` calls this function when the app returns to the foreground.
  refetchStaleBill();
  await show();
  const bills = [lastBill, lastBillWithOutstanding].map(
    (bill) => bill.getData()?.billedSummary?.remainingDue,
  );
  expect([...bills, balances.getData()?.totalBalance]).toEqual([0, 0, 0]);
  // Automatic refetches show no error message.
  expect(say).not.toHaveBeenCalled();
  expect(await show()).toEqual([]);
  clock.mockRestore();
});

test.each([
  ['asha', ['balanceDetails', 'customerBillLastStatus']],
  // The settlement and the offers are refetched because they can change without a new amount.
  ['nikhil', ['balanceDetails', 'customerBillLastStatus', 'repaymentOffer']],
  ['neel', ['balanceDetails']],
])(
  'after a minute, the home page of %s only refetches the data that shows whether something has changed',
  async (name, keys) => {
    await openAs(name);
    const later = Date.now() + 61_000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
    expect(await show()).toEqual(keys);
    clock.mockRestore();
  },
);

test('reward points that a push notification announces are visible after a minute, even if the balance is unchanged', async () => {
  const person = await signInAs('asha');
  await show();
  const before = await pointsBalance.fetch();
  Object.assign(person, { rewardPoints: person.rewardPoints + 500 });
  // The app does this when a push notification arrives in the background.
  invalidateBill();
  const later = Date.now() + 61_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await show();
  expect(pointsBalance.getData()).not.toEqual(before);
  clock.mockRestore();
});

const settlement = (resultLong: object) =>
  ({ key: 'repaymentSttleSummry', status: 200, body: { resultLong } }) as const;
const late = { everB2: true };
const running = { settlementId: 'S1', nextDueDate: '2025-04-01', showSettement: true };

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
])('finds the right help for a bill that is %s', async (_, bill, answer, keys, help) => {
  const person = await signInAs('nikhil');
  Object.assign(person.bill, bill);
  mockNextResponse(answer);
  expect(await lateBillHelp.ensureData().catch(() => 'not known')).toBe(help);
  const asked = requests().map(({ key }) => key);
  expect(asked.sort()).toEqual(['customerBillLastStatus', ...keys]);
});

test.each([
  ['no data', {}],
  ['a list', []],
  ['a bill without its amount', { billedSummary: { statementState: 'OVERDUE' } }],
])('a response with %s is an error, not a bill of ₹ 0', async (_, body) => {
  await signInAs('asha');
  mockNextResponse({ key: 'customerBillLastStatus', status: 200, body });
  await expect(lastBill.ensureData()).rejects.toMatchObject({ name: 'ValidatorFailed' });
});
