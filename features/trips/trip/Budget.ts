import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

export interface BudgetPart {
  categoryName: string;
  /** In rupees. */
  amount: number;
  amountInForeignCurrency?: number;
}

/** What a trip will probably cost, in one style of travelling. */
export interface Budget {
  style?: string;
  /** Of the whole trip, in rupees. */
  masterLimitAmount: number;
  masterLimitAmountInForeignCurrency?: number;
  destinationCurrencyCode?: string;
  limits: BudgetPart[];
}

export function budgetOf(record: unknown): Budget | undefined {
  const masterLimitAmount = numberAt('masterLimitAmount', record);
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
