import { twoDigits } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';

/** Returns how many seconds are left until a deal expires. Returns 0 if the deal has expired or `expiry` is invalid. */
export function getExpiryTime(expiry: unknown): number {
  const isTime = typeof expiry === 'number' || typeof expiry === 'string';
  const seconds = Math.floor((new Date(isTime ? expiry : Number.NaN).getTime() - serverTime()) / 1000);
  return Number.isFinite(seconds) ? Math.max(seconds, 0) : 0;
}

const DAY = 86_400;

/**
 * Formats seconds: 3661 → "01h 01m 01s ". Parts that are 0 are left out. If `showDays` is true and at least one day is
 * left, returns only the days: "1 day ".
 */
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
