import { stringAt } from '../../../core/helpers/lookups';
import { answerOfPhone } from '../../../core/storage/answerOfPhone';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { crashReports } from '../../../platform/crashReports';
import { keyValueStore } from '../../../platform/keyValueStore';

/** Storage key of the customer number, in `keyValueStore` and in `SecuredStore`. */
export const CUSTOMER_NO_KEY = 'custNo';

/** Sets the customer number in crash reports and analytics, or clears it with null. */
export function nameInReports(customerNo: string | null): void {
  crashReports.setUserId(customerNo);
  analytics.setUserId(customerNo);
  attribution.setUserId(customerNo);
}

/**
 * Stores the customer number for the next login. On iPhones, the secure store keeps the number even if the app is
 * deleted and reinstalled.
 */
export async function keepCustomerNo(customerNo: string): Promise<void> {
  nameInReports(customerNo);
  await Promise.all([
    keyValueStore.set(CUSTOMER_NO_KEY, customerNo),
    SecuredStore.set(CUSTOMER_NO_KEY, customerNo),
  ]);
}

export const readCustomerNo = async (): Promise<string | null> =>
  (await answerOfPhone(keyValueStore.get(CUSTOMER_NO_KEY))) ??
  stringAt('', await answerOfPhone(SecuredStore.get(CUSTOMER_NO_KEY))) ??
  null;
