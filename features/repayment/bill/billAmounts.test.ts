/*
 * Checks the amounts offered for a bill and the limits for a typed amount, by calling the
 * functions without rendering the page.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { checkCustomAmount } from '../payment/customAmount';
import { billAmountsOf } from './billAmounts';

const bill = { mad: 625, repayments: 0, tad: 12500.5, remainingDue: 12500.5, statementState: 'OVERDUE' };

// The minimum shrinks with earlier payments: 625 − 400.1 = 224.9. After 2,000 it is used up and
// left out, and without `repayments` it is unknown and left out too.
test.each([
  [
    'a new bill',
    bill,
    ['Minimum\nAmount Due 625', 'Total\nAmount Due 12500.5', 'Current\nOutstanding 13000'],
  ],
  [
    'a bill with a part of the minimum paid',
    { ...bill, repayments: 400.1, remainingDue: 12100.4 },
    ['Minimum\nAmount Due 224.9', 'Remaining\nAmount Due 12100.4', 'Current\nOutstanding 13000'],
  ],
  [
    'a partly paid bill',
    { ...bill, repayments: 2000, remainingDue: 10500.5 },
    ['Remaining\nAmount Due 10500.5', 'Current\nOutstanding 13000'],
  ],
  [
    'a bill without payment data',
    { ...bill, repayments: undefined },
    ['Total\nAmount Due 12500.5', 'Current\nOutstanding 13000'],
  ],
  ['no bill', undefined, ['Current\nOutstanding 13000']],
])(
  'the amounts that the bill payment page offers depend on the bill and earlier payments (%s)',
  (_, billedSummary, expected) => {
    const amounts = billAmountsOf({ billedSummary, latestCurrentOutstanding: { totalBalance: 13000 } });
    expect(amounts.map(({ title, amount }) => `${title} ${amount}`)).toEqual(expected);
  },
);

test('if `isMinimumOnly` is true, the customer can only choose the minimum amount due of the bill', () =>
  expect(billAmountsOf({ billedSummary: bill }, true)).toMatchObject([{ id: 'MAD', amount: 625 }]));

// The maximum is twice the credit limit, such as 60,000 for 30,000, but 10,000 for a limit of 0.
// Extra decimals are cut off, not rounded: 1234.567 gives 1234.56.
test.each([
  [0, '9.99', 'Minimum amount to pay is ₹10 '],
  [0, '10', '10'],
  [0, 'ten', 'Minimum amount to pay is ₹10 '],
  [0, '10,000', '10000'],
  [0, '10001', "Amount can't exceed ₹ 10K "],
  [100000, '₹ 2,00,000', '200000'],
  [100000, '200001', "Amount can't exceed ₹ 2 L "],
  [30000, '60001', "Amount can't exceed ₹ 60 K "],
  [30000, '1234.567', '1234.56'],
])(
  'with a credit limit of ₹ %d, typing the bill amount "%s" gives the amount or error message "%s"',
  (limit, typed, expected) => {
    GLOBAL_DATA.cardLimit[0] = limit;
    // Comparing all values also proves that the result holds either an amount or an error, not
    // both.
    expect(Object.values(checkCustomAmount(typed))).toEqual([expected]);
  },
);
