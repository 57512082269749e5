import type { Person } from './records/person';

const works: ((person: Person) => void)[] = [];

/** What the banks get done within a working day, when nobody waits for it. */
export const onBankDay = (work: (person: Person) => void): void => void works.push(work);

/** One goes by: money arrives and is sent back, deposits are made, cards come. */
export function bankDay(person: Person): void {
  for (const work of works) work(person);
}
