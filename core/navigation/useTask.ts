import { useRef, useState } from 'react';
import { useFocusEffect } from './useFocusEffect';
import { useNavigation } from './useNavigation';

/** Returns how to leave the page, or nothing to stay on it. */
type Task = () => Promise<(() => void) | void>;

/**
 * Runs one task at a time, whatever is pressed meanwhile. The page stays busy while it is being left and shows
 * its form again to whoever comes back. A task that ends while another page is in front leads on after it.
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
      // The task led back here.
      if (navigation.isFocused()) setIsBusy(false);
    });
  };
  return { isBusy, run };
}
