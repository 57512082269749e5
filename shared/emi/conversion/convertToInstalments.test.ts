/*
 * Checks the conversion of purchases and bills to EMIs, and the calculation of the EMIs, against a
 * simulated backend. The tests sign in a person, change that person's records or queue an answer
 * with `mockNextResponse`, and then look at the result. The order matters: `ashasPurchase` loads
 * the EMIs before a test queues failures or adds other EMIs, so that `convertToInstalments` can
 * tell new EMIs from earlier ones. The tests share the sandbox, which is reset before each of
 * them.
 */
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { billPayment, book, payByMonth } from '../../../sandbox/records/ledger';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, personNamed, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { eligibleTransactions } from '../eligibleTransactions';
import { emis } from '../emis';
import { calculateInstalments, processingFeeOf } from './calculateInstalments';
import { convertToInstalments } from './convertToInstalments';

beforeEach(resetSandbox);

/**
 * Returns a request to convert the first eligible purchase over 3 months. As in `requestOf`, the
 * amount is `txnAmount`.
 */
async function ashasPurchase() {
  await signInAs('asha');
  await emis.fetch();
  const [{ transactionId: txnId, planId, txnAmount: amount }] = (await eligibleTransactions.fetch()).list;
  return { txnId, planId, amount, src: EMI_SOURCE.purchase, tenure: 3, tenureUnit: 'M' };
}

// Each row contains the mocked answer, the expected `is` and the number of EMIs afterwards. Asha
// starts with 4, so 5 means that exactly one was added, even if the request was repeated.
test.each([
  ['successful', {}, 'converted', 5],
  ['successful, but its response is lost', { isLost: true }, 'converted', 5],
  ['sent twice by the phone', { isRepeated: true }, 'converted', 5],
  ['refused', { status: 400 }, 'open', 4],
  ['never received', { status: 0 }, 'unknown', 4],
  ['answered with an invalid response', { status: 200, body: 'ok' }, 'unknown', 4],
])(
  'if the request for EMIs is %s, `convertToInstalments` returns whether the purchase was converted, or "unknown"',
  async (_, answer, expected, count) => {
    const purchase = await ashasPurchase();
    mockNextResponse({ key: 'convertToInstallment', ...answer });
    expect((await convertToInstalments(purchase)).is).toBe(expected);
    expect(await emis.ensureData()).toHaveLength(count);
  },
);

test('a purchase can’t be converted to EMIs twice', async () => {
  const purchase = await ashasPurchase();
  await convertToInstalments(purchase);
  // Waits for the list that includes the new EMI. The second call then treats this EMI as an
  // earlier one, which `whatHolds` ignores, so "3 months" has to come from `useConverted`.
  await emis.ensureData();
  expect(await convertToInstalments({ ...purchase, tenure: 6 })).toEqual({
    is: 'settled',
    runsFor: '3 months',
  });
  expect(await emis.ensureData()).toHaveLength(5);
});

test('if a purchase was converted to EMIs but the response was lost, trying again doesn’t convert the purchase twice', async () => {
  const purchase = await ashasPurchase();
  mockNextResponse({ key: 'convertToInstallment', isLost: true });
  // The list of EMIs fails for as long as the page waits for the result.
  mockNextResponse({ key: 'getAllInstallemnts', status: 503, times: 8 });
  // Starts both conversions without waiting for the first. They have the same `id`, because it
  // contains the purchase but not the tenure.
  const presses = [{ ...purchase, tenure: 6 }, purchase].map(convertToInstalments);
  expect(await Promise.all(presses)).toEqual([{ is: 'unknown' }, { is: 'unknown' }]);
  // The backend has received the request for 6 months. This call asks for 3 months, so it reports
  // the existing tenure instead of "converted".
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled', runsFor: '6 months' });
  expect(requests('convertToInstallment')).toHaveLength(1);
  expect((await emis.ensureData()).map(({ tenure }) => tenure)).toContain(6);
});

test('if the customer requests EMIs for a purchase twice with different tenures, only the first request counts', async () => {
  const purchase = await ashasPurchase();
  const presses = [{ ...purchase, tenure: 6 }, purchase].map(convertToInstalments);
  expect(await Promise.all(presses)).toEqual([{ is: 'converted' }, { is: 'settled', runsFor: '6 months' }]);
});

test('if a purchase was already converted to EMIs on another phone, the customer learns the tenure of the existing EMIs', async () => {
  const purchase = await ashasPurchase();
  const { txnId: transactionId, amount } = purchase;
  // Adds the EMI after the list was loaded, so its reference number isn't in `before`. `whatHolds`
  // finds it by its amount, and its 9 months differ from the 3 requested, which gives "settled".
  payByMonth(personNamed('asha'), { merchantName: 'Kaveri', category: 'OTHER', amount, transactionId }, 9);
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled', runsFor: '9 months' });
});

test('a purchase doesn’t count as converted to EMIs just because another purchase of the same amount has EMIs', async () => {
  const purchase = await ashasPurchase();
  const { amount, tenure } = purchase;
  // This EMI is new and has the same amount and tenure as the request. Only the check that the
  // purchase is still eligible keeps `whatHolds` from taking it for the result of the conversion.
  payByMonth(personNamed('asha'), { merchantName: 'Camera House', category: 'OTHER', amount }, tenure);
  mockNextResponse({ key: 'convertToInstallment', status: 400 });
  expect((await convertToInstalments(purchase)).is).toBe('open');
});

const buyCamera = (who: Person) =>
  book(who, { merchant: 'Camera House', amount: 20000, transactionId: 'camera' });

test.each<[string, (who: Person) => void, offered: string[]]>([
  ['all unpaid purchases', buyCamera, ['Camera House', 'Annapurna Stores', 'Kaveri Electronics']],
  [
    'the purchases that are left after the minimum amount due was paid',
    (who) => book(who, billPayment(625)),
    ['Annapurna Stores', 'Kaveri Electronics'],
  ],
  ['no purchases of a paid bill', (who) => book(who, billPayment(12500.5)), []],
  [
    'purchases after a paid bill',
    (who) => {
      // The camera is bought before the payment but stays on offer, because 12,500.50 only covers
      // the purchases of the bill.
      buyCamera(who);
      book(who, billPayment(12500.5));
    },
    ['Camera House'],
  ],
  [
    'no purchases of a bill that was converted to EMIs',
    (who) => payByMonth(who, { merchantName: 'Bill', category: 'BILL', amount: 12500.5 }, 6),
    [],
  ],
  [
    'no refunded purchases',
    (who) => {
      const { transactionId: originalTxnId } = buyCamera(who);
      // The refund refers to the purchase by `originalTxnId`, so only the camera disappears from
      // the offer.
      book(who, { merchant: 'Camera House', amount: 20000, type: 'credit', originalTxnId });
    },
    ['Annapurna Stores', 'Kaveri Electronics'],
  ],
])('the simulated backend offers EMIs for %s', async (_, move, offered) => {
  const who = await signInAs('asha');
  move(who);
  expect((await eligibleTransactions.fetch()).list.map(({ merchantName }) => merchantName)).toEqual(offered);
});

test('a purchase can’t be converted to EMIs after its bill was paid', async () => {
  const purchase = await ashasPurchase();
  const asha = personNamed('asha');
  book(asha, billPayment(asha.outstanding));
  // No EMI exists for this purchase, so `runsFor` is undefined. `toEqual` ignores undefined
  // properties.
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled' });
  expect(asha.outstanding).toBe(0);
});

test('after the bill was converted to EMIs, the offer to convert it disappears', async () => {
  await signInAs('zoya');
  const { planId } = await balanceEmiPlan.fetch();
  const bill = { planId, amount: 12000, src: EMI_SOURCE.statementBalance, tenure: 6, tenureUnit: 'M' };
  expect(await convertToInstalments(bill)).toEqual({ is: 'converted' });
  expect((await balanceEmiPlan.ensureData()).eligible).toBe(false);
  const [{ body }] = requests('convertToInstallment');
  // `send` adds `creditProductId` to the request. A bill has no `txnId`, so `planId` identifies
  // it.
  expect(body).toEqual({ ...bill, creditProductId: 3 });
});

describe('EMI calculation', () => {
  // Replaces the whole response of the backend, so the result depends on how
  // `calculationValidator` reads `body`, not on the amount of 5000.
  const calculated = async (body: object) => {
    await signInAs('asha');
    mockNextResponse({ key: 'calculateInstallment', status: 200, body });
    return calculateInstalments({ amount: 5000, src: EMI_SOURCE.calc });
  };
  // The amount is a string with a comma, as a check that it is parsed to 1715.2.
  const detail = (tenure: number, more = {}) => ({ tenure, instalmentAmount: '1,715.20', ...more });

  test('if the backend sends no EMI amount for a tenure, this tenure isn’t offered', async () => {
    const answer = await calculated({
      tenureList: [3, 6, 9],
      tenureUnit: 'M',
      instlDetails: [detail(9), { tenure: 6 }, detail(3)],
    });
    // The result follows the order of `tenureList`, not of `instlDetails`. `{}` matches any
    // detail, but the array must have exactly two.
    expect(answer).toMatchObject({ tenureList: [3, 9], instlDetails: [{ instalmentAmount: 1715.2 }, {}] });
  });

  test('if the backend returns calculated EMIs without a list of tenures, the app takes the tenures from the EMIs', async () => {
    const answer = await calculated({
      instlDetails: [6, 3].map((tenure) => detail(tenure, { tenureUnit: 'M' })),
    });
    // The response has no unit at the top level either, so "M" comes from the first detail.
    expect(answer).toMatchObject({ tenureList: [6, 3], tenureUnit: 'M' });
  });

  test('the processing fee of an EMI plan is the sum of its one-time charges', async () => {
    const charges = [
      { chargeTypeId: -1, amount: 18, amountType: '%' },
      { chargeTypeId: 8, amount: 199.1, amountType: 'FLAT' },
      { chargeTypeId: 4, amount: '0.20', amountType: 'FLAT' },
      { chargeTypeId: 9, amount: 200, amountType: 'FLAT' },
    ];
    const answer = await calculated({
      tenureList: [3],
      tenureUnit: 'M',
      instlDetails: [detail(3, { charges })],
    });
    // 199.1 + 0.2 = 199.3. The 18% is left out as a percentage, and the 200 because of its charge
    // type. `toBe` compares exactly, so a rounding error in the sum would fail.
    expect('instlDetails' in answer && processingFeeOf(answer.instlDetails[0])).toBe(199.3);
  });

  // In order: a unit without a label, no details, an empty list of tenures, and a detail without a
  // tenure. An empty `tenureList` means that nothing is offered. Unlike a missing list, it isn't
  // filled from the details.
  test.each([
    { tenureList: [3], tenureUnit: 'FORTNIGHT', instlDetails: [detail(3)] },
    { tenureList: [3], tenureUnit: 'M', instlDetails: [] },
    { tenureList: [], tenureUnit: 'M', instlDetails: [detail(3)] },
    { tenureUnit: 'M', instlDetails: [{ instalmentAmount: 1715.2 }] },
  ])('calculating EMIs rejects the invalid response %p', async (body) => {
    await expect(calculated(body)).rejects.toThrow();
  });
});
