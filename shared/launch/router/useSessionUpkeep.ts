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
 * Extends the session regularly and sends new push tokens to the backend while the router is mounted. If another
 * customer signs up, the hook continues with their session. The home page for customers who only use UPI uses this hook
 * with `isUpiHome`.
 */
export function useSessionUpkeep({ isUpiHome = false } = {}): void {
  const { sessionId } = authSession;
  useEffect(() => {
    if (!sessionId) return;
    const forget = push.onTokenRefresh(takePushAddress);
    tellPushAddress();
    // The router and the UPI home page can both be mounted, but only one of them extends the session.
    const isKept = (GLOBAL_DATA.skipToUpi === 'APPROVED') === isUpiHome;
    const timer = isKept ? setInterval(keepSessionAlive, KEEP_ALIVE_INTERVAL) : undefined;
    return () => {
      forget();
      clearInterval(timer);
    };
  }, [sessionId, isUpiHome]);
}

async function keepSessionAlive(): Promise<void> {
  // Without a session, the request would fail with 401 and open the dialog for expired sessions during a sign-up.
  if (!authSession.sessionId) return;
  try {
    const status = await keepSession();
    if (status !== 200) sendErrorToFirebase(`Response ${status} in keepSessionAlive in StatusScreen`);
  } catch (error) {
    reportSideLoad('keepSessionAlive', error);
  }
}
