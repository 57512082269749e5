import type { AccountPurpose } from '../proveAccount';

/**
 * Result of a verification. "otherName": the account belongs to another person. "locked": no more attempts are allowed.
 */
export type CheckResult = 'verified' | 'otherName' | 'failed' | 'locked';

/** Codes that analytics events use for the result of a verification. */
export const pennyDropStatus = { verified: 1, otherName: -1, failed: 2, locked: 3 } as const;

/** Events for analytics. The button of the result page logs "continue", "retry" or "leave", depending on the result. */
export type CheckEvent = 'open' | 'search' | 'verify' | 'continue' | 'retry' | 'leave' | CheckResult;

export const WHAT_HAPPENS = 'We’ll send ₹1 to the bank account to check who owns it.';

/** Props of the pages that verify a bank account or UPI ID. */
export interface AccountCheckProps {
  title: string;
  feature: AccountPurpose;
  /** Id of the landlord who owns the account. Undefined if the account belongs to the customer. */
  landlordId?: string;
  /**
   * Logs an event for analytics. Each feature has its own event names. `status` is one of `pennyDropStatus`, and is
   * only passed when the customer presses the button of the result page.
   */
  log: (event: CheckEvent, status?: number) => void;
  /**
   * Returns true if the backend lists the account as verified. Called with the account number or UPI ID if the
   * verification's response was lost.
   */
  isListed: (account: string) => Promise<boolean>;
  /**
   * Called after a successful verification, even if the customer has left the page, so that lists of accounts can be
   * refetched.
   */
  onVerified?: () => void;
  onContinue: () => void;
  /** Called when the customer leaves the page because no more attempts are allowed. */
  onLeave: () => void;
}
