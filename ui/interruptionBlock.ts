import { useFocusEffect } from '../core/navigation/useFocusEffect';

/**
 * Task of an applicant that deep links and push notifications must not interrupt. "webSession": the applicant uses a
 * website of a bank or the government. "code": the applicant is waiting for an OTP.
 */
type Task = 'webSession' | 'code';
const inFront: Record<Task, number> = { webSession: 0, code: 0 };

/**
 * Returns true while `task` runs. `openIfAllowed` then doesn't interrupt the applicant, because they would have to
 * start the task again.
 */
export const isInterruptionBlocked = (task: Task): boolean => inFront[task] > 0;

/**
 * Marks the task as running while the page with this hook is visible, so that deep links and push notifications don't
 * interrupt an applicant.
 */
export function useInterruptionBlock(task: Task): void {
  useFocusEffect(() => {
    inFront[task] += 1;
    return () => {
      inFront[task] -= 1;
    };
  });
}
