import { booleanAt, checkInNested, setInNested } from '../../core/helpers/lookups';

/**
 * Controls that a primary card holder can lock on an add-on card. `searchKeys` are the flags that show the lock, and
 * `setKeys` are the flags that change it.
 */
export const familyAuthControlDetails = {
  allowInternational: {
    searchKeys: [
      'international.ecomLockedByParent',
      'international.contactlessLockedByParent',
      'international.atmLockedByParent',
      'international.posLockedByParent',
    ],
    setKeys: [
      'international.allowEcom',
      'international.allowContactless',
      'international.allowATM',
      'international.allowPOS',
    ],
    key: 'internationalLockedByParent',
  },
  allowEcom: {
    searchKeys: ['domestic.ecomLockedByParent'],
    setKeys: ['domestic.allowEcom'],
    key: 'ecomLockedByParent',
  },
  allowContactless: {
    searchKeys: ['domestic.contactlessLockedByParent'],
    setKeys: ['domestic.allowContactless'],
    key: 'contactlessLockedByParent',
  },
  allowDebit: {
    searchKeys: ['domestic.debitLockedByParent', 'international.debitLockedByParent'],
    setKeys: ['domestic.allowDebit', 'international.allowDebit'],
    key: 'debitLockedByParent',
  },
} as const;

type Details = typeof familyAuthControlDetails;
export type FamilyControl = keyof Details;
export type FamilyControls = { [Control in FamilyControl as Details[Control]['key']]: boolean } & {
  /** Token that identifies the controls in the primary card holder's change requests. */
  parentAuthControlToken?: string;
  token?: string;
};

/** Reads the primary card holder's locks from a response. A lock counts as set if all its channels are locked. */
export function familyAuthControlValidator(answer: unknown): FamilyControls {
  const isSet = (path: string) => booleanAt(`authControl[0].controls.${path}`, answer) === true;
  const locks = Object.values(familyAuthControlDetails).map(({ key, searchKeys }) => [
    key,
    searchKeys.every(isSet),
  ]);
  const tokens = ['parentAuthControlToken', 'token'].flatMap((name) => {
    const [exists, value] = checkInNested(`authControl[0].${name}`, answer);
    return exists ? [[name, value]] : [];
  });
  return Object.fromEntries([...tokens, ...locks]);
}

/** Returns the request body that toggles a lock. */
export function familyRequestBody(allowKeyName: FamilyControl, isLockedByParent: boolean): object {
  const body = {};
  for (const path of familyAuthControlDetails[allowKeyName].setKeys)
    setInNested(`controls.${path}`, isLockedByParent, body);
  return body;
}
