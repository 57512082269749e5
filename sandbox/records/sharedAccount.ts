import type { FamilyMember } from './familyMember';
import type { Person } from './person';

// Cards on somebody else's account. What such a card pays its holder owes.

interface Share {
  holder: Person;
  /** How the holder's list has the person. */
  member: FamilyMember;
}

const shares = new WeakMap<Person, Share>();

export const shareAccount = (person: Person, share: Share): void => void shares.set(person, share);

/** Undefined: the account is this person's own. */
export const shareOf = (person: Person): Share | undefined => shares.get(person);

/** Whose account the person's card is on. */
export const accountOf = (person: Person): Person => shares.get(person)?.holder ?? person;
