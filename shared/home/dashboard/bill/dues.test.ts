import { progressText } from './dues';

test.each([
  [0, 'Minimum amount due ₹ 625.00'],
  [600, 'Minimum amount due ₹ 25.00\n₹ 600.00 of ₹ 12,500.50 paid'],
  [625, '₹ 625.00 of ₹ 12,500.50 paid'],
])('after a payment of %p the bill shows "%s"', (repayments, text) => {
  expect(progressText({ tad: 12500.5, mad: 625, repayments })).toBe(text);
});
