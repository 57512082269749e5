import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';
import { os } from '../../platform/os';
import { swipeSdk } from '../../platform/swipeSdk';

/** Starts the card processor's swipe-to-pay on Android and hands it the push token. Without it the app goes on. */
export async function initZetaAndRefreshToken(): Promise<void> {
  if (os.name !== 'android') return;
  try {
    const response = await apiFetchInstance(API_URLS.zetaTokenUrl, 'GET');
    if (response.status !== 200) return;
    const { token }: { token: string } = await response.json();
    if (await swipeSdk.init(token)) await swipeSdk.updateFcmToken();
  } catch {
    // Payments are then approved by a code.
  }
}
