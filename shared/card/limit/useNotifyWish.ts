import { useCallback, useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';

/** Holds "true" once the customer wants to hear of offers. */
const NOTIFY_KEY = 'notify-for-cli';

/** Whether the customer wants to hear of another credit limit, and how to ask for it. */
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
      // The wish goes on being offered.
    }
  }, []);
  return { isNotified, notify };
}
