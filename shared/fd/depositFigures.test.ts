import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import {
  calculateFdInterest,
  getCreditLimit,
  getMetalStatus,
  getTenure,
  interestText,
  limitText,
} from './depositFigures';

test.each([
  ['SBM', 5000, 6.5, 1, 5333.008],
  ['FED', 10000, 7, 1, 10718.59],
  ['ZARA', 5000, 6.5, 1, 5325],
  ['ZARA', '5000', '6.5', '1', 5325],
  ['ZARA', 5000, 6.5, null, 5000],
  ['ZARA', 5000, null, 1, 5000],
])(
  'at the bank %s a deposit of %s at %s %% interest for %s year(s) grows to %d',
  (bankCode, fdAmount, rateOfInt, tenure, value) => {
    GLOBAL_DATA.bankCode = bankCode;
    expect(calculateFdInterest({ fdAmount, rateOfInt, tenure })).toBeCloseTo(value, 3);
  },
);

test('the final amount is NaN if the interest rate is unknown', () => {
  expect(calculateFdInterest({ fdAmount: 5000, tenure: 1 })).toBeNaN();
});

test.each([
  ['SBM', 3, '390 days'],
  ['FED', null, '365 days'],
  ['ZARA', 3, '3 Year'],
  ['ZARA', '3', '3 years'],
  ['ZARA', '1', '1 year'],
  ['ZARA', null, '1 Year'],
])('the tenure at the bank %s for %p is "%s"', (bankCode, tenure, text) => {
  GLOBAL_DATA.bankCode = bankCode;
  expect(getTenure(tenure)).toBe(text);
});

test('the card is a metal card if the deposit is large enough or the customer has the metal card offer', () => {
  expect([49_999, 50_000].map((amount) => getMetalStatus({ amount }))).toEqual([false, true]);
  GLOBAL_DATA.shortCode = 'MC';
  expect(getMetalStatus()).toBe(true);
  expect(getMetalStatus({ amount: 49_999, forAmt: true })).toBe(false);
});

test('calculates the credit limit from the deposit', () => {
  expect(getCreditLimit()).toBe(0);
  expect(getCreditLimit({ amount: '5000' })).toBe(5500);
  expect(getCreditLimit({ amount: 5000, multiplier: null })).toBeNaN();
});

test.each([
  [1.1, '110%'],
  [1.15, '115%'],
  [1.2567, '125%'],
  [0, '- %'],
  [undefined, '- %'],
])('a limit of %s times the deposit is shown as "%s"', (multiplier, text) => {
  expect(limitText(multiplier)).toBe(text);
  expect(interestText(undefined)).toBe('- %');
});
