import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';
import { keepSession } from './keepSession';

// The card processor's swipe-to-pay, Android only. Nobody waits for it: without it purchases are approved by a code.

/** Starts it with a token from the backend; true when it runs. */
async function start(): Promise<boolean> {
  const { status, data } = await apiFetchInstance(API_URLS.zetaTokenUrl, 'GET');
  const token = stringAt('token', data);
  return status === 200 && token !== undefined && swipeSdk.init(token);
}

const onAndroid = (work: () => Promise<unknown>) => async (): Promise<void> => {
  if (os.name === 'android') await work().catch(() => {});
};

export const initZeta = onAndroid(async () => {
  if (await start()) await swipeSdk.refreshSwipes();
});

/** For a new push token, by which requests to approve come. False: the processor doesn't have it yet. */
export async function initZetaAndRefreshToken(): Promise<boolean> {
  if (os.name !== 'android') return true;
  try {
    const isRunning = await start();
    if (isRunning) await swipeSdk.updateFcmToken();
    return isRunning;
  } catch {
    return false;
  }
}

/** Asks for the purchases that wait, while the session lives. */
export const refreshSwipes = onAndroid(async () => {
  if ((await keepSession()) === 200) await swipeSdk.refreshSwipes();
});

/** Whether the page to approve a purchase may show over the shop's app; no answer on iOS. */
export async function checkPermission(): Promise<boolean | undefined> {
  return os.name === 'android' ? swipeSdk.checkPermission() : undefined;
}

export const getPermission = onAndroid(async () => {
  if (!(await swipeSdk.checkPermission())) await swipeSdk.getPermission();
});
