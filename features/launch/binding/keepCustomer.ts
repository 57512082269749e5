import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { keepCustomerNo } from '../signIn/keepCustomerNo';
import type { BindingAnswer } from './SimBindingApiService';

/** Keeps what an answer of the binding tells about whoever has this number. */
export async function keepCustomer(answer: BindingAnswer, mobile: string): Promise<void> {
  const { existing = null, eligible = null, scoreUser = null, family = null, customerNo } = answer;
  Object.assign(GLOBAL_DATA, { existing, eligible, scoreUser, family, mobileNumber: mobile });
  if (customerNo) GLOBAL_DATA.customerNo[0] = customerNo;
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
