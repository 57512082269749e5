import { amountAt } from '../../core/helpers/money';

/** For amounts that are shown: one that the company doesn't say is NaN, written "–", and never 0. */
export const amountOrNaN = (path: string, record: unknown): number => amountAt(path, record) ?? Number.NaN;

/** To the paisa: 0.1 and 0.2 are 0.3. */
export const sumOf = (...amounts: number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;
