import { twoDigits } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';

/** Whole seconds until an offer ends; 0 for what is over or no time. */
export function getExpiryTime(expiry: unknown): number {
  const isTime = typeof expiry === 'number' || typeof expiry === 'string';
  const seconds = Math.floor((new Date(isTime ? expiry : Number.NaN).getTime() - serverTime()) / 1000);
  return Number.isFinite(seconds) ? Math.max(seconds, 0) : 0;
}

const DAY = 86_400;

/** "01h 01m 01s ": parts that are 0 are left out. With `showDays` a day and more is "1 day ", "2 days ". */
export function secondsToHms(seconds: number, showDays = false): string {
  const days = Math.floor(seconds / DAY);
  if (days > 0 && showDays) return `${days} ${days === 1 ? 'day' : 'days'} `;
  const parts = [
    [days, 'd'],
    [Math.floor((seconds % DAY) / 3600), 'h'],
    [Math.floor((seconds % 3600) / 60), 'm'],
    [Math.floor(seconds % 60), 's'],
  ] as const;
  return parts.map(([value, unit]) => (value > 0 ? `${twoDigits(value)}${unit} ` : '')).join('');
}
