import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, QuorvelError, type Service } from '../errors/QuorvelError';
import { httpStatusOf } from '../errors/showErrorToast';
import { booleanAt } from '../helpers/lookups';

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

/** Creates the error for a request that the backend has refused in a response of status 200. */
export const createRefusal = (service?: Service): QuorvelError =>
  createQuorvelError('Refused', service, errorNames.ValidatorFailed, { status: 409 });

/** Throws a refusal if `status` or `success` of a successful response is false. */
export function throwIfRefused(response: unknown): void {
  if ([booleanAt('status', response), booleanAt('success', response)].includes(false)) throw createRefusal();
}
