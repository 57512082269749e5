import type { Person } from './records/person';

/** Puts people under a heading in the list that `npm start` prints. */
export const under = (heading: string, people: () => Person[]) => (): Person[] =>
  people().map((each) => ({ ...each, heading }));
