import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/**
 * Stores the names of the applicant's parents and spouse in the session. The parts of each name are joined without
 * spaces ("KamalaBarua"), because the result is only used for comparisons.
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
