/** Kind of amount that is converted to EMIs. EMI requests contain this value as `src`. */
export const EMI_SOURCE = {
  purchase: 'PURCHASE',
  /** Amount for which the app only calculates instalments. Nothing is converted to EMIs. */
  calc: 'CALC',
  statementBalance: 'STATEMENT_BALANCE',
} as const;
export type EmiSource = (typeof EMI_SOURCE)[keyof typeof EMI_SOURCE];
