import { EventChannel } from '../../../../core/helpers/EventChannel';
import type { PendingTransaction } from './Transaction';

interface SwipeToPayEvents {
  /**
   * Opens the approval sheet for a purchase. If the event contains no purchase, the sheet fetches the newest purchase
   * from the backend.
   */
  open: PendingTransaction;
  /**
   * Mounts the approval sheet for something other than a purchase, for example to save the card at a merchant. The
   * sheet's store contains the details.
   */
  needed: undefined;
  /** Emitted after the approval sheet has closed. */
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
/** True if the approval sheet has closed since `takeApprovalRequest` was last called. */
let isSheetGone = false;

// Stores the purchase until the approval sheet can open, because the purchase can arrive before the login or while the
// app is in the background. A logout doesn't remove the purchase, but the login of another customer does.
approvalChannel.addListener('open', (transaction) => {
  const seconds = Number(transaction?.authExpiryInSeconds) || DEFAULT_LIFETIME_SECONDS;
  newest = { transaction, until: Date.now() + seconds * 1000 };
});

approvalChannel.addListener('postClose', () => {
  isSheetGone = true;
});

const isInTime = (request?: ApprovalRequest) => request !== undefined && Date.now() < request.until;

/**
 * Returns the newest purchase that waits for the customer's approval. Each purchase is returned only once. Returns
 * undefined if the time to approve the purchase is over.
 */
export function takeApprovalRequest(): ApprovalRequest | undefined {
  handedOut = newest;
  newest = undefined;
  isSheetGone = false;
  return isInTime(handedOut) ? handedOut : undefined;
}

/** Returns true if the customer has to approve a purchase, even if the approval sheet is still loading. */
export const isApprovalDue = (): boolean => isInTime(newest) || (!isSheetGone && isInTime(handedOut));

/**
 * Removes all purchases that wait for approval. Called when another customer uses the phone, because only the card's
 * owner may approve them.
 */
export function forgetApprovalRequests(): void {
  newest = undefined;
  handedOut = undefined;
}

/**
 * Puts the purchase that `takeApprovalRequest` has returned back into the queue, unless a newer purchase has arrived.
 * Call this function if the customer couldn't decide about the purchase.
 */
export function returnApprovalRequest(): void {
  newest ??= handedOut;
}
