import type { ContactEntry } from '../../../shared/family/contacts/contactEntries';
import { isPhoneNumber } from '../invite/phoneNumbers';
import type { PotentialMember } from './suggestions';

const plain = (name: string) => name.trim().toLowerCase().replace(/\s+/g, ' ');

/**
 * The relatives whom the phone's contacts know, with their numbers. Somebody saved under the first name alone counts
 * where nobody has the whole one.
 */
export function findInContacts(
  members: readonly PotentialMember[],
  contacts: readonly ContactEntry[],
): PotentialMember[] {
  const reachable = contacts.filter(({ number }) => isPhoneNumber(number));
  const named = (name: string) => reachable.find((contact) => plain(contact.name) === plain(name));
  return members.flatMap((member) => {
    const found = named(`${member.firstName} ${member.lastName}`) ?? named(member.firstName);
    return found ? [{ ...member, mobile: found.number }] : [];
  });
}
