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
import { BUREAU_COUNTS } from '../../../shared/decision/bureauCounts';
import { FAMILY_NUMBERS_KEY } from '../../../shared/family/savedNumbers';
import { SHOW_MIGRATION_KEY } from '../../../shared/fd/migrationScreen';
import { keepCustomerNo } from '../../../shared/launch/signIn/keepCustomerNo';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';
import { PROFILE_PIC_KEY, ProfileState } from '../../../shared/support/profile/ProfileState';
import { forgetPsp } from '../../../shared/upi/pspItems';

/** What the phone keeps of its customer beside the sign-in. The next one must not start with it. */
const ofTheFormer = [
  'custNo',
  PROFILE_PIC_KEY,
  'notify-for-cli',
  'notifyEmiReason',
  'Card_Controls_Set',
  SHOW_MIGRATION_KEY,
  FAMILY_NUMBERS_KEY,
  ...BUREAU_COUNTS,
];

/**
 * Makes this the phone of the customer who has just set a PIN. Until then an earlier sign-in stays whole: a number that
 * was only typed and a sign-up that was given up change nothing for its owner.
 */
export async function keepCustomer(customerNo: string | null, authToken: string): Promise<void> {
  // A customer who leaves before "APP_PIN_SET" is there again begins with the number.
  await Promise.all([SecuredStore.remove('APP_PIN_SET'), keyValueStore.remove('APP_PIN_SET')]);
  if (customerNo === null || customerNo !== (await keyValueStore.get('custNo'))) {
    await Promise.all([
      SecuredStore.remove(CUSTOMER_PRODUCT_KEY),
      ...[DRAFTS_KEY, ...KEPT_PENDING].map((key) => SecuredStore.remove(key)),
      forgetPsp(),
    ]);
    for (const key of ofTheFormer) await keyValueStore.remove(key);
    GLOBAL_DATA.pendingNotification = null;
    forgetApprovalRequests();
    DeclinedPurchase.forget();
    cookies.clearWithStorage();
    await notifications.cancelAll().catch(() => {});
  }
  if (ProfileState.profilePic) await keyValueStore.set(PROFILE_PIC_KEY, ProfileState.profilePic);
  if (customerNo !== null) await keepCustomerNo(customerNo);
  await SecuredStore.set('TOKEN_OBJECT', { authToken, fingerPrintPin: null } satisfies TokenObject);
}
