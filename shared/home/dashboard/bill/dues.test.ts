/*
 * Checks the texts that tell the customer how much of the bill is left to pay.
 */
import { dueTitle, progressText } from './dues';

// In the second row, 600 + 11900.5 gives the full 12500.5, so the text names the total. In the
// last row, 625 + 6875.5 is only 7500.5, so it doesn't.
test.each([
  [0, 12500.5, 'Minimum amount due ₹ 625.00'],
  [600, 11900.5, 'Minimum amount due ₹ 25.00\nYou’ve paid ₹ 600.00 of ₹ 12,500.50'],
  [625, 11875.5, 'You’ve paid ₹ 625.00 of ₹ 12,500.50'],
  // ₹ 5,000 were converted to EMIs.
  [625, 6875.5, 'You’ve paid ₹ 625.00'],
])(
  'after a payment of ₹ %p, with ₹ %p left to pay, the bill on the home page shows "%s"',
  (repayments, remainingDue, text) => {
    expect(progressText({ tad: 12500.5, mad: 625, repayments, remainingDue })).toBe(text);
  },
);

test.each([
  ['an unpaid bill', 12500.5, 'Total amount due'],
  ['a bill that a refund has lowered', 11300.5, 'Remaining amount due'],
])('the amount of %s has the right title', (_, remainingDue, title) => {
  expect(dueTitle({ tad: 12500.5, remainingDue, repayments: 0 })).toBe(title);
});
