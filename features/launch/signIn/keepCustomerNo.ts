import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { crashReports } from '../../../platform/crashReports';
import { keyValueStore } from '../../../platform/keyValueStore';

/** The next login on this phone names the customer, and so do all reports from here on. */
export async function keepCustomerNo(customerNo: string): Promise<void> {
  crashReports.setUserId(customerNo);
  analytics.setUserId(customerNo);
  attribution.setUserId(customerNo);
  await keyValueStore.set('custNo', customerNo);
}
