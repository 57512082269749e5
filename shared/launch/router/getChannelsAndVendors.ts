import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { os } from '../../../platform/os';
import { Penny } from '../../bank-verification/Penny';
import { getInstalledApps } from './getInstalledApps';

let visits = 0;

/**
 * Fetches the ways in which the customer can verify a bank account. Returns a function that opens the verification
 * page, or the error page if the request has failed.
 */
export async function getChannelsAndVendors(): Promise<(navigation: AppNavigation) => void> {
  try {
    // Sends the list of installed UPI apps first, because the backend uses it to choose the ways to verify the account.
    if (os.name === 'android') await postAllInstalledApps();
    const { navigateToscreen, ...channels } = await fetchWithRetry(Penny.getChannels);
    visits += 1;
    // React Navigation merges these parameters with those of an earlier visit. Explicit `undefined` values remove the
    // earlier ones.
    const unsaid = { reversePennyVendor: undefined, pennyDropReason: undefined };
    const offer = { ...unsaid, ...channels, visit: visits };
    return (navigation) => navigation.navigate(navigateToscreen, offer);
  } catch (error) {
    if (isSessionExpired(error)) return () => {};
    sendErrorToFirebase(`Error in getChannelsAndVendors in StatusScreen ${error}`);
    return (navigation) => navigation.navigate('ErrorScreen');
  }
}

async function postAllInstalledApps(): Promise<void> {
  const report = (what: unknown) =>
    sendErrorToFirebase(`Error in postAllInstalledApps in StatusScreen ${what}`);
  const upiApps = await getInstalledApps();
  if (!upiApps) return;
  try {
    const { status } = await apiFetchInstance(
      API_URLS.postInstalledApps,
      'POST',
      { upiApps },
      { hasOwn401: true },
    );
    if (status !== 200) report(status);
  } catch (error) {
    report(error);
  }
}
