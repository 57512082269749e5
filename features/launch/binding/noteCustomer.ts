import { postHogCapture } from '../../../core/logging/postHogCapture';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { nameInReports } from '../../../shared/launch/signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/** Copies the customer data of a SIM verification response into the session. Nothing is stored on the phone yet. */
export function noteCustomer(answer: BindingAnswer, mobile: string): void {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  const isAnother = mobile !== GLOBAL_DATA.mobileNumber;
  // Ends the analytics profile of the previous customer, so that events of the new customer aren't added to it.
  if (isAnother) postHogCapture.logout();
  // Keeps the known customer number if a later response for the same mobile number doesn't contain it.
  if (customerNo || isAnother) {
    GLOBAL_DATA.customerNo[0] = customerNo ?? null;
    nameInReports(customerNo ?? null);
  }
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
}
