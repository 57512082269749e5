import { checkInNested } from '../../core/helpers/lookups';

/** Returns the credit limit of an offer. Undefined if the limit isn't a positive number. */
export function limitOf(offer: unknown, path = 'limit'): number | undefined {
  const limit = Number(checkInNested(path, offer, true) ?? Number.NaN);
  return limit > 0 && Number.isFinite(limit) ? limit : undefined;
}
