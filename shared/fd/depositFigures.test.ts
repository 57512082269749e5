/*
 * Checks the deposit calculations and their texts. The bank is not an argument but is read from
 * `GLOBAL_DATA`, so tests whose result depends on the bank set `bankCode` before the call.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import {
  calculateFdInterest,
  getCreditLimit,
  getMetalStatus,
  getTenure,
  interestText,
  limitText,
} from './depositFigures';

// SBM adds interest four times a year: 5000 * (1 + 0.065 / 4) ** 4 is about 5333.008. ZARA has no
// terms of its own and gets yearly interest: 5000 * 1.065 = 5325. A null rate or tenure counts as
// 0, so the deposit doesn't grow.
test.each([
  ['SBM', 5000, 6.5, 1, 5333.008],
  ['FED', 10000, 7, 1, 10718.59],
  ['ZARA', 5000, 6.5, 1, 5325],
  ['ZARA', '5000', '6.5', '1', 5325],
  ['ZARA', 5000, 6.5, null, 5000],
  ['ZARA', 5000, null, 1, 5000],
])(
  'at the bank %s, a deposit of ₹ %s at %s %% interest grows in %s year(s) to ₹ %d',
  (bankCode, fdAmount, rateOfInt, tenure, value) => {
    GLOBAL_DATA.bankCode = bankCode;
    expect(calculateFdInterest({ fdAmount, rateOfInt, tenure })).toBeCloseTo(value, 3);
  },
);

// Unlike null, a missing rate is undefined, which `Number` turns into NaN.
test('the maturity amount of a fixed deposit is NaN if the interest rate is unknown', () => {
  expect(calculateFdInterest({ fdAmount: 5000, tenure: 1 })).toBeNaN();
});

test.each([
  ['SBM', 3, '390 days'],
  ['FED', null, '365 days'],
  ['ZARA', 3, '3 Year'],
  ['ZARA', '3', '3 years'],
  ['ZARA', '1', '1 year'],
  ['ZARA', null, '1 Year'],
])('at the bank %s, the tenure %p of a deposit is shown as "%s"', (bankCode, tenure, text) => {
  GLOBAL_DATA.bankCode = bankCode;
  expect(getTenure(tenure)).toBe(text);
});

test('customers get a metal card if their fixed deposit is at least ₹50,000', () => {
  expect([49_999, 50_000].map((amount) => getMetalStatus({ amount }))).toEqual([false, true]);
  // Set only after the first check, because this code makes the result true for every amount
  // unless `forAmt` is true.
  GLOBAL_DATA.shortCode = 'MC';
  expect(getMetalStatus()).toBe(true);
  expect(getMetalStatus({ amount: 49_999, forAmt: true })).toBe(false);
});

test('the credit limit is the amount of the fixed deposit times the multiplier', () => {
  expect(getCreditLimit()).toBe(0);
  expect(getCreditLimit({ amount: '5000' })).toBe(5500);
  // Only undefined gets the default multiplier of 1.1. Null is parsed as the text "null", which
  // gives NaN.
  expect(getCreditLimit({ amount: 5000, multiplier: null })).toBeNaN();
});

// Decimals are cut off, not rounded: 1.2567 becomes 125.67 and then "125%".
test.each([
  [1.1, '110%'],
  [1.15, '115%'],
  [1.2567, '125%'],
  [0, '- %'],
  [undefined, '- %'],
])('a credit limit of %s times the fixed deposit is shown as "%s"', (multiplier, text) => {
  expect(limitText(multiplier)).toBe(text);
  expect(interestText(undefined)).toBe('- %');
});
