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

export const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** What each part of a pattern writes, longer ones first: "MMM" must not be read as "MM" and an M. */
const parts = {
  YYYY: (date) => String(date.getFullYear()).padStart(4, '0'),
  YY: (date) => twoDigits(date.getFullYear() % 100),
  MMMM: (date) => MONTHS[date.getMonth()],
  MMM: (date) => shortMonthOf(date),
  MM: (date) => twoDigits(date.getMonth() + 1),
  DD: (date) => twoDigits(date.getDate()),
  ddd: (date) => WEEKDAYS[date.getDay()],
  Do: (date) => date.getDate() + nthForDate(date.getDate()),
  HH: (date) => twoDigits(date.getHours()),
  hh: (date) => twoDigits(date.getHours() % 12 || 12),
  h: (date) => String(date.getHours() % 12 || 12),
  mm: (date) => twoDigits(date.getMinutes()),
  A: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
} satisfies Record<string, (date: Date) => string>;
const anyPart = new RegExp(Object.keys(parts).join('|'), 'g');

/** Writes the local day and time: "DD MMM, YY", "hh:mm A". */
export const formatDate = (date: Date, pattern = 'DD-MM-YYYY'): string =>
  pattern.replace(anyPart, (part) => parts[part as keyof typeof parts](date));

/** Reads a day written in such a pattern. Null for anything else, the 31st of February among it. */
export function parseDate(text: string, pattern = 'DD-MM-YYYY'): Date | null {
  const part = (name: string) =>
    Number(text.slice(pattern.indexOf(name), pattern.indexOf(name) + name.length));
  const date = new Date(part('YYYY'), part('MM') - 1, part('DD'));
  return formatDate(date, pattern) === text ? date : null;
}

/** Whole years from the day until today. */
export function yearsSince(day: Date, today = new Date()): number {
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

/** Whole days from one date to another, by the calendar: a day whose clock is changed counts as any other. */
export function daysBetween(from: Date | string | number, to: Date | string | number): number {
  const [first, last] = [from, to].map((date) => {
    const day = localDay(date);
    return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY;
  });
  return last - first;
}

/** The same from today: tomorrow morning is 1. */
export const daysLeftFromCurrentDate = (date: Date | string | number): number =>
  daysBetween(new Date(), date);

/** "03" for "March" and "Mar", as it stands in a date. Empty for what is no month. */
export function getNumberFromMonth(monthName: string): string {
  const start = monthName.trim().slice(0, 3).toLowerCase();
  const index = MONTHS.findIndex((month) => month.toLowerCase().startsWith(start));
  return start.length === 3 && index >= 0 ? twoDigits(index + 1) : '';
}

/** The day at a time like "09:30", "09:30:00" or "9:30 PM", its seconds as they are. Null for anything else. */
function atTime(time: unknown, day: Date): Date | null {
  const found =
    typeof time === 'string' && time.trim().match(/^(\d{1,2}):(\d{2})(?::\d{2})?(?: ?([AP])M)?$/i);
  if (!found) return null;
  const [hours, minutes] = [Number(found[1]), Number(found[2])];
  const half = found[3]?.toUpperCase();
  if (minutes > 59 || (half ? hours < 1 || hours > 12 : hours > 23)) return null;
  const date = new Date(day);
  date.setHours(half ? (hours % 12) + (half === 'P' ? 12 : 0) : hours, minutes);
  return date;
}

export interface Hours {
  startTime?: unknown;
  endTime?: unknown;
}

/**
 * Whether now lies between two times of today, and how they are written. In the minute of either one it doesn't, nor
 * when one can't be read.
 */
export function checkTheTime(hours: Hours | null | undefined) {
  const now = new Date();
  const [start, end] = [atTime(hours?.startTime, now), atTime(hours?.endTime, now)];
  return {
    isBetween: start !== null && end !== null && start < now && now < end,
    startTime: start ? formatDate(start, 'hh:mm A') : '',
    endTime: end ? formatDate(end, 'hh:mm A') : '',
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

/** Throws for what is no date or time. */
export function getFormattedMoment({ appointmentDate, appointmentTime, duration = 0 }: Moment): Date {
  const day = typeof appointmentDate === 'string' ? parseDate(appointmentDate, 'YYYY-MM-DD') : null;
  const moment = day && atTime(appointmentTime, day);
  if (!moment) throw new Error('No appointment can be at that time');
  return new Date(moment.getTime() + duration * 60_000);
}

export type TimeStatus = 'before' | 'between' | 'after';

/** Where now lies: in the first moment still before, in the last one already after. */
export function getTimeStatus(start: Date, end: Date): TimeStatus {
  const now = new Date();
  if (Number.isNaN(start.getTime()) || Number.isNaN(end.getTime()))
    throw new Error('No time to compare with');
  if (now <= start) return 'before';
  return now < end ? 'between' : 'after';
}

/** What a count-down shows: "04:07". */
export const timeLeft = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
