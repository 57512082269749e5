import { TENURE_UNIT_LABELS } from '../../core/records/TENURE_UNIT_LABELS';

const words: Readonly<Record<string, string>> = { M: 'month', D: 'day', Y: 'year' };

const lookUp = (table: Readonly<Record<string, string>>, unit: string) =>
  Object.hasOwn(table, unit) ? table[unit] : '';

/** "m"; empty for a unit that nobody knows. */
export const unitLabel = (unit: string): string => lookUp(TENURE_UNIT_LABELS, unit);

/** "6 m", "2 year(s)" */
export const tenureText = (tenure: number, unit: string): string =>
  `${tenure} ${unitLabel(unit).toLowerCase()}`.trim();

/** "6 months", "1 year" */
export function tenureInWords(tenure: number, unit: string): string {
  const word = lookUp(words, unit);
  return word ? `${tenure} ${word}${tenure === 1 ? '' : 's'}` : String(tenure);
}
