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

/** Fetches the available ways to verify a bank account, and returns a function that opens the right page. */
export async function getChannelsAndVendors(): Promise<(navigation: AppNavigation) => void> {
  try {
    // Sends the installed UPI apps first, because the available ways depend on them.
    if (os.name === 'android') await postAllInstalledApps();
    const { navigateToscreen, ...channels } = await fetchWithRetry(Penny.getChannels);
    visits += 1;
    // Navigation merges the parameters with those of an earlier visit, so missing values must be `undefined`.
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
    const { status } = await apiFetchInstance(API_URLS.postInstalledApps, 'POST', { upiApps });
    if (status !== 200) report(status);
  } catch (error) {
    report(error);
  }
}
