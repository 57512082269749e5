import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/**
 * Copies the names of the applicant's family members from the backend's data into the session. Spaces are removed,
 * because the names are only compared with other names.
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
