import { objectAt, stringAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { keyValueStore } from '../../platform/keyValueStore';

/** Under this key the phone keeps the numbers of its customer's relatives; they go with the customer. */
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

/** Answers all numbers, the new one among them. */
export function saveNumber(relative: Relative, number: string, numbers: SavedNumbers): SavedNumbers {
  const all = { ...numbers, [keyOf(relative)]: number };
  // Without it the number is asked for again some day.
  keyValueStore.set(FAMILY_NUMBERS_KEY, JSON.stringify(all)).catch(() => {});
  return all;
}
