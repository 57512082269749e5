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
const DAY = 24 * 60 * 60 * 1000;
/** How far India's clocks are ahead of UTC, in summer too. */
const INDIA_AHEAD = 5.5 * 60 * 60 * 1000;

export const twoDigits = (number: number): string => String(number).padStart(2, '0');

/**
 * What each part of a pattern writes, longer ones first: "MMM" must not be read as "MM" and an M. The time of the zone in
 * question stands in the date as if it were UTC.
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

function write(date: Date, pattern: string, ahead: number): string {
  const there = new Date(date.getTime() + ahead);
  return pattern.replace(anyPart, (part) => parts[part as keyof typeof parts](there));
}

/** Writes the local day and time: "DD MMM, YY", "hh:mm A". */
export const formatDate = (date: Date, pattern = 'DD-MM-YYYY'): string =>
  write(date, pattern, -date.getTimezoneOffset() * 60_000);

/** The same as India's clocks show it, wherever the phone is. */
export const formatInIndia = (date: Date, pattern: string): string => write(date, pattern, INDIA_AHEAD);

/** Reads a day written in such a pattern. Null for anything else, the 31st of February among it. */
export function parseDate(text: string, pattern = 'DD-MM-YYYY'): Date | null {
  const part = (name: string) =>
    Number(text.slice(pattern.indexOf(name), pattern.indexOf(name) + name.length));
  const date = new Date(part('YYYY'), part('MM') - 1, part('DD'));
  return formatDate(date, pattern) === text ? date : null;
}

/**
 * The day in India at a moment; today, where none is given. Bills are due and doors open by it, wherever the phone is. As
 * every day without a time it is that day here.
 */
export function dayInIndia(moment = serverTime()): Date {
  const there = new Date(moment + INDIA_AHEAD);
  return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate());
}

/** That many days from today, in India: tomorrow is 1. */
export const dayFromToday = (days: number): Date => dayInIndia(serverTime() + days * DAY);

/** When India's clocks show that time of a day. */
export const momentInIndia = (day: Date, hours = 0, minutes = 0): Date =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes) - INDIA_AHEAD);

/** Whole years from the day until today. */
export function yearsSince(day: Date, today = dayInIndia()): number {
  const years = today.getFullYear() - day.getFullYear();
  const birthdayIsAhead =
    today.getMonth() < day.getMonth() ||
    (today.getMonth() === day.getMonth() && today.getDate() < day.getDate());
  return birthdayIsAhead ? years - 1 : years;
}

/** "st" for 1, 21 and 31, "th" for 11. */
export function nthForDate(day: number): string {
  if (Math.floor(day / 10) % 10 === 1) return 'th';
  return { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10] ?? 'th';
}

/** A day without a time means that day here, not midnight in Greenwich. */
export function localDay(date: Date | string | number): Date {
  const day = typeof date === 'string' ? parseDate(date, 'YYYY-MM-DD') : null;
  return day ?? new Date(date);
}

interface GivenDate {
  date: Date | string | number;
  /** How the text is written, in DD, MM and YYYY; "x" for milliseconds. */
  dateFormat?: string;
  format?: string;
}

/** A date as it came, written in another pattern; empty for what is no date. */
export function getFormattedDate({ date, dateFormat, format = 'DD MMM YYYY' }: GivenDate): string {
  const isWritten = typeof date === 'string' && dateFormat !== undefined && dateFormat !== 'x';
  const day = isWritten ? parseDate(date, dateFormat) : localDay(dateFormat === 'x' ? Number(date) : date);
  return day && !Number.isNaN(day.getTime()) ? formatDate(day, format) : '';
}

/** "5 March"; empty for what is no date. */
export function formatDateToDayOfMonthAndMonthName(date: Date | string | number): string {
  const day = localDay(date);
  return Number.isNaN(day.getTime()) ? '' : `${day.getDate()} ${MONTHS[day.getMonth()]}`;
}

/** "Mar" */
export const shortMonthOf = (date: Date): string => MONTHS[date.getMonth()].slice(0, 3);

/** A moment lies on India's day. What is written without a zone stays on its own, and a `Date` holds a day here. */
function dayOf(date: Date | string | number): Date {
  const isMoment =
    typeof date === 'number' || (typeof date === 'string' && /T.+(Z|[+-]\d\d:?\d\d)$/.test(date));
  return isMoment ? dayInIndia(new Date(date).getTime()) : localDay(date);
}

/** Whole days from one date to another, by the calendar: a day whose clock is changed counts as any other. */
export function daysBetween(from: Date | string | number, to: Date | string | number): number {
  const [first, last] = [from, to].map((date) => {
    const day = dayOf(date);
    return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY;
  });
  return last - first;
}

/** The same from today in India: tomorrow morning is 1. */
export const daysLeftFromCurrentDate = (date: Date | string | number): number =>
  daysBetween(dayInIndia(), date);

/** "03" for "March" and "Mar", as it stands in a date. Empty for what is no month. */
export function getNumberFromMonth(monthName: string): string {
  const start = monthName.trim().slice(0, 3).toLowerCase();
  const index = MONTHS.findIndex((month) => month.toLowerCase().startsWith(start));
  return start.length === 3 && index >= 0 ? twoDigits(index + 1) : '';
}

/** When it is "09:30", "09:30:00" or "9:30 PM" of that day in India. Null for anything else. */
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

const A_MINUTE = 60_000;

/**
 * Whether now lies between two times of today in India, and how they are written. In the minute of either one it doesn't,
 * nor when one can't be read.
 */
export function checkTheTime(hours: Hours | null | undefined) {
  const minute = Math.floor(serverTime() / A_MINUTE) * A_MINUTE;
  const [start, end] = [hours?.startTime, hours?.endTime].map((time) => atTime(time, dayInIndia()));
  return {
    isBetween: start !== null && end !== null && start.getTime() < minute && minute < end.getTime(),
    startTime: start ? formatInIndia(start, 'hh:mm A') : '',
    endTime: end ? formatInIndia(end, 'hh:mm A') : '',
  };
}

interface Moment {
  /** "2026-03-05" */
  appointmentDate: unknown;
  /** "10:00" */
  appointmentTime: unknown;
  /** Minutes to add. */
  duration?: number;
}

/** A time of the backend's, in India. Throws for what is no date or time. */
export function getFormattedMoment({ appointmentDate, appointmentTime, duration = 0 }: Moment): Date {
  const day = typeof appointmentDate === 'string' ? parseDate(appointmentDate, 'YYYY-MM-DD') : null;
  const moment = day && atTime(appointmentTime, day);
  if (!moment) throw new Error('No appointment can be at that time');
  return new Date(moment.getTime() + duration * A_MINUTE);
}

export type TimeStatus = 'before' | 'between' | 'after';

/** Where now lies: in the first moment still before, in the last one already after. */
export function getTimeStatus(start: Date, end: Date): TimeStatus {
  const now = new Date(serverTime());
  if (Number.isNaN(start.getTime()) || Number.isNaN(end.getTime()))
    throw new Error('No time to compare with');
  if (now <= start) return 'before';
  return now < end ? 'between' : 'after';
}

/** What a count-down shows: "04:07". */
export const timeLeft = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
