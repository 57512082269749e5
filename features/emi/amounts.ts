import { numberAt, textAt } from '../../core/helpers/lookups';

/** An amount of the company's, which may come as a text; NaN, written "–", for one that it doesn't say. */
export function amountAt(path: string, record: unknown): number {
  const text = textAt(path, record);
  return numberAt(path, record) ?? (text ? Number(text.replaceAll(',', '')) : Number.NaN);
}

/** To the paisa: 0.1 and 0.2 are 0.3. */
export const sumOf = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;
