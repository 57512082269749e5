import { recordValidator } from '../../../core/errors/basicValidators';
import { checkForKey, objectAt } from '../../../core/helpers/lookups';
import { getCustomerConfirmedAddress } from './addressRequests';

export interface DeliveryAddress {
  line1: string;
  line2: string;
  line3: string;
  pinCode: string;
  city: string;
  stateName: string;
}

/**
 * Address to which the bank would send the card. "none": the bank has no address of the applicant. "empty": all address
 * lines are blank. Undefined if the response has no field `customerConfirmedAddress`.
 */
type ConfirmedAddress = DeliveryAddress | 'none' | 'empty' | undefined;

function addressIn(answer: unknown): ConfirmedAddress {
  const address = objectAt('customerConfirmedAddress', recordValidator(answer));
  if (!address) return undefined;
  // Converts numbers to text, because the PIN code can be a number.
  const text = (key: string) => String(checkForKey(key, address, true) ?? '').trim();
  const [line1, line2, line3] = ['line1', 'line2', 'line3'].map(text);
  if (!line1 && !line2 && !line3) return 'empty';
  return {
    line1,
    line2,
    line3,
    pinCode: text('pinCode'),
    city: text('city'),
    stateName: text('state'),
  };
}

/** Fetches the address to which the bank would send the card. */
export async function readConfirmedAddress(): Promise<ConfirmedAddress> {
  const { status, data } = await getCustomerConfirmedAddress();
  if (status === 204) return 'none';
  if (status !== 200) throw new Error(`The request for the confirmed address returned the status ${status}`);
  return addressIn(data);
}
