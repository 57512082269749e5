import type { ContactEntry } from '../../../shared/family/contacts/contactEntries';
import { isPhoneNumber } from '../invite/phoneNumbers';
import type { PotentialMember } from './suggestions';

const plain = (name: string) => name.trim().toLowerCase().replace(/\s+/g, ' ');

/**
 * Finds relatives in the phone's contacts and returns them with their phone numbers. A contact that only has the first
 * name matches if no contact has the full name.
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
