import { createPeople } from './people';
import { applicant } from './records/applicant';
import { application } from './records/application';
import { kyc } from './records/kyc';
import type { Person } from './records/person';

let people: Map<string, Person> | undefined;

/**
 * Returns all test customers by name. Endpoint handlers read and change these objects.
 * The test customers are only created at the first call, because many unit tests don't need them.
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
 * Creates a separate store for each test customer, and returns a function that reads a customer's store. `make` creates
 * the store's initial data when it is read for the first time. A reset of the sandbox removes all data.
 */
export function perPerson<Kept>(make: (person: Person) => Kept): (person: Person) => Kept {
  const kept = new WeakMap<Person, Kept>();
  parts.push(kept);
  return (person) => {
    if (!kept.has(person)) kept.set(person, make(person));
    return kept.get(person) as Kept;
  };
}

/** Returns all data of a test customer that is stored with `perPerson`. */
export const allDataOf = (person: Person): unknown[] => parts.map((kept) => kept.get(person));

/** Returns the test customer with a mobile number. If the number is unknown, creates a new applicant. */
export function personWithMobile(mobile: string): Person {
  const known = allPeople().find((each) => each.mobile === mobile);
  return known ?? personNamed(mobile);
}

/**
 * `personNamed` calls `tell` for each applicant that it creates. The development server replaces `tell`, to print the
 * new applicant in the terminal.
 */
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
    // Each applicant needs their own PAN, because the backend refuses a PAN that another customer has.
    pan: `ABCPB${String(allPeople().length).padStart(4, '0')}A`,
    customerNo: `c-${name}`,
    cardHolderToken: `ch-${name}`,
    application: application({ hasApplied: false, bureauProof: 'CODE', waits: 1, kyc: kyc() }),
  });
  peopleByName().set(name, made);
  newcomers.tell(made);
  return made;
}
