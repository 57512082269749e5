import { errorNames } from '../../../core/errors/QuorvelError';

/**
 * Why there is no order, for the customer: of all messages only the backend's own refusal is written for them. Undefined
 * where the session has ended: money may have moved before.
 */
export function whyNotOrdered(error: { errorCode: string; errorMessage: string }): string | undefined {
  if (error.errorCode.includes(errorNames.SessionExpired)) return undefined;
  if (error.errorCode === errorNames.VelocityDeclined) return error.errorMessage;
  return 'We couldn’t start your payment. Please try again in a moment.';
}
