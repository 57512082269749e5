/*
 * Checks the date rules of a trip: how its days are counted, and which arrival and departure dates
 * are accepted, cleared or refused.
 */
import { arriveOn, dayCountOf, leaveOn } from './tripDates';

const dates = { startDate: '2026-03-10', endDate: '2026-03-15' };

// Both end days count: 27, 28 and 29 February plus 1 and 2 March make 5, as 2028 is a leap year.
test.each([
  ['one day', '2026-03-10', '2026-03-10', 1],
  ['across the end of February', '2028-02-27', '2028-03-02', 5],
  ['across a change to summer time', '2026-03-28', '2026-03-30', 3],
  ['without an end date', '2026-03-10', null, undefined],
])('`dayCountOf` returns the number of days of a trip: %s', (_, startDate, endDate, count) => {
  expect(dayCountOf({ startDate, endDate })).toBe(count);
});

test('the end date of a trip can’t be before the start date', () => {
  // Even an earlier arrival, which fits the old departure, clears the departure.
  expect(arriveOn('2026-03-01', dates)).toEqual({ dates: { startDate: '2026-03-01', endDate: null } });
  expect(arriveOn('2026-03-16', dates)).toEqual({
    dates: { startDate: '2026-03-10', endDate: null },
    refusal: 'Start date cannot be more than end date!',
  });
  expect(leaveOn('2026-03-09', dates)).toEqual({
    dates,
    refusal: 'End date cannot be less than start date!',
  });
  // Without an arrival date there is nothing to compare with, so the departure is accepted.
  expect(leaveOn('2026-03-10', { startDate: null, endDate: null }).dates.endDate).toBe('2026-03-10');
});
