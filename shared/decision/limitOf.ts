/*
 * Reads the number at `path`: "18000" gives 18000, while 0, "abc" or a missing value gives
 * undefined.
 */
import { checkInNested } from '../../core/helpers/lookups';

export function limitOf(offer: unknown, path = 'limit'): number | undefined {
  const limit = Number(checkInNested(path, offer, true) ?? Number.NaN);
  return limit > 0 && Number.isFinite(limit) ? limit : undefined;
}
