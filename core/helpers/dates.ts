import { serverTime } from './serverTime';

const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const DAY_MS = 24 * 60 * 60 * 1000;
export const WEEK_MS = 7 * DAY_MS;
/** India's time zone offset, in milliseconds. India has no daylight saving time. */
const INDIA_OFFSET_MS = 5.5 * 60 * 60 * 1000;

export const twoDigits = (number: number): string => String(number).padStart(2, '0');

/**
 * Formatters for the parts of a date pattern. Longer parts come first, because "MMM" would otherwise match as "MM". The
 * formatters use UTC methods, because `write` has already added the time zone offset to the date.
 */
const parts = {
  YYYY: (date) => String(date.getUTCFullYear()).padStart(4, '0'),
  YY: (date) => twoDigits(date.getUTCFullYear() % 100),
  MMMM: (date) => MONTHS[date.getUTCMonth()],
  MMM: (date) => MONTHS[date.getUTCMonth()].slice(0, 3),
  MM: (date) => twoDigits(date.getUTCMonth() + 1),
  DD: (date) => twoDigits(date.getUTCDate()),
  ddd: (date) => WEEKDAYS[date.getUTCDay()],
  Do: (date) => date.getUTCDate() + nthForDate(date.getUTCDate()),
  HH: (date) => twoDigits(date.getUTCHours()),
  hh: (date) => twoDigits(date.getUTCHours() % 12 || 12),
  h: (date) => String(date.getUTCHours() % 12 || 12),
  mm: (date) => twoDigits(date.getUTCMinutes()),
  A: (date) => (date.getUTCHours() < 12 ? 'AM' : 'PM'),
} satisfies Record<string, (date: Date) => string>;
const anyPart = new RegExp(Object.keys(parts).join('|'), 'g');

function write(date: Date, pattern: string, offsetMs: number): string {
  const there = new Date(date.getTime() + offsetMs);
  return pattern.replace(anyPart, (part) => parts[part as keyof typeof parts](there));
}

/** Formats a date in the phone's time zone. Example patterns: "DD MMM, YY", "hh:mm A". */
export const formatDate = (date: Date, pattern = 'DD-MM-YYYY'): string =>
  write(date, pattern, -date.getTimezoneOffset() * 60_000);

/** Formats a date in Indian time, even if the phone is in another time zone. */
export const formatInIndia = (date: Date, pattern: string): string => write(date, pattern, INDIA_OFFSET_MS);

/**
 * Parses a day, for example "05-03-2026". Returns null if the text doesn't match the pattern or the day doesn't exist,
 * such as 31 February.
 */
export function parseDate(text: string, pattern = 'DD-MM-YYYY'): Date | null {
  const part = (name: string) =>
    Number(text.slice(pattern.indexOf(name), pattern.indexOf(name) + name.length));
  const date = new Date(part('YYYY'), part('MM') - 1, part('DD'));
  return formatDate(date, pattern) === text ? date : null;
}

/**
 * Returns the current day in India, or the day in India at the time `moment`. The result is midnight of that day in the
 * phone's time zone. Use this function for due dates and opening days, because the date on the phone may differ from
 * the date in India.
 */
export function dayInIndia(moment = serverTime()): Date {
  const there = new Date(moment + INDIA_OFFSET_MS);
  return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate());
}

/** Returns the day in India that is `days` days after today: 1 for tomorrow. */
export const dayFromToday = (days: number): Date => dayInIndia(serverTime() + days * DAY_MS);

/** Returns the moment when clocks in India show the given time on the given day. */
export const momentInIndia = (day: Date, hours = 0, minutes = 0): Date =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes) - INDIA_OFFSET_MS);

/** Returns the number of full years from a day until today, for example somebody's age. */
export function yearsSince(day: Date, today = dayInIndia()): number {
  const years = today.getFullYear() - day.getFullYear();
  const birthdayIsAhead =
    today.getMonth() < day.getMonth() ||
    (today.getMonth() === day.getMonth() && today.getDate() < day.getDate());
  return birthdayIsAhead ? years - 1 : years;
}

/** Returns the ordinal suffix of a day: "st" for 1, 21 and 31, "th" for 11. */
export function nthForDate(day: number): string {
  if (Math.floor(day / 10) % 10 === 1) return 'th';
  return { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10] ?? 'th';
}

/**
 * Parses a date. A text without a time, such as "2026-03-05", means that day in the phone's time zone, not midnight in
 * UTC.
 */
export function localDay(date: Date | string | number): Date {
  const day = typeof date === 'string' ? parseDate(date, 'YYYY-MM-DD') : null;
  return day ?? new Date(date);
}

interface GivenDate {
  date: Date | string | number;
  /** Pattern of the text, made of DD, MM and YYYY. "x" means milliseconds since the epoch. */
  dateFormat?: string;
  format?: string;
}

/** Formats a date, by default as "05 Mar 2026". Returns an empty string if the date is invalid. */
export function getFormattedDate({ date, dateFormat, format = 'DD MMM YYYY' }: GivenDate): string {
  const isWritten = typeof date === 'string' && dateFormat !== undefined && dateFormat !== 'x';
  const day = isWritten ? parseDate(date, dateFormat) : localDay(dateFormat === 'x' ? Number(date) : date);
  return day && !Number.isNaN(day.getTime()) ? formatDate(day, format) : '';
}

/** Returns the day and month, such as "5 March", or an empty string if the date is invalid. */
export function formatDateToDayOfMonthAndMonthName(date: Date | string | number): string {
  const day = localDay(date);
  return Number.isNaN(day.getTime()) ? '' : `${day.getDate()} ${MONTHS[day.getMonth()]}`;
}

export const shortMonthOf = (date: Date): string => MONTHS[date.getMonth()].slice(0, 3);

/**
 * Returns the calendar day of a date. Timestamps and texts with a time zone are converted to the day in India. Other
 * texts and `Date` objects keep their own day.
 */
function dayOf(date: Date | string | number): Date {
  const isMoment =
    typeof date === 'number' || (typeof date === 'string' && /T.+(Z|[+-]\d\d:?\d\d)$/.test(date));
  return isMoment ? dayInIndia(new Date(date).getTime()) : localDay(date);
}

/** Returns the number of calendar days between two dates. Daylight saving time doesn't change the result. */
export function daysBetween(from: Date | string | number, to: Date | string | number): number {
  const [first, last] = [from, to].map((date) => {
    const day = dayOf(date);
    return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY_MS;
  });
  return last - first;
}

/** Returns the number of calendar days from today in India to a date: 1 for tomorrow. */
export const daysLeftFromCurrentDate = (date: Date | string | number): number =>
  daysBetween(dayInIndia(), date);

/** Returns the number of a month: "03" for "March" and "Mar". Returns an empty string if the month is unknown. */
export function getNumberFromMonth(monthName: string): string {
  const start = monthName.trim().slice(0, 3).toLowerCase();
  const index = MONTHS.findIndex((month) => month.toLowerCase().startsWith(start));
  return start.length === 3 && index >= 0 ? twoDigits(index + 1) : '';
}

/** Parses a time in India on the given day: "09:30", "09:30:00" or "9:30 PM". Returns null for any other text. */
function atTime(time: unknown, day: Date): Date | null {
  const found =
    typeof time === 'string' && time.trim().match(/^(\d{1,2}):(\d{2})(?::\d{2})?(?: ?([AP])M)?$/i);
  if (!found) return null;
  const [hours, minutes] = [Number(found[1]), Number(found[2])];
  const half = found[3]?.toUpperCase();
  if (minutes > 59 || (half ? hours < 1 || hours > 12 : hours > 23)) return null;
  return momentInIndia(day, half ? (hours % 12) + (half === 'P' ? 12 : 0) : hours, minutes);
}

export interface Hours {
  startTime?: unknown;
  endTime?: unknown;
}

const MINUTE_MS = 60_000;

/**
 * Formats opening hours, for example "09:00 AM". `isBetween` is true if the store or service is open now. It is false
 * if a time can't be parsed, and during the minute in which the store opens.
 */
export function checkTheTime(hours: Hours | null | undefined) {
  const minute = Math.floor(serverTime() / MINUTE_MS) * MINUTE_MS;
  const [start, end] = [hours?.startTime, hours?.endTime].map((time) => atTime(time, dayInIndia()));
  return {
    isBetween: start !== null && end !== null && start.getTime() < minute && minute < end.getTime(),
    startTime: start ? formatInIndia(start, 'hh:mm A') : '',
    endTime: end ? formatInIndia(end, 'hh:mm A') : '',
  };
}

interface Moment {
  /** Date in India, such as "2026-03-05". */
  appointmentDate: unknown;
  /** Time in India, such as "10:00". */
  appointmentTime: unknown;
  /** Minutes to add to the appointment's time, for example to get the end of the appointment. */
  duration?: number;
}

/** Converts the date and time of an appointment in India to a `Date`. Throws if the date or time is invalid. */
export function getFormattedMoment({ appointmentDate, appointmentTime, duration = 0 }: Moment): Date {
  const day = typeof appointmentDate === 'string' ? parseDate(appointmentDate, 'YYYY-MM-DD') : null;
  const moment = day && atTime(appointmentTime, day);
  if (!moment) throw new Error('The date or time of the appointment is invalid');
  return new Date(moment.getTime() + duration * MINUTE_MS);
}

export type TimeStatus = 'before' | 'between' | 'after';

/**
 * Returns whether the current time is before `start` ("before"), after `end` ("after") or between the two times
 * ("between"). At the exact time `start`, the result is "before", and at `end` it is "after".
 */
export function getTimeStatus(start: Date, end: Date): TimeStatus {
  const now = new Date(serverTime());
  if (Number.isNaN(start.getTime()) || Number.isNaN(end.getTime()))
    throw new Error('The start or end time is invalid');
  if (now <= start) return 'before';
  return now < end ? 'between' : 'after';
}

/** Formats seconds for a countdown: 247 → "04:07". */
export const timeLeft = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
