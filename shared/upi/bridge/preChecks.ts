/*
 * Decides whether a UPI page may open by running two lookups side by side: the backend's UPI tile
 * and this phone's SDK session. A linked session opens the page whatever the tile says; otherwise
 * the tile refines the state that the refusal reports. If permissions stop the check, the tile
 * waits in `upiStore` for the next run.
 */
import { ConfigManager } from '../../card/ConfigManager';
import { sdkEnums } from '../../paymentSdk/sdkMessages';
import { getPermissions } from './getPermissions';
import { initUpiSdk } from './initUpiSdk';
import { updateAccountsAfterSession } from './linkedAccounts';
import { getSessionTokenState } from './sessionToken';
import { processTypes } from './upiEnums';
import { upiStore } from './upiStore';
import { getQuorvelUpiState } from './upiTiles';

const { NOPERMISSION, FAILURE, FRESH } = sdkEnums.sessionTokenState;

/** What the backend says of UPI, with whatever it needs to know first. */
export async function getFeaturesAndUpiState() {
  const { isMissing, data } = upiStore.getData(['upiData']);
  // A kept tile serves one call only, so a later check asks the backend again.
  upiStore.deleteData('upiData');
  if (!isMissing) return data.upiData ?? null;
  await ConfigManager.prepareUpiState();
  return getQuorvelUpiState();
}

export async function initAndGetSessionToken() {
  await initUpiSdk();
  const { isAllGranted, statusModalState: permissionModalState } = await getPermissions();
  // Only this result has the key `permissionModalState`. `performPreChecks` tells the two results
  // apart by that key, so the other one must not gain it.
  if (!isAllGranted) return { sessionTokenState: NOPERMISSION, permissionModalState };
  const { status: sessionTokenState, vpaAccounts, upiNumbers } = await getSessionTokenState();
  return { sessionTokenState, vpaAccounts, upiNumbers };
}

/** Whether a UPI page may open, and what is missing where it may not. Never fails. */
export async function performPreChecks() {
  const refused = { success: false, sessionTokenState: FAILURE as string, permissionModalState: null };
  try {
    const [upi, session] = await Promise.all([getFeaturesAndUpiState(), initAndGetSessionToken()]);
    if ('permissionModalState' in session) {
      upiStore.setData({ upiData: upi });
      return { ...refused, ...session };
    }
    const { sessionTokenState, vpaAccounts, upiNumbers } = session;
    if (sessionTokenState === 'LINKED') {
      // Not awaited, so the page needn't wait for this update, and the `try` can't catch its
      // failure.
      updateAccountsAfterSession(vpaAccounts, upiNumbers).catch(() => {});
      return { ...refused, success: true, sessionTokenState };
    }
    const process = upi?.redirectionAction.redirectValue;
    if (!process) return refused;
    // UPI is in use, but not on this phone.
    if (process === processTypes.SCAN_AND_PAY) return { ...refused, sessionTokenState: FRESH };
    if (process === processTypes.RUPAY_UPI_SETUP)
      return { ...refused, sessionTokenState: 'RUPAY_ACTIVATION' };
    return { ...refused, sessionTokenState };
  } catch (error) {
    return { ...refused, error };
  }
}
