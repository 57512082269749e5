import { stringAt } from '../../../core/helpers/lookups';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { crashReports } from '../../../platform/crashReports';
import { keyValueStore } from '../../../platform/keyValueStore';

/** In both stores. */
export const CUSTOMER_NO_KEY = 'custNo';

/** All reports from here on name the customer, or with null nobody. */
export function nameInReports(customerNo: string | null): void {
  crashReports.setUserId(customerNo);
  analytics.setUserId(customerNo);
  attribution.setUserId(customerNo);
}

/**
 * The next login on this phone names the customer too. An iPhone whose app is deleted and installed again still has what is
 * encrypted, the token among it, and nothing else.
 */
export async function keepCustomerNo(customerNo: string): Promise<void> {
  nameInReports(customerNo);
  await Promise.all([
    keyValueStore.set(CUSTOMER_NO_KEY, customerNo),
    SecuredStore.set(CUSTOMER_NO_KEY, customerNo),
  ]);
}

/** Null where the phone knows of none. */
export const readCustomerNo = async (): Promise<string | null> =>
  (await keyValueStore.get(CUSTOMER_NO_KEY)) ?? stringAt('', await SecuredStore.get(CUSTOMER_NO_KEY)) ?? null;
