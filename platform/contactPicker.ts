import { os } from './os';
import { permissions } from './permissions';

export interface ChosenContact {
  displayName: string;
  /** As the phone has it: "+91 98765 43210". */
  number: string;
}

export interface ContactPicker {
  /** Opens the phone's contacts; null when none was chosen, or one without a number. */
  pick(): Promise<ChosenContact | null>;
}

export const contactPicker: ContactPicker = {
  async pick() {
    // On iOS the app sees only the one that is chosen, and needs no permission for it.
    if (os.name === 'android' && (await permissions.request('CONTACTS')) !== 'granted') return null;
    const { presentContactPickerAsync } = await import('expo-contacts/legacy');
    const contact = await presentContactPickerAsync();
    const number = contact?.phoneNumbers?.find((phone) => phone.number)?.number;
    return contact && number ? { displayName: contact.name ?? '', number } : null;
  },
};
