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

/** What the tab asks for when it shows. */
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
  // A customer who has no offer is asked for one each time.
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
  // The bill is that of the holder who gave them the card.
  ['neel', 'payment', ['balanceDetails', 'miniStatement']],
] as const)('%s comes back after a change: %s', async (name, change, keys) => {
  await openAs(name);
  changes[change]();
  expect(await show()).toEqual(keys);
  // Once is enough.
  expect(await show()).toEqual([]);
});

test('what could not be read is asked for again, and after a change somebody says so', async () => {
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
  ['an empty offer is asked for again', 200, null, ['getLatestCreditOffer']],
  ['a refusal isn’t', 404, false, []],
  ['a failure is no refusal', 500, undefined, ['getLatestCreditOffer']],
])('%s', async (_, status, kept, keys) => {
  mockNextResponse({ key: 'getLatestCreditOffer', status, body: {} });
  await openAs('asha');
  expect(limitOffer.getData()).toBe(kept);
  expect(await show()).toEqual(keys);
});

test('pulling the page down reads the statement, what is left to spend and the bill', async () => {
  await openAs('asha');
  const before = requests().length;
  await refreshHomeTab();
  const asked = requests().slice(before);
  expect(asked.map(({ key }) => key).sort()).toEqual([
    'balanceDetails',
    'customerBillLastStatus',
    'miniStatement',
  ]);
  // A new purchase has brought some: the next page with points asks.
  expect(pointsBalance.needsFetch()).toBe(true);
});

test('what was paid and bought elsewhere shows after a minute, also on other pages', async () => {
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
  // The tabs hear first that the app is back.
  refetchStaleBill();
  await show();
  const bills = [lastBill, lastBillWithOutstanding].map(
    (bill) => bill.getData()?.billedSummary?.remainingDue,
  );
  expect([...bills, balances.getData()?.totalBalance]).toEqual([0, 0, 0]);
  // Nobody has asked for it.
  expect(say).not.toHaveBeenCalled();
  expect(await show()).toEqual([]);
  clock.mockRestore();
});

test.each([
  ['asha', ['balanceDetails', 'customerBillLastStatus']],
  // A settlement or an offer changes no amount.
  ['nikhil', ['balanceDetails', 'customerBillLastStatus', 'repaymentOffer']],
  ['neel', ['balanceDetails']],
])('%s comes back after a minute without news', async (name, keys) => {
  await openAs(name);
  const later = Date.now() + 61_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await show()).toEqual(keys);
  clock.mockRestore();
});

test('new points that a push message has announced show after a minute, though the balance is the same', async () => {
  const person = await signInAs('asha');
  await show();
  const before = await pointsBalance.fetch();
  Object.assign(person, { rewardPoints: person.rewardPoints + 500 });
  // This is what a message does while the app is in the background.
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
  ['late', {}, settlement({}), ['repaymentOffer'], 'offers'],
  ['long late, nothing settled', late, settlement({}), ['repaymentOffer', 'repaymentSttleSummry'], 'offers'],
  ['long late, with a settlement', late, settlement(running), ['repaymentSttleSummry'], 'settlement'],
  [
    'long late, with a settlement that makes no sense',
    late,
    settlement({ settlementId: 'S1', showSettement: true }),
    ['repaymentSttleSummry'],
    'not known',
  ],
  ['paid', { statementState: 'FULLY_PAID' }, settlement({}), [], 'none'],
])('a bill that is %s', async (_, bill, answer, keys, help) => {
  const person = await signInAs('nikhil');
  Object.assign(person.bill, bill);
  mockNextResponse(answer);
  expect(await lateBillHelp.ensureData().catch(() => 'not known')).toBe(help);
  const asked = requests().map(({ key }) => key);
  expect(asked.sort()).toEqual(['customerBillLastStatus', ...keys]);
});

test.each([
  ['nothing', {}],
  ['a list', []],
  ['a bill without its amount', { billedSummary: { statementState: 'OVERDUE' } }],
])('%s is no bill of ₹ 0', async (_, body) => {
  await signInAs('asha');
  mockNextResponse({ key: 'customerBillLastStatus', status: 200, body });
  await expect(lastBill.ensureData()).rejects.toMatchObject({ name: 'ValidatorFailed' });
});
