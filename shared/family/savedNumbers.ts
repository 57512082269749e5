import { objectAt, stringAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { keyValueStore } from '../../platform/keyValueStore';

/**
 * Storage key of the phone numbers of relatives. The numbers are deleted when another customer logs in on this phone.
 */
export const FAMILY_NUMBERS_KEY = 'familyNumbers';

interface Relative {
  firstName: string;
  relationship: string;
}

export type SavedNumbers = Readonly<Record<string, unknown>>;

const keyOf = ({ firstName, relationship }: Relative) => `${firstName}${relationship}`;

export async function readSavedNumbers(): Promise<SavedNumbers> {
  try {
    return objectAt('', JSON.parse((await keyValueStore.get(FAMILY_NUMBERS_KEY)) ?? '{}')) ?? {};
  } catch (error) {
    sendErrorToFirebase(`Error in readSavedNumbers, ${error}`);
    return {};
  }
}

export const savedNumberOf = (relative: Relative, numbers: SavedNumbers): string | undefined =>
  stringAt('', numbers[keyOf(relative)]);

/** Stores the phone number of a relative. Returns all stored numbers, including the new number. */
export function saveNumber(relative: Relative, number: string, numbers: SavedNumbers): SavedNumbers {
  const all = { ...numbers, [keyOf(relative)]: number };
  // Ignores the error, because the customer can enter the relative's phone number again.
  keyValueStore.set(FAMILY_NUMBERS_KEY, JSON.stringify(all)).catch(() => {});
  return all;
}
