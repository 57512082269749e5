import { useFocusEffect } from '../core/navigation/useFocusEffect';

/** A page of a bank or of the state that leads somebody through something, or a code that is on its way to them. */
type Task = 'webSession' | 'code';
const inFront: Record<Task, number> = { webSession: 0, code: 0 };

/** Whether somebody is in the middle of what they would have to begin anew. */
export const isInterruptionBlocked = (task: Task): boolean => inFront[task] > 0;

/** For as long as the component stands on the page in front. */
export function useInterruptionBlock(task: Task): void {
  useFocusEffect(() => {
    inFront[task] += 1;
    return () => {
      inFront[task] -= 1;
    };
  });
}
