import { showToast } from '../logging/showToast';
import { isRefusal } from './isRefusal';
import { OUTCOME_UNKNOWN } from './sendOnce';

export type ChangeOutcome<Answer, Holds> =
  | { is: 'made'; answer: Answer }
  | { is: 'refused'; error: unknown }
  /** `holds`: what the company says now; undefined where it couldn't be asked either. */
  | { is: 'unknown'; error: unknown; holds: Holds | undefined };

/**
 * Sends a change of money or of a limit. One whose answer is lost or makes no sense may have been made: the
 * customer reads that, and the company is asked what holds. Nobody is told that it failed, or to do it again.
 */
export async function makeChange<Answer, Holds>(
  send: () => Promise<Answer>,
  askWhatHolds: () => Promise<Holds>,
): Promise<ChangeOutcome<Answer, Holds>> {
  try {
    return { is: 'made', answer: await send() };
  } catch (error) {
    if (isRefusal(error)) return { is: 'refused', error };
    showToast(OUTCOME_UNKNOWN);
    const holds = await askWhatHolds().catch(() => undefined);
    return { is: 'unknown', error, holds };
  }
}
