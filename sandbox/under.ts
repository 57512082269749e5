import type { Person } from './records/person';

/** People with whom one sees the same side of the app: `npm start` lists them under this heading. */
export const under = (heading: string, people: () => Person[]) => (): Person[] =>
  people().map((each) => ({ ...each, heading }));
