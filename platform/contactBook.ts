/** Contact of the phone's address book. Many contacts have no family name, and some have no phone number. */
export interface BookContact {
  recordID: string;
  givenName: string;
  familyName: string;
  /** Phone numbers as the customer saved them, such as "+91 98765 43210". */
  phoneNumbers: readonly { number: string }[];
  hasThumbnail: boolean;
  /** URI of a small picture, or "" if the contact has none. */
  thumbnailPath: string;
}

export interface ContactBook {
  /**
   * Returns all contacts, sorted by first name. On an iPhone, the customer can limit the app to some contacts. Needs
   * the permission `CONTACTS`.
   */
  all(): Promise<BookContact[]>;
}

export const contactBook: ContactBook = {
  async all() {
    const { Fields, getContactsAsync, SortTypes } = await import('expo-contacts/legacy');
    const { data } = await getContactsAsync({
      // Only these fields are read, so that no other personal data enters the app.
      fields: [Fields.Name, Fields.FirstName, Fields.LastName, Fields.PhoneNumbers, Fields.Image],
      sort: SortTypes.FirstName,
    });
    return data.map(({ id, name, firstName, lastName, phoneNumbers = [], image }) => ({
      recordID: id,
      // A company has no first or last name, only `name`.
      givenName: firstName ?? (lastName ? '' : (name ?? '')),
      familyName: lastName ?? '',
      phoneNumbers: phoneNumbers.flatMap(({ number }) => (number ? [{ number }] : [])),
      hasThumbnail: Boolean(image?.uri),
      thumbnailPath: image?.uri ?? '',
    }));
  },
};
