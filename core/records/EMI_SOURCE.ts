/** What becomes EMIs, sent as the `src` of their requests. */
export const EMI_SOURCE = {
  purchase: 'PURCHASE',
  /** Nothing yet: somebody is only calculating. */
  calc: 'CALC',
  statementBalance: 'STATEMENT_BALANCE',
} as const;
export type EmiSource = (typeof EMI_SOURCE)[keyof typeof EMI_SOURCE];
