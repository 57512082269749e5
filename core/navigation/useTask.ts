import { useRef, useState } from 'react';
import { useFocusEffect } from './useFocusEffect';
import { useNavigation } from './useNavigation';

/** Async task. Returns a function that leaves the page, or nothing to stay on the page. */
type Task = () => Promise<(() => void) | void>;

/**
 * Runs an async task, such as a request, and ignores further calls until the task has ended. If the customer opens
 * another page meanwhile, the function that the task returns is only called when the customer comes back.
 *
 * `isBusy` stays true while the page closes, and is false again if the customer returns.
 */
export function useTask() {
  const navigation = useNavigation();
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  useFocusEffect(() => setIsBusy(isRunning.current));

  const run = async (task: Task) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    let leave: Awaited<ReturnType<Task>> | undefined;
    try {
      leave = await task();
    } finally {
      isRunning.current = false;
      if (!leave || !navigation.isFocused()) setIsBusy(false);
    }
    if (!leave) return;
    navigation.whenFocused(() => {
      leave();
      // The page is still open, so the customer must be able to use it again.
      if (navigation.isFocused()) setIsBusy(false);
    });
  };
  return { isBusy, run };
}
