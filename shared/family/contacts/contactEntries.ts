import { getCleanLoginNumber, lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { plainApostrophes } from '../../../core/helpers/plainApostrophes';
import type { BookContact } from '../../../platform/contactBook';

/** A contact as lists show it. */
export interface ContactEntry {
  id: string;
  /** "" for whoever has none. */
  name: string;
  /** The first one: its last ten digits, or fewer where it has no more. One from abroad has its plus and all. */
  number: string;
  /** The address of one. */
  picture?: string;
}

/** Who can be called. */
export const entriesOf = (book: readonly BookContact[]): ContactEntry[] =>
  book.flatMap(({ recordID, givenName, familyName, phoneNumbers, hasThumbnail, thumbnailPath }) => {
    const number = lastTenDigits(phoneNumbers[0]?.number ?? '');
    if (!number) return [];
    const name = `${givenName} ${familyName}`.trim();
    return [{ id: recordID, name, number, ...(hasThumbnail && { picture: thumbnailPath }) }];
  });

/** Those with that text in their name, or those digits in their number. */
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
