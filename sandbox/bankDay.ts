import type { Person } from './records/person';

const works: ((person: Person) => void)[] = [];

/**
 * Registers a function that runs on each simulated working day, for example to complete a bank transfer or to move a
 * delivery forward.
 */
export const onBankDay = (work: (person: Person) => void): void => void works.push(work);

/** Simulates a working day: payments and refunds arrive, deposits are created, and cards are delivered. */
export function bankDay(person: Person): void {
  for (const work of works) work(person);
}
