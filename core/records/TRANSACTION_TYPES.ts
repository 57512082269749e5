/** Credit product ids, sent as `creditProductId` in EMI and loan requests. */
export const TRANSACTION_TYPES = {
  PURCHASE: 1,
  CASH: 2,
  EMI: 3,
  BALANCE_TRANSFER: 4,
  PLCC: 5,
} as const;
