import { createPeople } from './people';
import { applicant } from './records/applicant';
import { application } from './records/application';
import { kyc } from './records/kyc';
import type { Person } from './records/person';

let people: Map<string, Person> | undefined;

/**
 * Returns the sandbox's people by name. Handlers read and change these records. The records are created at the first
 * call, because many unit tests don't need them.
 */
function peopleByName(): Map<string, Person> {
  people ??= createPeople();
  return people;
}

export const allPeople = (): Person[] => [...peopleByName().values()];

export function resetPeople(): void {
  people = undefined;
}

export const isMobile = (text: unknown): text is string => typeof text === 'string' && /^\d{10}$/.test(text);

const parts: WeakMap<Person, unknown>[] = [];

/**
 * Creates a store with separate data for each person, and returns the function that reads the data. `make` creates a
 * person's data at the first access. A reset removes all data.
 */
export function perPerson<Kept>(make: (person: Person) => Kept): (person: Person) => Kept {
  const kept = new WeakMap<Person, Kept>();
  parts.push(kept);
  return (person) => {
    if (!kept.has(person)) kept.set(person, make(person));
    return kept.get(person) as Kept;
  };
}

/** Returns all data of a person that was stored with `perPerson`. */
export const keptOf = (person: Person): unknown[] => parts.map((kept) => kept.get(person));

/** Returns the person with a mobile number. For an unknown number, creates a new applicant. */
export function personWithMobile(mobile: string): Person {
  const known = allPeople().find((each) => each.mobile === mobile);
  return known ?? personNamed(mobile);
}

/** `tell` is called for each new applicant. The development server prints them in the terminal. */
export const newcomers = { tell: (_person: Person): void => {} };

export function personNamed(name: string): Person {
  const known = peopleByName().get(name);
  if (known) return known;
  if (!isMobile(name)) {
    const names = allPeople().map((person) => person.name);
    throw new Error(`No one is named “${name}”. Try ${names.slice(0, 5).join(', ')} or a new mobile number.`);
  }
  const made = applicant({
    name,
    about: 'new applicant',
    firstName: 'Ishaan',
    lastName: 'Bose',
    mobile: name,
    email: `${name}@example.com`,
    pan: 'ABCPB1111A',
    customerNo: `c-${name}`,
    cardHolderToken: `ch-${name}`,
    application: application({ hasApplied: false, bureauProof: 'CODE', waits: 1, kyc: kyc() }),
  });
  peopleByName().set(name, made);
  newcomers.tell(made);
  return made;
}
