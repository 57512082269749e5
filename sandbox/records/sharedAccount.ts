import type { FamilyMember } from './familyMember';
import type { Person } from './person';

// Connects an add-on card holder with the main card holder, who must pay for all purchases with the add-on card.

interface Share {
  holder: Person;
  /** Entry for the add-on card holder in the main card holder's family list. */
  member: FamilyMember;
}

const shares = new WeakMap<Person, Share>();

export const shareAccount = (person: Person, share: Share): void => void shares.set(person, share);

/**
 * Returns the main card holder of an add-on card holder, and the entry in the main card holder's family list. Undefined
 * if `person` isn't an add-on card holder.
 */
export const shareOf = (person: Person): Share | undefined => shares.get(person);

/** Returns the main card holder if `person` has an add-on card, otherwise `person`. */
export const accountOf = (person: Person): Person => shares.get(person)?.holder ?? person;
