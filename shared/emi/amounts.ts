import { amountAt } from '../../core/helpers/money';

/** For amounts that are shown: one that the backend doesn't say is NaN, written "–", and never 0. */
export const amountOrNaN = (path: string, record: unknown): number => amountAt(path, record) ?? Number.NaN;
