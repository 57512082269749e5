import type { Person } from './records/person';

/** Sets the heading of test customers in the list that `npm start` prints. */
export const under = (heading: string, people: () => Person[]) => (): Person[] =>
  people().map((each) => ({ ...each, heading }));
