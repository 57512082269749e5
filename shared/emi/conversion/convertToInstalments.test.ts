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

async function ashasPurchase() {
  await signInAs('asha');
  await emis.fetch();
  const [{ transactionId: txnId, planId, txnAmount: amount }] = (await eligibleTransactions.fetch()).list;
  return { txnId, planId, amount, src: EMI_SOURCE.purchase, tenure: 3, tenureUnit: 'M' };
}

test.each([
  ['answered', {}, 'converted', 5],
  ['done, but the answer is lost', { isLost: true }, 'converted', 5],
  ['asked for twice, as phones do', { isRepeated: true }, 'converted', 5],
  ['refused', { status: 400 }, 'open', 4],
  ['never heard of', { status: 0 }, 'unknown', 4],
  ['answered with words that say nothing of it', { status: 200, body: 'ok' }, 'unknown', 4],
])('the result and the list of EMIs agree if a conversion is %s', async (_, answer, expected, count) => {
  const purchase = await ashasPurchase();
  mockNextResponse({ key: 'convertToInstallment', ...answer });
  expect((await convertToInstalments(purchase)).is).toBe(expected);
  expect(await emis.ensureData()).toHaveLength(count);
});

test('a purchase is only converted once, and a second attempt returns the tenure of its EMI', async () => {
  const purchase = await ashasPurchase();
  await convertToInstalments(purchase);
  await emis.ensureData();
  expect(await convertToInstalments({ ...purchase, tenure: 6 })).toEqual({
    is: 'settled',
    runsFor: '3 months',
  });
  expect(await emis.ensureData()).toHaveLength(5);
});

test('a customer who selects 3 months while a conversion to 6 months is pending learns that the tenure is 6 months', async () => {
  const purchase = await ashasPurchase();
  mockNextResponse({ key: 'convertToInstallment', isLost: true });
  // The list of EMIs fails for as long as the page waits for the result.
  mockNextResponse({ key: 'getAllInstallemnts', status: 503, times: 8 });
  const presses = [{ ...purchase, tenure: 6 }, purchase].map(convertToInstalments);
  expect(await Promise.all(presses)).toEqual([{ is: 'unknown' }, { is: 'unknown' }]);
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled', runsFor: '6 months' });
  expect(requests('convertToInstallment')).toHaveLength(1);
  expect((await emis.ensureData()).map(({ tenure }) => tenure)).toContain(6);
});

test('selecting a second tenure while the first is being sent changes nothing', async () => {
  const purchase = await ashasPurchase();
  const presses = [{ ...purchase, tenure: 6 }, purchase].map(convertToInstalments);
  expect(await Promise.all(presses)).toEqual([{ is: 'converted' }, { is: 'settled', runsFor: '6 months' }]);
});

test('a purchase that was converted on another phone returns the tenure from that phone', async () => {
  const purchase = await ashasPurchase();
  const { txnId: transactionId, amount } = purchase;
  payByMonth(personNamed('asha'), { merchantName: 'Kaveri', category: 'OTHER', amount, transactionId }, 9);
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled', runsFor: '9 months' });
});

test('a refused purchase isn’t converted if another purchase of the same price has just become EMIs', async () => {
  const purchase = await ashasPurchase();
  const { amount, tenure } = purchase;
  payByMonth(personNamed('asha'), { merchantName: 'Camera House', category: 'OTHER', amount }, tenure);
  mockNextResponse({ key: 'convertToInstallment', status: 400 });
  expect((await convertToInstalments(purchase)).is).toBe('open');
});

const buyCamera = (who: Person) =>
  book(who, { merchant: 'Camera House', amount: 20000, transactionId: 'camera' });

test.each<[string, (who: Person) => void, offered: string[]]>([
  ['what is owed', buyCamera, ['Camera House', 'Annapurna Stores', 'Kaveri Electronics']],
  [
    'the others after the smallest part of the bill is paid',
    (who) => book(who, billPayment(625)),
    ['Annapurna Stores', 'Kaveri Electronics'],
  ],
  ['none of a bill that is paid', (who) => book(who, billPayment(12500.5)), []],
  [
    'none of a bill that is paid, but what came after it',
    (who) => {
      buyCamera(who);
      book(who, billPayment(12500.5));
    },
    ['Camera House'],
  ],
  [
    'none of a bill that has become EMIs',
    (who) => payByMonth(who, { merchantName: 'Bill', category: 'BILL', amount: 12500.5 }, 6),
    [],
  ],
  [
    'nothing that was given back',
    (who) => {
      const { transactionId: originalTxnId } = buyCamera(who);
      book(who, { merchant: 'Camera House', amount: 20000, type: 'credit', originalTxnId });
    },
    ['Annapurna Stores', 'Kaveri Electronics'],
  ],
])('the backend offers EMIs for %s', async (_, move, offered) => {
  const who = await signInAs('asha');
  move(who);
  expect((await eligibleTransactions.fetch()).list.map(({ merchantName }) => merchantName)).toEqual(offered);
});

test('a purchase isn’t converted if its bill was paid while the page was open', async () => {
  const purchase = await ashasPurchase();
  const asha = personNamed('asha');
  book(asha, billPayment(asha.outstanding));
  expect(await convertToInstalments(purchase)).toEqual({ is: 'settled' });
  expect(asha.outstanding).toBe(0);
});

test('converting the bill refetches the plan, so that the home page no longer offers it', async () => {
  await signInAs('zoya');
  const { planId } = await balanceEmiPlan.fetch();
  const bill = { planId, amount: 12000, src: EMI_SOURCE.statementBalance, tenure: 6, tenureUnit: 'M' };
  expect(await convertToInstalments(bill)).toEqual({ is: 'converted' });
  expect((await balanceEmiPlan.ensureData()).eligible).toBe(false);
  const [{ body }] = requests('convertToInstallment');
  expect(body).toEqual({ ...bill, creditProductId: 3 });
});

describe('the calculated instalments', () => {
  const calculated = async (body: object) => {
    await signInAs('asha');
    mockNextResponse({ key: 'calculateInstallment', status: 200, body });
    return calculateInstalments({ amount: 5000, src: EMI_SOURCE.calc });
  };
  const detail = (tenure: number, more = {}) => ({ tenure, instalmentAmount: '1,715.20', ...more });

  test('leave out a tenure without a price', async () => {
    const answer = await calculated({
      tenureList: [3, 6, 9],
      tenureUnit: 'M',
      instlDetails: [detail(9), { tenure: 6 }, detail(3)],
    });
    expect(answer).toMatchObject({ tenureList: [3, 9], instlDetails: [{ instalmentAmount: 1715.2 }, {}] });
  });

  test('contain all tenures with a price if the response has no list of tenures', async () => {
    const answer = await calculated({
      instlDetails: [6, 3].map((tenure) => detail(tenure, { tenureUnit: 'M' })),
    });
    expect(answer).toMatchObject({ tenureList: [6, 3], tenureUnit: 'M' });
  });

  test('have a fee that only contains one-time charges', async () => {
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
    expect('instlDetails' in answer && processingFeeOf(answer.instlDetails[0])).toBe(199.3);
  });

  test.each([
    { tenureList: [3], tenureUnit: 'FORTNIGHT', instlDetails: [detail(3)] },
    { tenureList: [3], tenureUnit: 'M', instlDetails: [] },
    { tenureList: [], tenureUnit: 'M', instlDetails: [detail(3)] },
    { tenureUnit: 'M', instlDetails: [{ instalmentAmount: 1715.2 }] },
  ])('are rejected if the response is %p', async (body) => {
    await expect(calculated(body)).rejects.toThrow();
  });
});
