/*
 * Builds the cost rows that follow the amount and the interest, ending with the total of all four
 * costs.
 */
import { sumRupees } from '../../../core/helpers/money';
import type { SummaryRow } from '../../../ui/money/BalanceModalDetailRow';

interface ConversionCosts {
  /** Amount that is converted to EMIs. */
  amount: number;
  interest: number;
  processingFee: number;
  tax: number;
}

/**
 * For example, 10000 + 500 interest + 199 fee + 125.82 tax gives a total of 10824.82.
 */
export const getBalanceDrawerData = (costs: ConversionCosts): SummaryRow[] => [
  { icon: 'add', title: 'Processing fee', amount: costs.processingFee, hideIfAmountZero: true },
  { icon: 'add', title: 'Taxes (GST)', amount: costs.tax, hideIfAmountZero: true },
  {
    icon: 'equals',
    title: 'Total Amount',
    amount: sumRupees([costs.amount, costs.interest, costs.processingFee, costs.tax]),
    isTitleBold: true,
    hideIfAmountZero: true,
  },
];
