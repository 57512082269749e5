import { billQueries } from './billQueries';

/**
 * Invalidates all data about the card's bill, balance and limit. Call this function after every payment that affects
 * the card, even if its result is unknown.
 */
export function invalidateBill(): void {
  for (const query of billQueries) query.invalidate();
}
