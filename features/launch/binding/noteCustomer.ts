import { postHogCapture } from '../../../core/logging/postHogCapture';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { nameInReports } from '../../../shared/launch/signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/**
 * Copies the customer's data from a SIM verification response into the session. The data isn't stored on the phone yet.
 */
export function noteCustomer(answer: BindingAnswer, mobile: string): void {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  const isAnother = mobile !== GLOBAL_DATA.mobileNumber;
  // Closes the analytics profile of the previous customer. Otherwise it would also contain the events of the new
  // customer.
  if (isAnother) postHogCapture.logout();
  // If a later response for this mobile number contains no customer number, the session keeps the earlier customer
  // number.
  if (customerNo || isAnother) {
    GLOBAL_DATA.customerNo[0] = customerNo ?? null;
    nameInReports(customerNo ?? null);
  }
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
}
