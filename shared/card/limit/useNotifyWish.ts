import { useCallback, useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';

/** Storage key: "true" if the customer wants notifications about offers. */
const NOTIFY_KEY = 'notify-for-cli';

/** Returns whether the customer wants notifications about a new credit limit, and a function to request them. */
export function useNotifyWish() {
  const [isNotified, setIsNotified] = useState(false);
  useEffect(() => {
    keyValueStore.get(NOTIFY_KEY).then(
      (stored) => stored === 'true' && setIsNotified(true),
      () => {},
    );
  }, []);
  const notify = useCallback(async () => {
    try {
      await keyValueStore.set(NOTIFY_KEY, 'true');
      setIsNotified(true);
    } catch {
      // If storing fails, the button stays visible and the customer can try again.
    }
  }, []);
  return { isNotified, notify };
}
