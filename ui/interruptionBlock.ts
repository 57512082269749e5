import { useFocusEffect } from '../core/navigation/useFocusEffect';

/**
 * Task that links and push notifications must not interrupt. "webSession": the customer uses a web page of a bank or
 * the government. "code": the customer waits for an OTP.
 */
type Task = 'webSession' | 'code';
const inFront: Record<Task, number> = { webSession: 0, code: 0 };

/**
 * Returns true while the customer is in the middle of a task. If a link opened another page now, the customer would
 * have to start the task again.
 */
export const isInterruptionBlocked = (task: Task): boolean => inFront[task] > 0;

/** Protects a task from links and push notifications while the page that contains the component is focused. */
export function useInterruptionBlock(task: Task): void {
  useFocusEffect(() => {
    inFront[task] += 1;
    return () => {
      inFront[task] -= 1;
    };
  });
}
