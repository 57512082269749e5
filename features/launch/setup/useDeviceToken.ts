/*
 * Reads the stored sign-up token once when the page opens, and reports a missing or unreadable one
 * through the callback.
 */
import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import type { TokenObject } from '../signIn/TokenObject';

async function read(): Promise<string | null> {
  try {
    const stored = await SecuredStore.get<Partial<TokenObject>>('TOKEN_OBJECT');
    // A missing object and an object without a token both give null, like a failed read below.
    return stored?.authToken ?? null;
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'SetAppPin', methodName: 'get', error });
    sendErrorToFirebase(`Error in getting authToken in SetAppPin, ${error}`);
    return null;
  }
}

/** The token that the sign-up left for this phone. Without one the sign-up has to start again. */
export function useDeviceToken(onMissing: () => void): string | null {
  const [token, setToken] = useState<string | null>(null);
  useEffect(() => {
    let isOpen = true;
    read().then((found) => {
      // If the page closes during the read, neither the state nor onMissing is touched.
      if (!isOpen) return;
      setToken(found);
      if (!found) onMissing();
    });
    return () => {
      isOpen = false;
    };
  }, []);
  // Also null while the read is running, so only onMissing tells that there is no token.
  return token;
}
