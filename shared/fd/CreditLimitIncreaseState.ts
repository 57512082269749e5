import { createGlobalState } from '../../core/records/createGlobalState';

/** What a larger deposit would do for the credit limit. */
export const CreditLimitIncreaseState = createGlobalState(() => ({
  /** Rupees of limit for a rupee of deposit. */
  multiplier: null as number | null,
  /** Goes with the requests of the top-up. */
  token: null as string | null,
  bankDetails: null as { accountNumber?: string; ifsc?: string } | null,
}));
