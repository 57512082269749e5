import { useEffect } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { push } from '../../../platform/push';
import { keepSession } from './keepSession';
import { takePushAddress, tellPushAddress } from './pushAddress';
import { reportSideLoad } from './reportSideLoad';

const KEEP_ALIVE_INTERVAL = 240_000;

/**
 * Keeps the session and the device's push token known to the backend for as long as the router stands. Somebody may
 * sign up above it: it is drawn anew when they come back to it, with a session of their own. The home for customers who
 * only use UPI does the same.
 */
export function useSessionUpkeep({ isUpiHome = false } = {}): void {
  const { sessionId } = authSession;
  useEffect(() => {
    if (!sessionId) return;
    const forget = push.onTokenRefresh(takePushAddress);
    tellPushAddress();
    // Both may stand at once.
    const isKept = (GLOBAL_DATA.skipToUpi === 'APPROVED') === isUpiHome;
    const timer = isKept ? setInterval(keepSessionAlive, KEEP_ALIVE_INTERVAL) : undefined;
    return () => {
      forget();
      clearInterval(timer);
    };
  }, [sessionId, isUpiHome]);
}

async function keepSessionAlive(): Promise<void> {
  // Between two customers there is nothing to keep, and the dialog for an expired session would stop the sign-up.
  if (!authSession.sessionId) return;
  try {
    const status = await keepSession();
    if (status !== 200) sendErrorToFirebase(`Response ${status} in keepSessionAlive in StatusScreen`);
  } catch (error) {
    reportSideLoad('keepSessionAlive', error);
  }
}
