/*
 * Checks how typed UPI amounts are formatted, converted to rupees and held to their limits.
 */
import { getAmountError, getAmountNumber, getAmText } from './upiAmounts';

// Extra decimals are cut, not rounded. Later points are dropped: "1.2.3" becomes "1.23".
test.each([
  ['', '0', 0],
  ['05', '5', 5],
  ['12.', '12.', 12],
  ['123456.789', '1,23,456.78', 123456.78],
  ['₹ 1,00,00,000', '1,00,00,000', 10000000],
  ['1.2.3', '1.23', 1.23],
])('typing "%s" into the UPI amount field shows "%s", which means ₹ %d', (typed, shown, rupees) => {
  expect(getAmText(typed)).toBe(shown);
  expect(getAmountNumber(shown)).toBe(rupees);
});

// Deleting the 5 of "50,000" leaves "0,000" in place, so that typing a 6 gives "60,000". Three
// decimals don't fit the pattern for unchanged texts, so "12.534" is formatted.
test.each([
  ['50,000', '0,000', '0,000'],
  ['0,000', '60,000', '60,000'],
  ['12.34', '12.534', '12.53'],
])(
  'if the customer changes the UPI amount "%s" to "%s", the amount field shows "%s"',
  (before, typed, shown) => expect(getAmText(typed, { before })).toBe(shown),
);

test('`getAmText` throws an error if a UPI amount is above the allowed maximum', () => {
  expect(() => getAmText('10000001')).toThrow("Payment can't be more than ₹ 1,00,00,000");
  expect(() => getAmText('501', { maxAmount: 500 })).toThrow("Payment can't be more than ₹ 500");
});

test.each([
  ['', {}, 'Please make a payment of at least ₹ 1.'],
  ['99.99', { min: 100 }, 'Please make a payment of at least ₹ 100.'],
  ['6,000', { max: 5000 }, "Payment can't be more than ₹ 5,000."],
  ['1,00,001', { max: 200000 }, 'You have exceeded the bank limit ₹ 1,00,000 for this payment.'],
  ['1,00,000', {}, ''],
  ['1', { min: 1 }, ''],
  ['250.50', { min: 100, max: 250.5 }, ''],
])('the UPI amount "%s" with the limits %j shows the error "%s"', (text, bounds, message) => {
  const { errorText } = getAmountError(text, bounds);
  expect(errorText || '').toContain(message);
  // Needed because every text contains an empty `message`, so the check above can't detect an
  // unexpected error.
  expect(Boolean(errorText)).toBe(Boolean(message));
});
