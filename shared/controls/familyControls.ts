import { booleanAt, checkInNested, setInNested } from '../../core/helpers/lookups';

/**
 * Controls that the main card holder can lock on an add-on card. A control is locked if all flags in `searchKeys` are
 * true. To lock or unlock the control, the app changes the flags in `setKeys`.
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
  /** Token that the backend requires when the main card holder changes these controls. */
  parentAuthControlToken?: string;
  token?: string;
};

/** Parses the main card holder's locks on an add-on card. A lock only counts as set if all its channels are locked. */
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

/** Returns the request body that toggles a lock. `isLockedByParent` is the current value. */
export function familyRequestBody(allowKeyName: FamilyControl, isLockedByParent: boolean): object {
  const body = {};
  for (const path of familyAuthControlDetails[allowKeyName].setKeys)
    setInNested(`controls.${path}`, isLockedByParent, body);
  return body;
}
