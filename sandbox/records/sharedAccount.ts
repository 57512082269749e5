import type { FamilyMember } from './familyMember';
import type { Person } from './person';

// Link between an add-on card holder and the primary card holder, who owes all purchases of the add-on card.

interface Share {
  holder: Person;
  /** Entry for the add-on card holder in the primary card holder's family list. */
  member: FamilyMember;
}

const shares = new WeakMap<Person, Share>();

export const shareAccount = (person: Person, share: Share): void => void shares.set(person, share);

/** Returns the link to the primary card holder. Undefined if the person has an account of their own. */
export const shareOf = (person: Person): Share | undefined => shares.get(person);

/** Returns the person who owns the account: the primary card holder for an add-on card, otherwise `person`. */
export const accountOf = (person: Person): Person => shares.get(person)?.holder ?? person;
