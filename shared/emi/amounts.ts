import { amountAt } from '../../core/helpers/money';

/** Reads an amount for display. Returns NaN if the amount is missing, so that the app shows "–" instead of ₹ 0. */
export const amountOrNaN = (path: string, record: unknown): number => amountAt(path, record) ?? Number.NaN;
