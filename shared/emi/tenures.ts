import { TENURE_UNIT_LABELS } from '../../core/records/TENURE_UNIT_LABELS';

const words: Readonly<Record<string, string>> = { M: 'month', D: 'day', Y: 'year' };

const lookUp = (table: Readonly<Record<string, string>>, unit: string) =>
  Object.hasOwn(table, unit) ? table[unit] : '';

/** Returns the short label of a tenure unit, for example "m". Returns "" for an unknown unit. */
export const unitLabel = (unit: string): string => lookUp(TENURE_UNIT_LABELS, unit);

/** Formats a tenure with its short unit: "6 m" or "2 year(s)". */
export const tenureText = (tenure: number, unit: string): string =>
  `${tenure} ${unitLabel(unit).toLowerCase()}`.trim();

/** Formats a tenure in words: "6 months" or "1 year". */
export function tenureInWords(tenure: number, unit: string): string {
  const word = lookUp(words, unit);
  return word ? `${tenure} ${word}${tenure === 1 ? '' : 's'}` : String(tenure);
}
