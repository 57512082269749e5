/*
 * Converts the budget in a backend record into a typed `Budget`. Only the total is indispensable;
 * other missing values stay undefined or get a default.
 */
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/**
 * One category's share of the budget.
 */
export interface BudgetPart {
  categoryName: string;
  /** Amount in rupees. */
  amount: number;
  amountInForeignCurrency?: number;
}

/** Estimated cost of a trip in one travel style. */
export interface Budget {
  style?: string;
  /** Cost of the whole trip in rupees. */
  masterLimitAmount: number;
  /**
   * Optional, as are the other foreign amounts, so check for undefined before showing it.
   */
  masterLimitAmountInForeignCurrency?: number;
  destinationCurrencyCode?: string;
  limits: BudgetPart[];
}

/**
 * Without a total there is no budget at all. A part without a name or an amount is kept as "Other"
 * with 0, and missing `limits` become an empty list.
 */
export function budgetOf(record: unknown): Budget | undefined {
  const masterLimitAmount = numberAt('masterLimitAmount', record);
  // Compares with undefined, so that a total of 0 still counts as a budget.
  if (masterLimitAmount === undefined) return undefined;
  return {
    style: stringAt('style', record),
    masterLimitAmount,
    masterLimitAmountInForeignCurrency: numberAt('masterLimitAmountInForeignCurrency', record),
    destinationCurrencyCode: stringAt('destinationCurrencyCode', record),
    limits: (objectsAt('limits', record) ?? []).map((part) => ({
      categoryName: stringAt('categoryName', part) ?? 'Other',
      amount: numberAt('amount', part) ?? 0,
      amountInForeignCurrency: numberAt('amountInForeignCurrency', part),
    })),
  };
}
