import { getCleanLoginNumber, lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { plainApostrophes } from '../../../core/helpers/plainApostrophes';
import type { BookContact } from '../../../platform/contactBook';

export interface ContactEntry {
  id: string;
  /** "" if the contact has no name. */
  name: string;
  /** Phone number without spaces or dashes. Only foreign numbers contain a "+" and a country code. */
  number: string;
  picture?: string;
}

export const entriesOf = (book: readonly BookContact[]): ContactEntry[] =>
  book.flatMap(({ recordID, givenName, familyName, phoneNumbers, hasThumbnail, thumbnailPath }) => {
    const number = lastTenDigits(phoneNumbers[0]?.number ?? '');
    if (!number) return [];
    const name = `${givenName} ${familyName}`.trim();
    return [{ id: recordID, name, number, ...(hasThumbnail && { picture: thumbnailPath }) }];
  });

/** Returns the contacts whose name contains the text, or whose phone number contains the digits. */
export function findEntries(entries: readonly ContactEntry[], text: string): readonly ContactEntry[] {
  const wanted = plainApostrophes(text).trim().toLowerCase();
  if (wanted === '') return entries;
  const digits = getCleanLoginNumber(wanted);
  const isNumber = /^\d+$/.test(digits);
  return entries.filter(
    ({ name, number }) =>
      plainApostrophes(name).toLowerCase().includes(wanted) || (isNumber && number.includes(digits)),
  );
}
