import { createGlobalState } from '../../core/records/createGlobalState';

/** Offer to increase the credit limit with a larger fixed deposit. */
export const CreditLimitIncreaseState = createGlobalState(() => ({
  /** Credit limit for each rupee of the deposit, for example 1.1. */
  multiplier: null as number | null,
  /** Token that the backend requires in requests that add money to the FD (top-up). */
  token: null as string | null,
  bankDetails: null as { accountNumber?: string; ifsc?: string } | null,
}));
