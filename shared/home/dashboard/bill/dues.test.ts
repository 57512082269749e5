import { dueTitle, progressText } from './dues';

test.each([
  [0, 'Minimum amount due ₹ 625.00'],
  [600, 'Minimum amount due ₹ 25.00\nYou’ve paid ₹ 600.00 of ₹ 12,500.50'],
  [625, 'You’ve paid ₹ 625.00 of ₹ 12,500.50'],
])('after a payment of ₹ %p, the bill on the home page shows "%s"', (repayments, text) => {
  expect(progressText({ tad: 12500.5, mad: 625, repayments })).toBe(text);
});

test.each([
  ['an unpaid bill', 12500.5, 'Total amount due'],
  ['a bill that a refund has lowered', 11300.5, 'Remaining amount due'],
])('the amount of %s has the right title', (_, remainingDue, title) => {
  expect(dueTitle({ tad: 12500.5, remainingDue, repayments: 0 })).toBe(title);
});
