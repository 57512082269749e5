import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { stringAt } from '../../../core/helpers/lookups';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { readDrafts } from '../../../shared/application/drafts';
import { ConfigManager } from '../../../shared/card/ConfigManager';
import { askAccount } from '../../../shared/card/details/askAccount';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { asRecord } from '../../../shared/launch/router/answers';
import { processDeviceData } from '../../../shared/launch/router/processDeviceData';
import { fillSession } from './account';
import { operationFor } from './accountStates';
import { getCustomerProduct } from './getCustomerProduct';
import { getReferralData } from './getReferralData';

/** Opens the first page after the login, which depends on the state of the customer's account. */
export async function goOnFromAccount(navigation: AppNavigation): Promise<void> {
  const { eligible, family, customerNo } = GLOBAL_DATA;
  if (eligible === true || family === true) return checkForProductStatus(navigation);
  if (eligible !== false)
    throw new Error('The login response doesn’t say if this is a customer or an applicant');

  if (remoteConfigValues.isDirectFlowOpen !== true) {
    navigation.navigate('MobileNumberAppLock');
    return;
  }
  processDeviceData(customerNo[0] ?? '');
  getReferralData();
  await readDrafts();
  navigation.navigate('ApplicationStatus');
}

/**
 * Fetches the customer's card product and then the account, and opens the next page. The card product comes first,
 * because all later requests contain it.
 */
async function checkForProductStatus(navigation: AppNavigation): Promise<void> {
  // While the customer is changing to another card, the card product isn't fetched. The session already contains the
  // new product, which the backend doesn't know yet.
  const isMigrating = GLOBAL_DATA.isMigrationFlow && GLOBAL_DATA.product;
  if (!isMigrating && !(await getCustomerProduct(navigation))) return;
  // This request isn't awaited, because the home page can open before the features are loaded.
  ConfigManager.getPersonalizedFeatures();
  await getTheData(navigation);
}

/** Fetches the customer's account and opens the page for its state. */
async function getTheData(navigation: AppNavigation): Promise<void> {
  const [account] = await Promise.all([askAccount(asRecord), readDrafts()]);
  if ('subStatus' in account) new FdStatus().setStatus(stringAt('subStatus', account) ?? null);
  fillSession(account);
  const operation = operationFor(account);
  if (!operation) throw new Error(`No page for the account status ${account.status}`);
  await operation(navigation, account);
}
