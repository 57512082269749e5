import { useEffect } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';
import { keepSession } from './keepSession';
import { reportSideLoad } from './reportSideLoad';
import { initZetaAndRefreshToken } from './zeta';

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
    const forget = push.onTokenRefresh(takeToken);
    refreshDeviceToken();
    // Both may stand at once.
    const isKept = (GLOBAL_DATA.skipToUpi === 'APPROVED') === isUpiHome;
    const timer = isKept ? setInterval(keepSessionAlive, KEEP_ALIVE_INTERVAL) : undefined;
    return () => {
      forget();
      clearInterval(timer);
    };
  }, [sessionId, isUpiHome]);
}

async function takeToken(token: string): Promise<void> {
  GLOBAL_DATA.fcmToken[0] = token;
  refreshDeviceToken();
  initZetaAndRefreshToken();
  try {
    await keyValueStore.set('fcmToken', token);
  } catch (error) {
    reportSideLoad('storing the fcmToken', error);
  }
}

async function refreshDeviceToken(): Promise<void> {
  const token = GLOBAL_DATA.fcmToken[0];
  if (token === null || !authSession.sessionId) return;
  try {
    const body = { [`${os.name}FcmToken`]: token };
    const { status } = await apiFetchInstance(API_URLS.refreshDeviceToken, 'POST', body);
    if (status === 500) sendErrorToFirebase('Response 500 in registerAppWithFcm in StatusScreen');
  } catch (error) {
    reportSideLoad('registerAppWithFcm', error);
  }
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
