import { DataStore } from '../../../core/storage/DataStore';
import { ConfigManager } from '../../card/ConfigManager';
import { sdkEnums } from '../../paymentSdk/sdkMessages';
import { getPermissions } from '../bridge/getPermissions';
import { initUpiSdk } from '../bridge/initUpiSdk';
import { updateAccountsAfterSession } from '../bridge/linkedAccounts';
import { getSessionTokenState } from '../bridge/sessionToken';
import { processTypes } from '../bridge/upiEnums';
import { getQuorvelUpiState } from '../bridge/upiTiles';

const { NOPERMISSION, FAILURE, FRESH } = sdkEnums.sessionTokenState;

/**
 * Stores the UPI tile if `performPreChecks` stops because of missing permissions. The next call uses the stored tile
 * instead of loading it again.
 */
const store = new DataStore<{ upi: Awaited<ReturnType<typeof getQuorvelUpiState>> }>();

/** Returns the UPI tile of the home page, which depends on the customer's UPI status in the backend. */
export async function getFeaturesAndUpiState() {
  const { isMissing, data } = store.getData(['upi']);
  store.deleteData('upi');
  if (!isMissing) return data.upi ?? null;
  await ConfigManager.prepareUpiState();
  return getQuorvelUpiState();
}

export async function initAndGetSessionToken() {
  await initUpiSdk();
  const { isAllGranted, statusModalState: permissionModalState } = await getPermissions();
  if (!isAllGranted) return { sessionTokenState: NOPERMISSION, permissionModalState };
  const { status: sessionTokenState, vpaAccounts, upiNumbers } = await getSessionTokenState();
  return { sessionTokenState, vpaAccounts, upiNumbers };
}

/** Checks if a UPI page may open, and returns what is missing if it may not. Never rejects. */
export async function performPreChecks() {
  const refused = { success: false, sessionTokenState: FAILURE as string, permissionModalState: null };
  try {
    const [upi, session] = await Promise.all([getFeaturesAndUpiState(), initAndGetSessionToken()]);
    if ('permissionModalState' in session) {
      store.setData({ upi });
      return { ...refused, ...session };
    }
    const { sessionTokenState, vpaAccounts, upiNumbers } = session;
    if (sessionTokenState === 'LINKED') {
      updateAccountsAfterSession(vpaAccounts, upiNumbers).catch(() => {});
      return { ...refused, success: true, sessionTokenState };
    }
    const process = upi?.redirectionAction.redirectValue;
    if (!process) return refused;
    // The backend reports that UPI is active, but this phone isn't linked. So the customer uses UPI on another phone.
    if (process === processTypes.SCAN_AND_PAY) return { ...refused, sessionTokenState: FRESH };
    if (process === processTypes.RUPAY_UPI_SETUP)
      return { ...refused, sessionTokenState: 'RUPAY_ACTIVATION' };
    return { ...refused, sessionTokenState };
  } catch (error) {
    return { ...refused, error };
  }
}
