import type { Contact } from 'expo-contacts/legacy';
import { os } from './os';
import { permissions } from './permissions';
import { toast } from './toast';

export interface ChosenContact {
  displayName: string;
  /** Phone number as the customer saved it, such as "+91 98765 43210". */
  number: string;
}

export interface ContactPicker {
  /** Opens the phone's contact list. Returns null if the customer chose no contact, or a contact without a number. */
  pick(): Promise<ChosenContact | null>;
}

/** Returns the contact's name. The iOS contact picker only returns the parts of the name, but no `name`. */
const nameOf = ({ name, firstName, middleName, lastName, company = '' }: Contact): string =>
  name || [firstName, middleName, lastName].filter(Boolean).join(' ') || company;

/** Returns the contact's phone number. Prefers a mobile number, because invitations and payments need one. */
function numberOf({ phoneNumbers = [] }: Contact): string | undefined {
  const numbers = phoneNumbers.filter(({ number }) => number);
  return (numbers.find(({ label }) => /^(mobile|iphone)$/i.test(label)) ?? numbers[0])?.number;
}

export const contactPicker: ContactPicker = {
  async pick() {
    // On iOS, the app only sees the chosen contact and needs no permission.
    if (os.name === 'android' && (await permissions.request('CONTACTS')) !== 'granted') {
      toast.show(
        'Please allow Quorvel to use your contacts. You can do this in your phone’s settings.',
        'long',
      );
      return null;
    }
    const { presentContactPickerAsync } = await import('expo-contacts/legacy');
    const contact = await presentContactPickerAsync();
    const number = contact && numberOf(contact);
    return number ? { displayName: nameOf(contact), number } : null;
  },
};
