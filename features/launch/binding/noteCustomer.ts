import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { nameInReports } from '../../../shared/launch/signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/**
 * Takes over what an answer of the binding tells about a customer who has this number. The phone keeps nothing of it
 * yet.
 */
export function noteCustomer(answer: BindingAnswer, mobile: string): void {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  // A customer who takes another number leaves the first one's customer behind; a later answer may leave the number
  // out.
  if (customerNo || mobile !== GLOBAL_DATA.mobileNumber) GLOBAL_DATA.customerNo[0] = customerNo ?? null;
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
  if (customerNo) nameInReports(customerNo);
}
