import { sumOf } from '../amounts';
import { InstalmentAmountDetailsSingleItem } from './InstalmentAmountDetailsSingleItem';

export interface SummaryRow {
  /** "+" or "=". */
  icon?: string;
  title: string;
  amount: number;
  hideIconSpace?: boolean;
  isTitleBold?: boolean;
  hideIfAmountZero?: boolean;
}

/** One line of what a conversion costs. */
export function BalanceModalDetailRow({
  icon,
  title,
  amount,
  hideIconSpace,
  isTitleBold,
  hideIfAmountZero = false,
}: SummaryRow) {
  if (hideIfAmountZero && amount === 0) return null;
  return (
    <InstalmentAmountDetailsSingleItem
      calculationSymbol={icon}
      amountDescription={title}
      amountValue={amount}
      collapseStatus={hideIconSpace}
      isTitleBold={isTitleBold}
    />
  );
}

interface ConversionCosts {
  /** What is converted. */
  amount: number;
  interest: number;
  processingFee: number;
  tax: number;
}

/** What comes on top of the amount and its interest, and the sum of it all. */
export const getBalanceDrawerData = (costs: ConversionCosts): SummaryRow[] => [
  { icon: '+', title: 'Processing fee', amount: costs.processingFee, hideIfAmountZero: true },
  { icon: '+', title: 'Taxes (GST)', amount: costs.tax, hideIfAmountZero: true },
  {
    icon: '=',
    title: 'Total Amount',
    amount: sumOf(costs.amount, costs.interest, costs.processingFee, costs.tax),
    isTitleBold: true,
    hideIfAmountZero: true,
  },
];
