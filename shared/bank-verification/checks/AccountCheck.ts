import type { AccountPurpose } from '../proveAccount';

/** What a check has found. */
export type CheckResult = 'verified' | 'otherName' | 'failed' | 'locked';

/** As analytics know the results. */
export const pennyDropStatus = { verified: 1, otherName: -1, failed: 2, locked: 3 } as const;

/** What analytics may learn. "retry" and "leave" are presses on a result, as "continue" is. */
export type CheckEvent = 'open' | 'search' | 'verify' | 'continue' | 'retry' | 'leave' | CheckResult;

export const WHAT_HAPPENS = 'We’ll send ₹1 to check whose account it is.';

/** A check of a bank account or a UPI ID, for whatever needs one. */
export interface AccountCheckProps {
  title: string;
  feature: AccountPurpose;
  /** The landlord whose account it is; without it, it is the customer's own. */
  landlordId?: string;
  /** Features have names of their own for the events. Presses on a result come with its status. */
  log: (event: CheckEvent, status?: number) => void;
  /** Whether the account stands now where it will be chosen, by its number or UPI ID: asked where the answer is lost. */
  isListed: (account: string) => Promise<boolean>;
  /** Comes also when the page was left meanwhile: who lists the accounts asks again. */
  onVerified?: () => void;
  onContinue: () => void;
  /** No account can be verified for now. */
  onLeave: () => void;
}
