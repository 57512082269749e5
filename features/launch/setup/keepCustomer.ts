import { KEPT_PENDING } from '../../../core/requests/pendingItems';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { cookies } from '../../../platform/cookies';
import { keyValueStore } from '../../../platform/keyValueStore';
import { notifications } from '../../../platform/notifications';
import { DRAFTS_KEY } from '../../../shared/application/drafts';
import { CUSTOMER_PRODUCT_KEY } from '../../../shared/card/ConfigManager';
import { forgetApprovalRequests } from '../../../shared/controls/approval/service/approvalRequests';
import { DeclinedPurchase } from '../../../shared/controls/DeclinedPurchase';
import { forgetAsSet } from '../../../shared/controls/issuerControls';
import { BUREAU_COUNTS } from '../../../shared/decision/bureauCounts';
import { FAMILY_NUMBERS_KEY } from '../../../shared/family/savedNumbers';
import { SHOW_MIGRATION_KEY } from '../../../shared/fd/migrationScreen';
import {
  CUSTOMER_NO_KEY,
  keepCustomerNo,
  readCustomerNo,
} from '../../../shared/launch/signIn/keepCustomerNo';
import { phoneTokens } from '../../../shared/launch/signIn/phoneTokens';
import { forgetLinks } from '../../../shared/links/arrivingLinks';
import { ATTRIBUTION_LINK_KEY } from '../../../shared/links/storedLink';
import { PROFILE_PIC_KEY, ProfileState } from '../../../shared/support/profile/ProfileState';
import { forgetPsp } from '../../../shared/upi/pspItems';

/** Storage keys with data of the customer who uses this phone. The data is removed when another customer signs up. */
const previousCustomerKeys = [
  CUSTOMER_NO_KEY,
  PROFILE_PIC_KEY,
  'notify-for-cli',
  'notifyEmiReason',
  SHOW_MIGRATION_KEY,
  FAMILY_NUMBERS_KEY,
  ...BUREAU_COUNTS,
];

/**
 * Stores the customer as the owner of this phone, and removes the data of the previous owner. Call this function only
 * after the customer has set an app PIN, because the previous owner must still be able to log in if the sign-up stops
 * earlier.
 */
export async function keepCustomer(customerNo: string | null, authToken: string): Promise<void> {
  // Removes "APP_PIN_SET" until the sign-up is finished. If the sign-up is interrupted, the next start of the app opens
  // the mobile number page.
  await Promise.all([SecuredStore.remove('APP_PIN_SET'), keyValueStore.remove('APP_PIN_SET')]);
  const isFirst = (await keyValueStore.get(CUSTOMER_NO_KEY)) === null;
  if (customerNo === null || customerNo !== (await readCustomerNo())) {
    await Promise.all([
      SecuredStore.remove(CUSTOMER_PRODUCT_KEY),
      ...[CUSTOMER_NO_KEY, DRAFTS_KEY, ...KEPT_PENDING].map((key) => SecuredStore.remove(key)),
      forgetPsp(),
      forgetAsSet(),
    ]);
    for (const key of previousCustomerKeys) await keyValueStore.remove(key);
    // On a new installation, the stored deep links stay, because one of them may have led the customer to the app store.
    if (!isFirst) await Promise.all([forgetLinks(), keyValueStore.remove(ATTRIBUTION_LINK_KEY)]);
    GLOBAL_DATA.pendingNotification = null;
    forgetApprovalRequests();
    DeclinedPurchase.forget();
    cookies.clearWithStorage();
    await notifications.cancelAll().catch(() => {});
  }
  if (ProfileState.profilePic) await keyValueStore.set(PROFILE_PIC_KEY, ProfileState.profilePic);
  if (customerNo !== null) await keepCustomerNo(customerNo);
  await phoneTokens.write({ authToken, fingerPrintPin: null });
}
