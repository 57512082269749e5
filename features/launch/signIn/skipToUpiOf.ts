import { stringAt } from '../../../core/helpers/lookups';
import type { SkipToUpi } from '../../../core/session/SessionRecord';

/** Returns whether the customer uses only UPI, without a card. `customer` is the response that opens the session. */
export function skipToUpiOf(customer: unknown): SkipToUpi {
  const choice = stringAt('skipToUpi', customer);
  return choice === 'APPROVED' || choice === 'PENDING' ? choice : 'DECLINED';
}
