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

/** How UPI stood when a check stopped for permissions; the next one goes on with it. */
const store = new DataStore<{ upi: Awaited<ReturnType<typeof getQuorvelUpiState>> }>();

/** What the backend says of UPI, with whatever it needs to know first. */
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

/** Whether a UPI page may open, and what is missing where it may not. Never fails. */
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
    // UPI is in use, but not on this phone.
    if (process === processTypes.SCAN_AND_PAY) return { ...refused, sessionTokenState: FRESH };
    if (process === processTypes.RUPAY_UPI_SETUP)
      return { ...refused, sessionTokenState: 'RUPAY_ACTIVATION' };
    return { ...refused, sessionTokenState };
  } catch (error) {
    return { ...refused, error };
  }
}
