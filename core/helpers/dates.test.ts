/*
 * Checks how the date helpers parse, format and compare days and times. Fake timers fix the
 * current time, and `travelTo` changes the phone's time zone. Tests that set the clock with local
 * date parts count on a default time zone that matches India's, while the time zone tests give the
 * instant with its offset.
 */
import { travelTo } from '../../sandbox/testing';
import {
  checkTheTime,
  dayFromToday,
  daysBetween,
  daysLeftFromCurrentDate,
  formatDate,
  formatDateToDayOfMonthAndMonthName,
  formatInIndia,
  getFormattedDate,
  getFormattedMoment,
  getNumberFromMonth,
  getTimeStatus,
  nthForDate,
  parseDate,
  yearsSince,
} from './dates';

// Invalid days are found by formatting the result again. "29-02-2023" rolls over to 1 March and
// becomes "01-03-2023", which differs from the given text, so the result is null.
test.each([
  ['29-02-2024', undefined, new Date(2024, 1, 29)],
  ['2024/12/01', 'YYYY/MM/DD', new Date(2024, 11, 1)],
  ['29-02-2023', undefined, null],
  ['1-2-2023', undefined, null],
  ['31-04-2023', undefined, null],
  ['gibberish', undefined, null],
])('`parseDate("%s", %p)` returns the day, or null if the text is invalid', (text, pattern, date) => {
  expect(parseDate(text, pattern)).toEqual(date);
});

test('`yearsSince` returns 18 from the 18th birthday on, and 17 on the day before', () => {
  const birth = new Date(2000, 5, 15);
  expect(yearsSince(birth, new Date(2018, 5, 14))).toBe(17);
  expect(yearsSince(birth, new Date(2018, 5, 15))).toBe(18);
});

test('days of the month get the right ordinal suffix, such as "1st", "2nd" and "11th"', () => {
  const ordinals = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30, 31].map((day) => day + nthForDate(day));
  expect(ordinals.join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 30th 31st');
});

test('`daysLeftFromCurrentDate` counts calendar days, so tomorrow is 1 even if it begins in half an hour', () => {
  // Only 45 minutes lie between this time and 00:15 on 1 January, but midnight is between them.
  // Dividing the elapsed time by the length of a day would give 0.
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 30) });
  expect(daysLeftFromCurrentDate(new Date(2027, 0, 1, 0, 15))).toBe(1);
  expect(daysLeftFromCurrentDate('2026-12-31')).toBe(0);
  expect(daysLeftFromCurrentDate('2027-01-10')).toBe(10);
  jest.useRealTimers();
});

test('`getNumberFromMonth` converts "March" to "03", and `formatDateToDayOfMonthAndMonthName` returns "5 March"', () => {
  // An empty text is a prefix of "January", so without the length check in `getNumberFromMonth` it
  // would return "01".
  expect(['March', 'mar', 'DEC', 'Smarch', ''].map(getNumberFromMonth)).toEqual(['03', '03', '12', '', '']);
  expect(formatDateToDayOfMonthAndMonthName('2026-03-05')).toBe('5 March');
});

test.each([
  [{ date: '2025/03/09', dateFormat: 'YYYY/MM/DD', format: 'MMM DD, YYYY hh:mm A' }, 'Mar 09, 2025 12:00 AM'],
  [{ date: new Date(2024, 2, 5, 14, 5), format: 'DD MMM, YY HH:mm A' }, '05 Mar, 24 14:05 PM'],
  [
    { date: String(new Date(2026, 7, 21).getTime()), dateFormat: 'x', format: 'MMMM Do YYYY' },
    'August 21st 2026',
  ],
  [{ date: '2025-03-05' }, '05 Mar 2025'],
  [{ date: '2025/02/30', dateFormat: 'YYYY/MM/DD' }, ''],
  [{ date: 'soon' }, ''],
])('`getFormattedDate` formats %j as "%s"', (given, text) => {
  expect(getFormattedDate(given)).toBe(text);
});

describe('opening hours and appointment times, checked at 09:10', () => {
  // The 30 seconds matter: `checkTheTime` rounds the current time down to the minute, but
  // `getTimeStatus` doesn't.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 9, 10, 30) }));
  afterEach(() => jest.useRealTimers());

  // With the time rounded to 09:10, a store that opens at 09:10 still counts as closed, and so
  // does one that closes at 09:10. A time that can't be parsed, such as "25:00", becomes an empty
  // text and makes `isBetween` false.
  test.each([
    [{ startTime: '09:00', endTime: '18:00' }, true, '09:00 AM - 06:00 PM'],
    [{ startTime: '09:10', endTime: '18:00' }, false, '09:10 AM - 06:00 PM'],
    [{ startTime: '08:00:00', endTime: '9:10 AM' }, false, '08:00 AM - 09:10 AM'],
    [{ startTime: '12:05 AM', endTime: '12:05 PM' }, true, '12:05 AM - 12:05 PM'],
    [{ startTime: '09:00' }, false, '09:00 AM - '],
    [{ startTime: '09:00', endTime: '25:00' }, false, '09:00 AM - '],
    [null, false, ' - '],
  ])('at 09:10, a store with the opening hours %j is open: %s', (hours, isBetween, text) => {
    const { startTime, endTime, ...answer } = checkTheTime(hours);
    expect([answer.isBetween, `${startTime} - ${endTime}`]).toEqual([isBetween, text]);
  });

  // The current time is 09:10:30, so an appointment at 09:10 has already begun. The one at 08:40
  // ended at 09:10:00, half a minute ago.
  test.each([
    ['09:10', 30, 'between'],
    ['09:11', 30, 'before'],
    ['08:40', 30, 'after'],
  ])(
    'at 09:10, `getTimeStatus` for an appointment that starts at %s and takes %i minutes returns "%s"',
    (appointmentTime, duration, status) => {
      const slot = { appointmentDate: '2026-03-05', appointmentTime };
      expect(getTimeStatus(getFormattedMoment(slot), getFormattedMoment({ ...slot, duration }))).toBe(status);
    },
  );

  test('`getFormattedMoment` throws if the date of an appointment doesn’t exist, such as 30 February', () => {
    expect(() => getFormattedMoment({ appointmentDate: '2026-02-30', appointmentTime: '10:00' })).toThrow();
  });
});

// The instant is 18:40 UTC on 6 January. Los Angeles and Dubai therefore still have 6 January,
// while Auckland already has the 7th.
describe.each([
  ['America/Los_Angeles', '06 Jan, 10:40 AM'],
  ['Asia/Dubai', '06 Jan, 10:40 PM'],
  ['Pacific/Auckland', '07 Jan, 07:40 AM'],
])('dates on a phone in %s, while it is 00:10 on 7 January in India', (zone, written) => {
  beforeEach(() => {
    travelTo(zone);
    jest.useFakeTimers({ now: Date.parse('2026-01-07T00:10:00+05:30') });
  });
  afterEach(() => jest.useRealTimers());

  test('a bill is due today if its due date is today in India, even if the phone is in another time zone', () => {
    const noon = '2026-01-07T12:00:00+05:30';
    // Noon in India is 22:30 on 6 January in Los Angeles, so the timestamp and the text with an
    // offset must be converted to the day in India. The other three forms name a calendar day and
    // keep it.
    const dates = ['2026-01-07', '2026-01-07T12:00:00', noon, Date.parse(noon), new Date(2026, 0, 7)];
    expect(dates.map(daysLeftFromCurrentDate)).toEqual([0, 0, 0, 0, 0]);
    // `formatDate` uses the phone's time zone, which works here because `dayFromToday` returns
    // midnight in that zone.
    expect([formatDate(dayFromToday(0)), formatDate(dayFromToday(1))]).toEqual(['07-01-2026', '08-01-2026']);
  });

  test('if the phone is in another time zone, opening hours and appointments are still in Indian time', () => {
    expect(checkTheTime({ startTime: '00:00', endTime: '09:30' })).toEqual({
      isBetween: true,
      startTime: '12:00 AM',
      endTime: '09:30 AM',
    });
    const call = getFormattedMoment({ appointmentDate: '2026-01-07', appointmentTime: '00:30' });
    // From 00:10 to 00:30 in India, whatever the phone's clock shows.
    expect((call.getTime() - Date.now()) / 60_000).toBe(20);
    expect(formatInIndia(call, 'DD MMM, hh:mm A')).toBe('07 Jan, 12:30 AM');
  });

  test('`formatDate` formats a time in the phone’s time zone, not in Indian time', () => {
    expect(formatDate(new Date(), 'DD MMM, hh:mm A')).toBe(written);
  });
});

test('times and days in India stay correct if daylight saving time begins in the phone’s time zone', () => {
  travelTo('America/Los_Angeles');
  // Daylight saving time begins at 02:00 on this day in Los Angeles.
  const moment = getFormattedMoment({ appointmentDate: '2026-03-08', appointmentTime: '02:30' });
  // 02:30 doesn't exist on this day in Los Angeles. `momentInIndia` calculates in UTC, so the gap
  // has no effect: 02:30 minus 5:30 hours is 21:00 on the day before.
  expect(moment.toISOString()).toBe('2026-03-07T21:00:00.000Z');
  expect(formatInIndia(moment, 'DD MMM, hh:mm A')).toBe('08 Mar, 02:30 AM');
  // The timestamp counts as 8 March, its day in India, although it is still 7 March in Los
  // Angeles.
  expect(daysBetween('2026-03-07', moment.getTime())).toBe(1);
});
