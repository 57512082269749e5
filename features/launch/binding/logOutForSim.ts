import { API_URLS } from '../../../core/requests/API_URLS';
import { fetchWithTimeout } from '../../../core/requests/fetchWithTimeout';
import { getHeaders } from '../../../core/requests/getHeaders';
import { endSession } from '../../../core/session/endSession';
import { os } from '../../../platform/os';
import { shortcuts } from '../../../platform/shortcuts';

/** Ends the session here and at the company. Whether the company answers doesn't matter to the customer. */
export async function logOutForSim(): Promise<void> {
  const headers = getHeaders();
  endSession();
  try {
    if (os.name === 'android') await shortcuts.removeAllShortcuts();
  } catch {
    // They only open the sign-in.
  }
  await fetchWithTimeout(API_URLS.logOut, { method: 'DELETE', headers }).catch(() => {});
}
