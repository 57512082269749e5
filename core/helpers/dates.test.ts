import {
  checkTheTime,
  daysLeftFromCurrentDate,
  formatDateToDayOfMonthAndMonthName,
  getFormattedDate,
  getFormattedMoment,
  getNumberFromMonth,
  getTimeStatus,
  nthForDate,
  parseDate,
  yearsSince,
} from './dates';

test.each([
  ['29-02-2024', undefined, new Date(2024, 1, 29)],
  ['2024/12/01', 'YYYY/MM/DD', new Date(2024, 11, 1)],
  ['29-02-2023', undefined, null],
  ['1-2-2023', undefined, null],
  ['31-04-2023', undefined, null],
  ['gibberish', undefined, null],
])('%s read as %s', (text, pattern, date) => {
  expect(parseDate(text, pattern)).toEqual(date);
});

test('a year is whole on the birthday', () => {
  const birth = new Date(2000, 5, 15);
  expect(yearsSince(birth, new Date(2018, 5, 14))).toBe(17);
  expect(yearsSince(birth, new Date(2018, 5, 15))).toBe(18);
});

test('ordinals', () => {
  const ordinals = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30, 31].map((day) => day + nthForDate(day));
  expect(ordinals.join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 30th 31st');
});

test('days left go by the calendar, not by hours', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 30) });
  expect(daysLeftFromCurrentDate(new Date(2027, 0, 1, 0, 15))).toBe(1);
  expect(daysLeftFromCurrentDate('2026-12-31')).toBe(0);
  expect(daysLeftFromCurrentDate('2027-01-10')).toBe(10);
  jest.useRealTimers();
});

test('months by name and by number', () => {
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
])('%j in its own pattern', (given, text) => {
  expect(getFormattedDate(given)).toBe(text);
});

describe('at ten past nine', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 9, 10, 30) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [{ startTime: '09:00', endTime: '18:00' }, true, '09:00 AM - 06:00 PM'],
    [{ startTime: '09:10', endTime: '18:00' }, false, '09:10 AM - 06:00 PM'],
    [{ startTime: '08:00:00', endTime: '9:10 AM' }, false, '08:00 AM - 09:10 AM'],
    [{ startTime: '12:05 AM', endTime: '12:05 PM' }, true, '12:05 AM - 12:05 PM'],
    [{ startTime: '09:00' }, false, '09:00 AM - '],
    [{ startTime: '09:00', endTime: '25:00' }, false, '09:00 AM - '],
    [null, false, ' - '],
  ])('%j are open hours: %s', (hours, isBetween, text) => {
    const { startTime, endTime, ...answer } = checkTheTime(hours);
    expect([answer.isBetween, `${startTime} - ${endTime}`]).toEqual([isBetween, text]);
  });

  test.each([
    ['09:10', 30, 'between'],
    ['09:11', 30, 'before'],
    ['08:40', 30, 'after'],
  ])('an appointment at %s for %i minutes: %s', (appointmentTime, duration, status) => {
    const slot = { appointmentDate: '2026-03-05', appointmentTime };
    expect(getTimeStatus(getFormattedMoment(slot), getFormattedMoment({ ...slot, duration }))).toBe(status);
  });

  test('a day that no calendar has is no appointment', () => {
    expect(() => getFormattedMoment({ appointmentDate: '2026-02-30', appointmentTime: '10:00' })).toThrow();
  });
});
