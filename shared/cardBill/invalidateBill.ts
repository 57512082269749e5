import { billQueries } from './billQueries';

/** Money has moved on the card, or may have: a page that shows what is owed or left to spend asks for it again. */
export function invalidateBill(): void {
  for (const query of billQueries) query.invalidate();
}
