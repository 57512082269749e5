import { booleanAt, checkInNested, setInNested } from '../../core/helpers/lookups';

/** What a primary card holder can lock on an add-on card, by the flag that allows it. */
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
  /** Names the controls that the primary card holder sets. */
  parentAuthControlToken?: string;
  token?: string;
};

/** A lock counts as set when every channel it covers is locked. */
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

/** The change that takes the lock off, or sets it where there is none. */
export function familyRequestBody(allowKeyName: FamilyControl, isLockedByParent: boolean): object {
  const body = {};
  for (const path of familyAuthControlDetails[allowKeyName].setKeys)
    setInNested(`controls.${path}`, isLockedByParent, body);
  return body;
}
