import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { sessionExpired } from './answers';
import { getCustomerProduct } from './getCustomerProduct';
import { getTheData } from './getTheData';
import { getReferralData } from './postReferralUserData';
import { processDeviceData } from './processDeviceData';

/** Sends whoever has signed in on to where the account stands. */
export async function onDF(navigation: AppNavigator): Promise<void> {
  analytics.event('Page_StatusScreen');
  if (!authSession.sessionId) throw sessionExpired();

  const { eligible, family, customerNo } = GLOBAL_DATA;
  if (eligible === true || family === true) return checkForProductStatus(navigation);
  if (eligible !== false) throw new Error('The sign-in did not say who this is');

  if (remoteConfigValues.isDirectFlowOpen !== true) {
    navigation.navigate('MobileNumberAppLock');
    return;
  }
  processDeviceData(customerNo[0] ?? '');
  getReferralData();
  navigation.navigate('ApplicationStatus', { isStatus: false });
}

/** The product comes first: every later request names it. */
async function checkForProductStatus(navigation: AppNavigator): Promise<void> {
  // A customer who moves to another card keeps the new product, which the backend doesn't list yet.
  const isMigrating = GLOBAL_DATA.isMigrationFlow && GLOBAL_DATA.product;
  if (isMigrating || (await getCustomerProduct(navigation))) await getTheData(navigation);
}
