import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { crashReports } from '../../../platform/crashReports';
import { keyValueStore } from '../../../platform/keyValueStore';

/** All reports from here on name the customer, or with null nobody. */
export function nameInReports(customerNo: string | null): void {
  crashReports.setUserId(customerNo);
  analytics.setUserId(customerNo);
  attribution.setUserId(customerNo);
}

/** The next login on this phone names the customer too. */
export async function keepCustomerNo(customerNo: string): Promise<void> {
  nameInReports(customerNo);
  await keyValueStore.set('custNo', customerNo);
}
