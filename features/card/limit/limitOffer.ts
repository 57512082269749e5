import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { checkInNested } from '../../../core/helpers/lookups';

/** The offer as the session holds it: the backend's record, or nothing. */
export const approvedLimitOf = (offer: unknown): number | null => {
  const limit = checkInNested<number>('creditLimit.approvedOffer', offer, true);
  return typeof limit === 'number' && Number.isFinite(limit) ? limit : null;
};

/** The last day on which the offer can be taken, "5 March"; empty when the backend names none. */
export const lastDayOf = (offer: unknown): string => {
  const day = checkInNested<string>('creditLimit.expiryDate', offer, true);
  return day ? formatDateToDayOfMonthAndMonthName(day) : '';
};

/** By how many percent the limit changes, to two decimals. Nothing grows from no limit by a percentage. */
export function changeInPercent(currentLimit: number, newLimit: number): number | null {
  if (currentLimit <= 0) return null;
  return Math.round(((newLimit - currentLimit) / currentLimit) * 10_000) / 100;
}
