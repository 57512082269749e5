import { errorNames, QuorvelError } from '../errors/QuorvelError';
import { httpStatusOf } from '../errors/showErrorToast';

/** Of these the backend never heard. */
const unsent: readonly string[] = [
  errorNames.MissingArguments,
  errorNames.MissingValues,
  errorNames.LogicFailed,
  errorNames.SessionExpired,
];

export const wasNeverSent = (error: unknown): boolean =>
  error instanceof QuorvelError && unsent.includes(error.name);

/** Whether the backend has said no. Without an answer, or after a fault of its own, it may have done what was asked. */
export function isRefusal(error: unknown): boolean {
  if (wasNeverSent(error)) return true;
  // An order that the backend declines, in an answer of status 200.
  if (error instanceof QuorvelError && error.name === errorNames.VelocityDeclined) return true;
  const status = httpStatusOf(error);
  return status !== undefined && status >= 300 && status < 500;
}
