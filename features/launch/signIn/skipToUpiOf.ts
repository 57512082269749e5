import { stringAt } from '../../../core/helpers/lookups';
import type { SkipToUpi } from '../../../core/session/SessionRecord';

/** Whether a customer does without the card, as the answer says that opens the session. */
export function skipToUpiOf(customer: unknown): SkipToUpi {
  const choice = stringAt('skipToUpi', customer);
  return choice === 'APPROVED' || choice === 'PENDING' ? choice : 'DECLINED';
}
