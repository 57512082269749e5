import { objectAt, stringAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { keyValueStore } from '../../platform/keyValueStore';

/**
 * Storage key for the phone numbers of the customer's relatives. The numbers are deleted when another customer uses the
 * phone.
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

/** Stores the phone number of a relative and returns all numbers, including the new one. */
export function saveNumber(relative: Relative, number: string, numbers: SavedNumbers): SavedNumbers {
  const all = { ...numbers, [keyOf(relative)]: number };
  // If storing fails, the customer only has to enter the number again.
  keyValueStore.set(FAMILY_NUMBERS_KEY, JSON.stringify(all)).catch(() => {});
  return all;
}
