/*
 * Checks how amounts in rupees are formatted, edited and parsed, with tables of inputs and
 * expected results. The amount field cases pass both the old and the new text, because the result
 * depends on where the customer typed.
 */
import {
  changeToIndianCommaCurrency,
  handleAmountWithCommasAndCurrency,
  numberWithCommas,
  parseAmount,
  wholeRupeesOf,
} from './money';

// Paise are cut off, not rounded: 100000.99 becomes 100000, then "1,00,000".
test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1,000'],
  ['1234567', '12,34,567'],
  [1234567890, '1,23,45,67,890'],
  [100000.99, '1,00,000'],
  [-1234567, '-12,34,567'],
  ['a lot', ''],
])('the amount %p is shown in whole rupees with Indian commas: %p', (value, text) => {
  expect(changeToIndianCommaCurrency(value)).toBe(text);
});

// Rounding comes before grouping, so 99999.999 first becomes "100000.00" and then gets its commas.
// Only the first run of digits is grouped, which keeps ".678" intact.
test.each([
  [999, undefined, '999'],
  [-123, undefined, '-123'],
  [-123456, undefined, '-1,23,456'],
  ['12345.678', undefined, '12,345.678'],
  [1234567.5, undefined, '12,34,567.5'],
  [0.5, undefined, '0.5'],
  [99999.999, 2, '1,00,000.00'],
] as const)(
  '`numberWithCommas(%p, %p)` returns the amount with Indian commas: %p',
  (value, decimals, text) => {
    expect(numberWithCommas(value, decimals)).toBe(text);
  },
);

// "₹ 1,0000" continues the old text, so it is stripped to "10000" and grouped again.
test.each([
  ['', '', ''],
  ['₹ 1', '₹ ', ''],
  ['₹ 1,000', '₹ 1,0000', '₹ 10,000'],
  ['', '050000', '₹ 50,000'],
  ['₹ 500', '₹ 500.', '₹ 500.'],
  ['₹ 500.0', '₹ 500.00', '₹ 500.00'],
  // The customer has deleted the first digit and is about to type a new one.
  ['₹ 50,000', '₹ 0,000', '₹ 0,000'],
  ['₹ 0,000', '₹ 60,000', '₹ 60,000'],
])(
  'if an amount field contains %p and the customer changes the text to %p, the field shows %p',
  (before, typed, shown) => expect(handleAmountWithCommasAndCurrency(typed, before)).toBe(shown),
);

// `toBe` compares with `Object.is`, so an expected NaN matches.
test.each([
  ['1,00,000', 100000],
  [' 1240.50 ', 1240.5],
  ['2500', 2500],
  ['12abc', Number.NaN],
  ['', Number.NaN],
  ['1.2.3', Number.NaN],
  ['-5', Number.NaN],
  ['Infinity', Number.NaN],
])('the text "%s" in an amount field is parsed as the number %d', (typed, amount) =>
  expect(parseAmount(typed)).toBe(amount),
);

test.each([
  ['1,00,000', '100000'],
  ['1240.50', '1240'],
  ['12a', '12'],
])('an amount field that accepts only whole rupees changes "%s" to "%s"', (typed, text) =>
  expect(wholeRupeesOf(typed)).toBe(text),
);
