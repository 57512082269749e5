import { errorNames, QuorvelError } from '../errors/QuorvelError';
import { statusOf } from '../errors/tellFailure';
import { showToast } from '../logging/showToast';

/** Of these the backend never heard. */
const unsent: readonly string[] = [
  errorNames.MissingArguments,
  errorNames.MissingValues,
  errorNames.LogicFailed,
  errorNames.SessionExpired,
];

/** Whether the company has said no. Without an answer, or after a fault of its own, it may have done what was asked. */
export function isRefusal(error: unknown): boolean {
  if (error instanceof QuorvelError && unsent.includes(error.name)) return true;
  const status = statusOf(error);
  return status !== undefined && status >= 300 && status < 500;
}

export type Outcome<Answer, Holds> =
  | { is: 'made'; answer: Answer }
  | { is: 'refused'; error: unknown }
  /** `holds`: what the company says now; undefined where it couldn't be asked either. */
  | { is: 'unknown'; error: unknown; holds: Holds | undefined };

export const OUTCOME_UNKNOWN = 'We don’t know yet whether this went through. We’re checking …';

/**
 * Sends a change of money or of a limit. One whose answer is lost or makes no sense may have been made: the
 * customer reads that, and the company is asked what holds. Nobody is told that it failed, or to do it again.
 */
export async function makeChange<Answer, Holds>(
  send: () => Promise<Answer>,
  askWhatHolds: () => Promise<Holds>,
): Promise<Outcome<Answer, Holds>> {
  try {
    return { is: 'made', answer: await send() };
  } catch (error) {
    if (isRefusal(error)) return { is: 'refused', error };
    showToast(OUTCOME_UNKNOWN);
    const holds = await askWhatHolds().catch(() => undefined);
    return { is: 'unknown', error, holds };
  }
}
