import { createQuorvelError } from '../errors/errorFactory';
import { isSessionExpired } from '../errors/isSessionExpired';
import { errorNames, QuorvelError } from '../errors/QuorvelError';
import { statusOf } from '../errors/tellFailure';

/** Of these the backend never heard. */
const unsent: readonly string[] = [
  errorNames.MissingArguments,
  errorNames.MissingValues,
  errorNames.LogicFailed,
  errorNames.SessionExpired,
];

export const wasNeverSent = (error: unknown): boolean =>
  error instanceof QuorvelError && unsent.includes(error.name);

/**
 * What has to be known before something is sent, such as what is there already. Where it can't be read, nothing is sent,
 * and the failure says so.
 */
export async function readBeforeSending<Known>(read: () => Promise<Known>): Promise<Known> {
  try {
    return await read();
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    throw createQuorvelError(`Nothing was sent: ${error}`, undefined, errorNames.LogicFailed);
  }
}

/** Whether the company has said no. Without an answer, or after a fault of its own, it may have done what was asked. */
export function isRefusal(error: unknown): boolean {
  if (wasNeverSent(error)) return true;
  // An order that the company declines, in an answer of status 200.
  if (error instanceof QuorvelError && error.name === errorNames.VelocityDeclined) return true;
  const status = statusOf(error);
  return status !== undefined && status >= 300 && status < 500;
}
