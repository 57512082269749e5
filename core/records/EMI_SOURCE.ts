/** Kind of amount that is converted to EMIs. EMI requests contain this value as `src`. */
export const EMI_SOURCE = {
  purchase: 'PURCHASE',
  /** Nothing is converted, because the customer only uses the EMI calculator. */
  calc: 'CALC',
  statementBalance: 'STATEMENT_BALANCE',
} as const;
export type EmiSource = (typeof EMI_SOURCE)[keyof typeof EMI_SOURCE];
