/*
 * Builds the fixed option lists for occupation, marital status and nationality, turning pairs of
 * label and code into choice items.
 */
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';

/**
 * `value` is the position in the list, so 'Unmarried' gets 1 in `maritalStatusData`. Inserting or
 * reordering entries changes the values of the others, while `enum` stays the same.
 */
const choices = (...entries: [label: string, code: string][]): readonly ChoiceItem[] =>
  entries.map(([label, code], value) => ({ label, value, enum: code }));

export const selectorData = choices(
  ['Salaried - Public Sector', 'SALARIED_PUBLIC_SECTOR'],
  ['Salaried - Private Sector', 'SALARIED_PRIVATE_SECTOR'],
  ['Salaried - Government Sector', 'SALARIED_GOVERNMENT_SECTOR'],
  ['Self-Employed - Business', 'SELF_EMPLOYED_BUSINESS'],
  ['Self-Employed - Professional', 'SELF_EMPLOYED_PROFESSIONAL'],
  ['Others - Student', 'OTHERS_STUDENT'],
  ['Others - Housewife', 'OTHERS_HOUSEWIFE'],
  ['Others - Retired', 'OTHERS_RETIRED'],
  ['Others - Not-Categorized', 'OTHERS_NOT_CATEGORIZED'],
);

export const maritalStatusData = choices(
  ['Married', 'MARRIED'],
  ['Unmarried', 'UNMARRIED'],
  ['Other', 'OTHER'],
);

export const nationality = choices(['Indian', 'Indian'], ['Foreign National', 'Foreign National']);
