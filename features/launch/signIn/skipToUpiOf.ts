import { stringAt } from '../../../core/helpers/lookups';
import type { SkipToUpi } from '../../../core/session/SessionRecord';

/**
 * Reads from the login response whether the customer has chosen to use only UPI, without a credit card. Unknown values
 * count as "DECLINED".
 */
export function skipToUpiOf(customer: unknown): SkipToUpi {
  const choice = stringAt('skipToUpi', customer);
  return choice === 'APPROVED' || choice === 'PENDING' ? choice : 'DECLINED';
}
