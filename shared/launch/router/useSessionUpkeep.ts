import { useEffect } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { push } from '../../../platform/push';
import { keepSession } from './keepSession';
import { sendPushToken, storePushToken } from './pushToken';
import { reportSideLoad } from './reportSideLoad';

const KEEP_ALIVE_INTERVAL_MS = 240_000;

/**
 * Extends the session regularly and sends new push tokens to the backend while the router is mounted. After the login
 * of another customer, the hook extends the new session. Set `isUpiHome` on the home page of customers who only use
 * UPI.
 */
export function useSessionUpkeep({ isUpiHome = false } = {}): void {
  const { sessionId } = authSession;
  useEffect(() => {
    if (!sessionId) return;
    const forget = push.onTokenRefresh(storePushToken);
    sendPushToken();
    // The router and the UPI home page can be mounted at the same time, but only one of them may extend the session.
    const isKept = (GLOBAL_DATA.skipToUpi === 'APPROVED') === isUpiHome;
    const timer = isKept ? setInterval(keepSessionAlive, KEEP_ALIVE_INTERVAL_MS) : undefined;
    return () => {
      forget();
      clearInterval(timer);
    };
  }, [sessionId, isUpiHome]);
}

async function keepSessionAlive(): Promise<void> {
  // Sends no request without a session. Otherwise the request would fail with 401, and the dialog for an expired
  // session could open during a sign-up.
  if (!authSession.sessionId) return;
  try {
    const status = await keepSession();
    if (status !== 200) sendErrorToFirebase(`Response ${status} in keepSessionAlive in StatusScreen`);
  } catch (error) {
    reportSideLoad('keepSessionAlive', error);
  }
}
