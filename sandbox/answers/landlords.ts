import { on, reply } from '../handlers';
import type { Person } from '../records/person';
import { perPerson } from '../state';
import { rentTermsOf } from './rentTerms';

// Simulates the backend endpoints for landlords, to whom customers pay rent by card, and for the steps that add a
// landlord.

type RentState =
  | 'AMOUNT'
  | 'ADDRESS'
  | 'PAN_VERIFYING'
  | 'PAN_VERIFIED'
  | 'PAN_FAILED'
  | 'PAN_BELONGS_TO_CUSTOMER'
  | 'MOBILE_BELONGS_TO_CUSTOMER'
  | 'BANK';

interface Landlord {
  id: string;
  recipientName: string | null;
  rentAmount: number;
  paidFor: string;
  rentState: RentState;
  /** Number of status requests that are left until the check of the landlord's PAN is complete. */
  waits: number;
  /** True if the customer has paid rent to this landlord before. The app lists these landlords separately. */
  isPaid: boolean;
  accountNo?: string;
  ifsc?: string;
  vpa?: string;
  address?: object;
}

const landlord = (details: Partial<Landlord>): Landlord => ({
  id: 'l-1',
  recipientName: 'Ravi Kumar',
  rentAmount: 18000,
  paidFor: 'home',
  rentState: 'BANK',
  waits: 0,
  isPaid: true,
  ...details,
});
const account = { accountNo: '998877664321', ifsc: 'SBIN0001234' };

const known: Readonly<Record<string, () => Landlord[]>> = {
  asha: () => [
    landlord(account),
    landlord({
      id: 'l-2',
      recipientName: 'Meera Shah',
      rentAmount: 9500.5,
      paidFor: 'garage',
      rentState: 'ADDRESS',
      isPaid: false,
    }),
  ],
  tara: () => [
    landlord({
      ...account,
      id: 'l-31',
      recipientName: 'Venkatanarasimharajuvaripeta Chandrasekar',
      rentAmount: 125000.5,
    }),
    landlord({
      id: 'l-32',
      recipientName: 'Ravi Kumar',
      rentAmount: 42000,
      paidFor: 'Office',
      vpa: 'ravi@qv',
    }),
    landlord({
      ...account,
      id: 'l-33',
      recipientName: 'Ravi Kumar',
      rentAmount: 3500,
      paidFor: 'Store room',
    }),
  ],
  gopal: () => [landlord({ ...account, id: 'l-41', recipientName: 'Lakshmi Iyer', rentAmount: 15500 })],
};

export const landlordsOf = perPerson(({ name }): Landlord[] => known[name]?.() ?? []);
export const findLandlord = (person: Person, id: unknown) =>
  landlordsOf(person).find((each) => each.id === id);

let lastNumber = 100;

on<{ rentAmount: number; paidFor: string }>('rentGetRecepients', 'POST', ({ person, body }) => {
  const landlords = landlordsOf(person);
  if (landlords.length >= rentTermsOf(person).recipientLimit || !(body.rentAmount > 0)) return reply(422);
  lastNumber += 1;
  const id = `l-${lastNumber}`;
  const { rentAmount, paidFor } = body;
  landlords.push(
    landlord({ id, rentAmount, paidFor, recipientName: null, rentState: 'AMOUNT', isPaid: false }),
  );
  return { id };
});

on('rentGetDeliveryAddress', 'GET', ({ person }) =>
  // Only the test customer Asha has a saved delivery address.
  person.name === 'asha'
    ? {
        deliveryAddress: {
          line1: '12 MG Road',
          line2: 'Indiranagar',
          line3: 'Near park',
          pinCode: '560001',
          city: 'Bengaluru',
          landmark: 'Metro',
          state: 'Karnataka',
        },
      }
    : {},
);

on<{ id: string; line1: string; pincode: string }>('rentSaveLandlordAddress', 'POST', ({ person, body }) => {
  const found = findLandlord(person, body.id);
  if (!found || !body.line1 || !/^\d{6}$/.test(body.pincode)) return reply(422);
  found.address = body;
  if (found.rentState === 'AMOUNT') found.rentState = 'ADDRESS';
  return {};
});

/**
 * Results of the PAN check, by the last two digits of the landlord's PAN. With all other digits, the check succeeds.
 */
const fates: Readonly<Record<string, RentState>> = { 14: 'PAN_FAILED', 15: 'PAN_VERIFYING' };

on<{ id: string; pan: string; mobile: string; name: string }>(
  'rentSaveLandlordDetails',
  'POST',
  ({ person, body }) => {
    const found = findLandlord(person, body.id);
    const pan = body.pan.toUpperCase();
    if (!found || !/^[A-Z]{3}P[A-Z]\d{4}[A-Z]$/.test(pan)) return reply(422);
    found.recipientName = body.name;
    found.waits = 2;
    if (body.mobile === person.mobile) found.rentState = 'MOBILE_BELONGS_TO_CUSTOMER';
    else if (pan === person.pan) found.rentState = 'PAN_BELONGS_TO_CUSTOMER';
    else found.rentState = fates[pan.slice(7, 9)] ?? 'PAN_VERIFIED';
    return {};
  },
);

on('rentIsPanVerified', 'GET', ({ person, query }) => {
  const found = findLandlord(person, query.get('id'));
  if (!found) return reply(404);
  if (found.rentState === 'PAN_VERIFYING' && found.waits-- <= 0) found.rentState = 'PAN_VERIFIED';
  return { state: found.rentState };
});

/** Saves the landlord's bank account or UPI ID after it was verified. */
export function payLandlordTo(
  person: Person,
  id: string,
  payee: Pick<Landlord, 'accountNo' | 'ifsc' | 'vpa'>,
): void {
  const found = findLandlord(person, id);
  if (found)
    Object.assign(found, { accountNo: undefined, ifsc: undefined, vpa: undefined }, payee, {
      rentState: 'BANK',
    });
}
