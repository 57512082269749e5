/*
 * Checks the month arithmetic of the history filter, passing a fixed `today` wherever the result
 * depends on the day of the run.
 */
import { getCurrentYearMonthDates, getLastSixMonths } from './historyFilters';

test('the month filter of the UPI history offers six different months, even on the 31st', () => {
  const months = getLastSixMonths(new Date(2026, 6, 31)).map(({ title }) => title);
  expect(months).toEqual(['July', 'June', 'May', 'April', 'March', 'February']);
});

// The names differ in case on purpose, because matching ignores case. The 2024 row starts on a
// 31st and hits a leap year: day 0 of March 2024 is 29 February.
test.each([
  ['december', new Date(2026, 0, 15), '2025-12-01', '2025-12-31'],
  ['January', new Date(2026, 0, 15), '2026-01-01', '2026-01-31'],
  ['FEBRUARY', new Date(2024, 2, 31), '2024-02-01', '2024-02-29'],
])(
  'in the UPI history, the month filter "%s" selects the first to the last day of that month if today is %s',
  (name, today, startDate, endDate) => {
    expect(getCurrentYearMonthDates(name, today)).toEqual({ startDate, endDate });
  },
);

test('the month filter of the UPI history throws an error for an invalid month name', () => {
  expect(() => getCurrentYearMonthDates('Smarch')).toThrow('Invalid month name');
});
