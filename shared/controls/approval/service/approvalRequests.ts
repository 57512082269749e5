import { EventChannel } from '../../../../core/helpers/EventChannel';
import type { PendingTransaction } from './Transaction';

interface SwipeToPayEvents {
  /**
   * Opens the approval sheet for a purchase. Without a purchase, the sheet fetches the one that waits at the backend.
   */
  open: PendingTransaction;
  /** Mounts the sheet without a purchase, for example for a card token. The sheet's store contains the details. */
  needed: undefined;
  /** Sent after the sheet has closed. */
  postClose: undefined;
}

interface ApprovalRequest {
  transaction?: PendingTransaction;
  until: number;
}

const DEFAULT_LIFETIME_SECONDS = 180;

export const approvalChannel = new EventChannel<SwipeToPayEvents>();

let newest: ApprovalRequest | undefined;
let handedOut: ApprovalRequest | undefined;
/** True if the sheet has closed since the last request was taken. */
let isSheetGone = false;

// Keeps the request, because it can arrive before the sheet can be shown: before the sign-in, or in a background
// process. The request therefore survives a sign-out, but not a change of the customer.
approvalChannel.addListener('open', (transaction) => {
  const seconds = Number(transaction?.authExpiryInSeconds) || DEFAULT_LIFETIME_SECONDS;
  newest = { transaction, until: Date.now() + seconds * 1000 };
});

approvalChannel.addListener('postClose', () => {
  isSheetGone = true;
});

const isInTime = (request?: ApprovalRequest) => request !== undefined && Date.now() < request.until;

/** Returns the newest request and removes it from the queue. Returns undefined if the request has expired. */
export function takeApprovalRequest(): ApprovalRequest | undefined {
  handedOut = newest;
  newest = undefined;
  isSheetGone = false;
  return isInTime(handedOut) ? handedOut : undefined;
}

/** Returns true if a purchase waits for the customer's approval, also while its sheet is still loading. */
export const isApprovalDue = (): boolean => isInTime(newest) || (!isSheetGone && isInTime(handedOut));

/**
 * Clears all requests when another customer uses the phone, because they must not approve the previous customer's
 * purchases.
 */
export function forgetApprovalRequests(): void {
  newest = undefined;
  handedOut = undefined;
}

/**
 * Queues the last taken request again, unless a newer request waits. Call this function if the customer couldn't
 * decide.
 */
export function returnApprovalRequest(): void {
  newest ??= handedOut;
}
