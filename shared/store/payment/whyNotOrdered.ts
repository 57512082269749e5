import { errorNames } from '../../../core/errors/QuorvelError';

/**
 * Returns the message for a failed order: the backend's message if the backend declined the order, otherwise a general
 * message. Returns undefined if the session has expired, because the customer may already have paid.
 */
export function whyNotOrdered(error: { errorCode: string; errorMessage: string }): string | undefined {
  if (error.errorCode.includes(errorNames.SessionExpired)) return undefined;
  if (error.errorCode === errorNames.VelocityDeclined) return error.errorMessage;
  return 'We couldn’t start your payment. Please try again in a moment.';
}
