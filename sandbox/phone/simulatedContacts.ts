/*
 * Simulates the phone's contact picker and its address book, both based on `phone.contacts`. The
 * picker asks the customer for one contact, while the book needs the contacts permission and adds
 * `phone.otherContacts` generated strangers to make the list longer.
 */
import type { BookContact, ContactBook } from '../../platform/contactBook';
import type { ContactPicker } from '../../platform/contactPicker';
import { phone } from './phone';
import { ask } from './questions';

export const simulatedContactPicker: ContactPicker = {
  async pick() {
    // Contacts without a number can't be picked, but the address book still lists them.
    const reachable = phone.contacts.filter(({ number }) => number);
    const names = reachable.map(({ displayName }) => displayName);
    const chosen = await ask(
      { title: 'Choose a contact', choices: [...names, 'Cancel'] },
      names[0] ?? 'Cancel',
    );
    // "Cancel" matches no contact and gives null. Of contacts with the same name, the first is
    // returned.
    return reachable.find(({ displayName }) => displayName === chosen) ?? null;
  },
};

const firstNames = ['Aarav', 'Bhavna', 'Chetan', 'Deepa', 'Esha', 'Farhan', 'Gita', 'Harish', 'Indu', 'Jaya'];
const lastNames = ['Agarwal', 'Bose', 'Chopra', 'Das', 'Ghosh', 'Joshi', 'Kulkarni', 'Mehta', 'Nair'];

/**
 * The same index gives the same person each time. Index 12 takes first name 2 and last name 3,
 * "Chetan Das", and 100,000,000 + 12 × 17,923 = 100,215,076 as the digits after the 9. With 10
 * first and 9 last names, full names repeat after 90 strangers.
 */
const stranger = (index: number) => ({
  displayName: `${firstNames[index % firstNames.length]} ${lastNames[index % lastNames.length]}`,
  number: `+91 9${String(100_000_000 + index * 17_923).slice(-9)}`,
});

function toBook({ displayName, number }: (typeof phone.contacts)[number], index: number): BookContact {
  const [givenName, ...others] = displayName.split(' ');
  return {
    recordID: `contact-${index}`,
    givenName,
    familyName: others.join(' '),
    phoneNumbers: number ? [{ number }] : [],
    hasThumbnail: false,
    thumbnailPath: '',
  };
}

export const simulatedContactBook: ContactBook = {
  async all() {
    if (!['granted', 'limited'].includes(phone.permissions.CONTACTS))
      throw new Error('The contacts may not be read');
    const strangers = Array.from({ length: phone.otherContacts }, (_, index) => stranger(index));
    // Ids are numbered before sorting, so they follow the order of `phone.contacts` and not the
    // alphabet.
    return [...phone.contacts, ...strangers]
      .map(toBook)
      .sort((one, other) => one.givenName.localeCompare(other.givenName));
  },
};
