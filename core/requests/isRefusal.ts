import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, QuorvelError, type Service } from '../errors/QuorvelError';
import { httpStatusOf } from '../errors/showErrorToast';
import { booleanAt } from '../helpers/lookups';

/** Errors that occur before a request is sent. */
const unsent: readonly string[] = [
  errorNames.MissingArguments,
  errorNames.MissingValues,
  errorNames.LogicFailed,
  errorNames.SessionExpired,
];

export const wasNeverSent = (error: unknown): boolean =>
  error instanceof QuorvelError && unsent.includes(error.name);

/**
 * Returns true if the backend has refused the request. Returns false for lost responses and server errors, because the
 * backend may have processed the request.
 */
export function isRefusal(error: unknown): boolean {
  if (wasNeverSent(error)) return true;
  // `VelocityDeclined` means that the backend has refused an order, although the response has status 200.
  if (error instanceof QuorvelError && error.name === errorNames.VelocityDeclined) return true;
  const status = httpStatusOf(error);
  return status !== undefined && status >= 300 && status < 500;
}

/** Creates the error for a change that the backend has refused in a response with status 200. */
export const createRefusal = (service?: Service): QuorvelError =>
  createQuorvelError('Refused', service, errorNames.ValidatorFailed, { status: 409 });

/**
 * Throws an error if the backend has refused a change. The HTTP status is 200 then, but the field `status` or `success`
 * of the response is false.
 */
export function throwIfRefused(response: unknown): void {
  if ([booleanAt('status', response), booleanAt('success', response)].includes(false)) throw createRefusal();
}
