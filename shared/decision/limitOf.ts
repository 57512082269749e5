import { checkInNested } from '../../core/helpers/lookups';

/** The credit limit that an offer names, or undefined where it makes no sense. */
export function limitOf(offer: unknown, path = 'limit'): number | undefined {
  const limit = Number(checkInNested(path, offer, true) ?? Number.NaN);
  return limit > 0 && Number.isFinite(limit) ? limit : undefined;
}
