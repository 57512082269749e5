import { numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';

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
    style: textAt('style', record),
    masterLimitAmount,
    masterLimitAmountInForeignCurrency: numberAt('masterLimitAmountInForeignCurrency', record),
    destinationCurrencyCode: textAt('destinationCurrencyCode', record),
    limits: (recordsAt('limits', record) ?? []).map((part) => ({
      categoryName: textAt('categoryName', part) ?? 'Other',
      amount: numberAt('amount', part) ?? 0,
      amountInForeignCurrency: numberAt('amountInForeignCurrency', part),
    })),
  };
}
