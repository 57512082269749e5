/** Somebody as the phone knows them: often without a family name, sometimes without any number. */
export interface BookContact {
  recordID: string;
  givenName: string;
  familyName: string;
  /** Each written as it was saved: "+91 98765 43210". */
  phoneNumbers: readonly { number: string }[];
  hasThumbnail: boolean;
  /** The address of a small picture, or "". */
  thumbnailPath: string;
}

export interface ContactBook {
  /**
   * Everybody, by their names; on an iPhone perhaps only those whom the customer lets the app see. Needs the
   * permission `CONTACTS`.
   */
  all(): Promise<BookContact[]>;
}

export const contactBook: ContactBook = {
  async all() {
    const { Fields, getContactsAsync, SortTypes } = await import('expo-contacts/legacy');
    const { data } = await getContactsAsync({
      // Nothing else of them enters the app.
      fields: [Fields.Name, Fields.FirstName, Fields.LastName, Fields.PhoneNumbers, Fields.Image],
      sort: SortTypes.FirstName,
    });
    return data.map(({ id, name, firstName, lastName, phoneNumbers = [], image }) => ({
      recordID: id,
      // A company has only the one name.
      givenName: firstName ?? (lastName ? '' : (name ?? '')),
      familyName: lastName ?? '',
      phoneNumbers: phoneNumbers.flatMap(({ number }) => (number ? [{ number }] : [])),
      hasThumbnail: Boolean(image?.uri),
      thumbnailPath: image?.uri ?? '',
    }));
  },
};
