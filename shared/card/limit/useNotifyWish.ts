import { useCallback, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { keyValueStore } from '../../../platform/keyValueStore';

/** Storage key. The value is "true" if the customer wants a notification about a new credit limit. */
const NOTIFY_KEY = 'notify-for-cli';

/**
 * `isNotified` is true if the customer wants a notification about a new credit limit. `notify` stores this wish on the
 * phone.
 */
export function useNotifyWish() {
  const [isNotified, setIsNotified] = useState(false);
  // Reads the wish at each focus, because the customer can also press "Notify me" on another page.
  useFocusEffect(() => {
    keyValueStore.get(NOTIFY_KEY).then(
      (stored) => stored === 'true' && setIsNotified(true),
      () => {},
    );
  });
  const notify = useCallback(async () => {
    try {
      await keyValueStore.set(NOTIFY_KEY, 'true');
      setIsNotified(true);
    } catch {
      // `isNotified` stays false, so that the customer can try again.
    }
  }, []);
  return { isNotified, notify };
}
