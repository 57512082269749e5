import { useFocusEffect } from '../core/navigation/useFocusEffect';

/**
 * Task that deep links and push notifications must not interrupt. "webSession": the customer uses a web page of a bank
 * or the government. "code": the customer is waiting for an OTP.
 */
type Task = 'webSession' | 'code';
const inFront: Record<Task, number> = { webSession: 0, code: 0 };

/**
 * Returns true while the customer is busy with this task. Links and push notifications must not open another page then,
 * because the customer would have to start the task again.
 */
export const isInterruptionBlocked = (task: Task): boolean => inFront[task] > 0;

/** Prevents deep links and push notifications from opening another page while the page with this hook is visible. */
export function useInterruptionBlock(task: Task): void {
  useFocusEffect(() => {
    inFront[task] += 1;
    return () => {
      inFront[task] -= 1;
    };
  });
}
