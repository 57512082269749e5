import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';
import { keepSession } from './keepSession';

// Functions for the card processor's SDK, with which customers approve purchases in the app (Swipe to Pay). The app
// uses the SDK only on Android. Errors are ignored, because customers can approve purchases with an OTP instead.

/** Starts the card processor's SDK with a token from the backend. Returns true if the SDK has started. */
async function start(): Promise<boolean> {
  const { status, data } = await apiFetchInstance(API_URLS.zetaTokenUrl, 'GET', undefined, {
    hasOwn401: true,
  });
  const token = stringAt('token', data);
  return status === 200 && token !== undefined && swipeSdk.init(token);
}

const onAndroid = (work: () => Promise<unknown>) => async (): Promise<void> => {
  if (os.name === 'android') await work().catch(() => {});
};

export const initZeta = onAndroid(async () => {
  if (await start()) await swipeSdk.refreshSwipes();
});

/**
 * Sends a new push token to the card processor, so that the phone is notified of purchases that the customer must
 * approve. Returns false if this has failed.
 */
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

/** Fetches the purchases that the customer still has to approve, if the session is active. */
export const refreshSwipes = onAndroid(async () => {
  if ((await keepSession()) === 200) await swipeSdk.refreshSwipes();
});

/**
 * Returns true if the app may display over other apps, which it needs to show the page for approving a purchase.
 * Returns undefined on iOS.
 */
export async function checkPermission(): Promise<boolean | undefined> {
  return os.name === 'android' ? swipeSdk.checkPermission() : undefined;
}

export const getPermission = onAndroid(async () => {
  if (!(await swipeSdk.checkPermission())) await swipeSdk.getPermission();
});
