import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { keepCustomerNo } from '../signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/** Keeps what an answer of the binding tells about whoever has this number. */
export async function keepCustomer(answer: BindingAnswer, mobile: string): Promise<void> {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  // Whoever takes another number leaves the first one's customer behind; a later answer may leave the number out.
  if (customerNo || mobile !== GLOBAL_DATA.mobileNumber) GLOBAL_DATA.customerNo[0] = customerNo ?? null;
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
  try {
    // The next customer of this phone must not start with the products of the one before.
    const isAnother = !customerNo || customerNo !== (await keyValueStore.get('custNo'));
    if (isAnother) {
      await SecuredStore.remove('customerProduct');
      await keyValueStore.remove('notify-for-cli');
    }
    if (customerNo) await keepCustomerNo(customerNo);
  } catch (error) {
    sendErrorToFirebase(`Error in keepCustomer in MobileNumber, ${error}`);
  }
}
