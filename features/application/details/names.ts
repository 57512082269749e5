import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { Names } from '../../../shared/application/details/PersonalDetails';

export type NamePattern = 'mother' | 'father' | 'wife';

/** Error message for a relative's name that equals another name, for example the applicant's own name. */
export interface NameError {
  type: NamePattern;
  message: string;
}

type Relative = 'you' | NamePattern;

/**
 * People with whom each relative's name is compared, because all names must be different. The error message mentions
 * the first person with the same name.
 */
const comparedWith: Readonly<Record<NamePattern, readonly Relative[]>> = {
  mother: ['you', 'father', 'wife'],
  father: ['you', 'mother', 'wife'],
  wife: ['you', 'mother', 'father'],
};
const calledFirst = { mother: 'Mother', father: 'Father', wife: 'Spouse' };
const called = { you: 'your', mother: 'mother', father: 'father', wife: 'spouse' };

const plain = (name: string) => name.replace(/\s/g, '').toLowerCase();
export const isNameEqual = (one = '', other = ''): boolean =>
  plain(one) !== '' && plain(one) === plain(other);

export const getOnlyString = (text: string): string => text.replace(/\d/g, '');

const joined = (first = '', last = '') => first + last;

/**
 * Returns an error if a relative has the name of the applicant or of another relative. If the bank already has a
 * relative's name, this name is compared instead of the typed name.
 */
export function checkNameEqual(names: Names, whose: NamePattern): NameError | null {
  const full: Record<Relative, string> = {
    you: joined(names.firstName, names.lastName),
    mother: GLOBAL_DATA.mothersName || joined(names.motherFName, names.motherLName),
    father: GLOBAL_DATA.fathersName || joined(names.fatherFName, names.fatherLName),
    wife: GLOBAL_DATA.spouseName || joined(names.spouseFName, names.spouseLName),
  };
  const same = comparedWith[whose].find((other) => isNameEqual(full[whose], full[other]));
  if (!same) return null;
  return { type: whose, message: `${calledFirst[whose]} name cannot be the same as ${called[same]} name` };
}
