/*
 * Drives the redeem store against the sandbox without rendering the page, and checks `entriesFor`
 * on its own at the end. A typical test signs in and loads with `openAs`, selects with `pick` and
 * pays with `drop`, then compares the requests sent, the sandbox's customer, the app's own data
 * and the toasts. Mocked responses are set up after `openAs`, so that they affect the payment and
 * not the first load.
 */
import { act, waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { displayInfo } from '../../../platform/displayInfo';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { entriesFor } from './entries';
import { useRedeemPoints } from './useRedeemPoints';

/**
 * The balance as the app knows it. The tests compare it with `asha.rewardPoints`, the balance in
 * the sandbox.
 */
const points = () => pointsBalance.getData()?.rewardPointsBalance;
/**
 * Reads the state anew on each call, because a snapshot taken before `drop` would still hold the
 * old values.
 */
const page = () => useRedeemPoints.getState();
const show = jest.fn();
/**
 * Costs 500 points, at ten points for each rupee.
 */
const points500 = { kind: 'points', amount: 50 } as const;

/** Returns the requests that spend reward points. */
const spent = () =>
  ['redeemCustomPointsV3', 'redeemTransaction', 'familyRedeemAddOnPoints'].flatMap((key) => requests(key));

/**
 * Calls `load` instead of `open`, because `open` doesn't return the promise of its loading and so
 * can't be awaited. The returned person is the sandbox's live record: tests read it after payments
 * and change it to simulate other events.
 */
async function openAs(name: string) {
  const person = await signInAs(name);
  await balances.fetch();
  await page().load();
  return person;
}

beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
  // Shortens the wait before the request from `DROP_MS` to 0 ms.
  jest.spyOn(displayInfo, 'reducesMotion').mockReturnValue(true);
});
afterEach(() => jest.restoreAllMocks());

test('paying a part of the bill with reward points sends one request and updates the points, the bill and the credit limit', async () => {
  const asha = await openAs('asha');
  page().pick(points500);
  await act(async () => {
    // The first call sets `dropped` before it first waits, so the second call already finds a
    // pending payment and returns.
    const drops = [page().drop(), page().drop()];
    // These presses are ignored, because the payment with points is still pending.
    page().pick({ kind: 'points', amount: 100 });
    page().choose('ch-ravi');
    page().drop();
    await Promise.all(drops);
  });
  expect(spent().map(({ key, body }) => [key, body])).toEqual([['redeemCustomPointsV3', { points: 500 }]]);
  expect(page().amountRedeemed).toBe(50);
  expect(page().realId).toBeUndefined();
  expect(asha).toMatchObject({ rewardPoints: 3700, outstanding: 12450.5 });
  // The 50 rupees move from the debt to the available credit, so both still add up to 150,000.
  expect(GLOBAL_DATA).toMatchObject({ outstandingBalance: [12450.5], availableBalance: [137549.5] });
  expect(points()).toBe(3700);
});

test('after a payment with reward points, the bill payment page shows the new balances even if they can’t be refetched', async () => {
  await openAs('asha');
  page().pick(points500);
  // The refetch fails, so the expected balances can't come from a new response.
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await page().drop();
  expect(balances.getData()).toMatchObject({ totalBalance: 12450.5, availableBalance: 137549.5 });
});

test('paying for a purchase with reward points costs ten points for each rupee', async () => {
  const asha = await openAs('asha');
  const [purchase] = page().transactions;
  page().pick({ kind: 'transaction', ...purchase });
  await page().drop();
  expect(requests('redeemTransaction').map(({ path }) => path)).toEqual([
    expect.stringMatching(/\/redeemTransaction\/412300000001$/),
  ]);
  // 4200 − 1695 = 2505 points, which is the price of a purchase of 250.50 rupees.
  expect(asha.rewardPoints).toBe(1695);
  // `drop` reloads the list before it ends, so this flag comes from the new response.
  expect(page().transactions[0]).toMatchObject({ transactionId: '412300000001', redeemed: true });
});

test('paying with a family member’s reward points doesn’t change the customer’s own points', async () => {
  const asha = await openAs('asha');
  // Must come before `pick`, because `choose` clears the selection.
  page().choose('ch-ravi');
  page().pick(points500);
  await page().drop();
  expect(spent().map(({ body }) => body)).toEqual([
    { originatorRealId: 'ch-1', points: 500, redeemAll: false, pointsBearerRealId: 'ch-ravi' },
  ]);
  // Ravi's points pay: 400 are left after 500 were used.
  expect(asha.rewards.members[0].rewardPointsBalance).toBe(400);
  expect(asha.rewardPoints).toBe(4200);
  expect(points()).toBe(4200);
});

// Columns: case, mocked response, expected toast, points left and rupees shown as paid. In the
// last row the payment is booked although no response arrives, so the app has to find it in the
// history: 4200 − 500 = 3700.
test.each([
  ['refused', { status: 417 }, 'Not Enough Points', 4200, null],
  [
    'refused because the customer owes nothing',
    { status: 412 },
    'No outstanding balance available for redemption',
    4200,
    null,
  ],
  ['answered with status 500', { status: 500 }, 'Service Unavailable', 4200, null],
  ['successful, but the response is lost', { isLost: true }, null, 3700, 50],
])(
  'if the request to redeem reward points is %s, only points that were really redeemed are deducted',
  async (_, answer, message, left, amountRedeemed) => {
    await openAs('asha');
    page().pick(points500);
    mockNextResponse({ key: 'redeemCustomPointsV3', ...answer });
    await page().drop();
    expect(points()).toBe(left);
    expect(page()).toMatchObject({ amountRedeemed, dropped: undefined });
    if (message) expect(show).toHaveBeenCalledWith(message, 'long');
    // Even after a lost response, the app must not send the payment a second time.
    expect(spent()).toHaveLength(1);
  },
);

test('if the phone sends a payment with reward points twice, the app shows one successful payment', async () => {
  const asha = await openAs('asha');
  // 700 points cover one payment of 500 but not two, so the repeated request can't be paid as
  // well. The customer must still see the success, with 200 points left.
  asha.rewardPoints = 700;
  page().pick(points500);
  mockNextResponse({ key: 'redeemCustomPointsV3', isRepeated: true });
  await page().drop();
  expect(page().amountRedeemed).toBe(50);
  expect(show).not.toHaveBeenCalled();
  expect(points()).toBe(200);
});

test('while the result of a payment with reward points is unknown, the customer can’t pay with points again', async () => {
  const asha = await openAs('asha');
  // The payment is booked only after 350 ms, so the history doesn't show it yet when `drop` ends.
  mockNextResponse({ key: 'redeemCustomPointsV3', bookedAfterMs: 350 });
  page().pick(points500);
  await page().drop();
  // The number of points changes for another reason, so the change doesn't prove that the pending payment was
  // successful.
  asha.rewardPoints -= 500;
  page().pick({ kind: 'points', amount: 100 });
  await page().drop();
  expect([page().amountRedeemed, spent().length]).toEqual([null, 1]);
  await waitFor(() =>
    expect(show).toHaveBeenLastCalledWith('You paid ₹ 50.00 of the card bill with 500 points', 'long'),
  );
  // 4200 − 500 for the other reason − 500 for the pending payment = 3200.
  await waitFor(() => expect(points()).toBe(3200));
  // The result of the first payment is now known, so the customer can pay with points again.
  page().pick({ kind: 'points', amount: 100 });
  await page().drop();
  expect(page().amountRedeemed).toBe(100);
});

test('if a payment with reward points has failed, the customer can try again', async () => {
  await openAs('asha');
  mockNextResponse({ key: 'redeemCustomPointsV3', status: 0 });
  page().pick(points500);
  await page().drop();
  await waitFor(() =>
    expect(show).toHaveBeenLastCalledWith(
      'We couldn’t pay with your 500 points. No points were used.',
      'long',
    ),
  );
  page().pick(points500);
  await page().drop();
  expect(page().amountRedeemed).toBe(50);
  // Only the second attempt has cost points: 4200 − 500 = 3700.
  expect(points()).toBe(3700);
});

test('if the session expires during a payment with reward points, the customer only sees the login dialog', async () => {
  await openAs('asha');
  page().pick(points500);
  mockNextResponse({ key: 'redeemCustomPointsV3', status: 401 });
  await page().drop();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
  expect(show).not.toHaveBeenCalled();
  expect(page().amountRedeemed).toBeNull();
});

test('if the session ends during the animation for redeeming points, no points are spent', async () => {
  jest.spyOn(displayInfo, 'reducesMotion').mockReturnValue(false);
  await openAs('asha');
  // A purchase is used because `redeem` then sends nothing at all before the animation has ended.
  page().pick({ kind: 'transaction', ...page().transactions[0] });
  // Must precede `drop`, so that the animation's 900 ms run on the fake clock. The 5000 ms below
  // go well past them.
  jest.useFakeTimers();
  page().drop();
  endSession();
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  await signInAs('vikram');
  // Gives a payment that was sent by mistake time to show up in the requests.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(spent()).toEqual([]);
  expect(page().dropped).toBeUndefined();
});

const purchase = (transactionId: string, amount: number, redeemed = false) => ({
  ...{ transactionId, amount, redeemed },
  isPending: false,
});

test.each([
  ['an unknown number of points', null, []],
  ['no points', 0, []],
  ['enough points for some entries', 700, ['50', 'locked', 'a']],
  ['enough points for all entries', 9999, ['50', '100', 'a', 'b', 'f']],
])(
  'on the page to pay with reward points, customers can choose only what their points cover (customer with %s)',
  (_, points, shown) => {
    // With 700 points, 50 rupees (500 points) and "a" (200) are covered, while 100 rupees (1000)
    // becomes "locked". With 9999 points, "e" still costs slightly too much, and "c" is already
    // redeemed. "g" is cheap but seventh: the list is cut to six before it is filtered.
    const seven = [
      purchase('a', 20),
      purchase('b', 500),
      purchase('c', 1, true),
      purchase('d', 90000),
      purchase('e', 1000.01),
      purchase('f', 99),
      purchase('g', 1),
    ];
    const names = entriesFor(points, [50, 100], seven).map((entry) =>
      entry.kind === 'transaction'
        ? entry.transactionId
        : entry.kind === 'points'
          ? `${entry.amount}`
          : 'locked',
    );
    expect(names).toEqual(shown);
  },
);
