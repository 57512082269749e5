import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/**
 * Takes over the names of the applicant's family that the backend knows already. They serve to compare names, which is
 * done without blanks.
 */
export function recordDeltaData(delta: Readonly<Record<string, unknown>>): void {
  const nameOf = (person: string) => {
    const [first, ...others] = ['First', 'Middle', 'Last'].map((part) => delta[`${person}${part}Name`]);
    return first ? [first, ...others.filter(Boolean)].join('') : null;
  };
  GLOBAL_DATA.mothersName = nameOf('mother') ?? GLOBAL_DATA.mothersName;
  GLOBAL_DATA.fathersName = nameOf('father') ?? GLOBAL_DATA.fathersName;
  GLOBAL_DATA.spouseName = nameOf('spouse') ?? GLOBAL_DATA.spouseName;
}
