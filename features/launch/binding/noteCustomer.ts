import { postHogCapture } from '../../../core/logging/postHogCapture';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { nameInReports } from '../../../shared/launch/signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/**
 * Takes over what an answer of the binding tells about a customer who has this number. The phone keeps nothing of it
 * yet.
 */
export function noteCustomer(answer: BindingAnswer, mobile: string): void {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  const isAnother = mobile !== GLOBAL_DATA.mobileNumber;
  // What the phone's next customer does and tells must not go to the last one's profile.
  if (isAnother) postHogCapture.logout();
  // A later answer to the same number may leave the customer out.
  if (customerNo || isAnother) {
    GLOBAL_DATA.customerNo[0] = customerNo ?? null;
    nameInReports(customerNo ?? null);
  }
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
}
