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
  /** Undefined if the approval sheet fetches the newest purchase from the backend. */
  transaction?: PendingTransaction;
  /** Purchase that the approval sheet has shown for this request. Undefined until the sheet has opened. */
  shown?: PendingTransaction;
  until: number;
}

const DEFAULT_LIFETIME_SECONDS = 180;

export const approvalChannel = new EventChannel<SwipeToPayEvents>();

let newest: ApprovalRequest | undefined;
/** Request for the purchase that the approval sheet shows, or that the app is about to show. */
let handedOut: ApprovalRequest | undefined;
/** True if the approval sheet has closed since `handedOut` was last set. */
let isSheetGone = false;

function requestFor(transaction?: PendingTransaction): ApprovalRequest {
  const seconds = Number(transaction?.authExpiryInSeconds) || DEFAULT_LIFETIME_SECONDS;
  return { transaction, until: Date.now() + seconds * 1000 };
}

// Stores the purchase until the approval sheet can open, because the purchase can arrive before the login or while the
// app is in the background. A logout doesn't remove the purchase, but the login of another customer does.
approvalChannel.addListener('open', (transaction) => {
  newest = requestFor(transaction);
  // `openTapped` may still be checking an older tap, which must not replace this purchase.
  handedOut = undefined;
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

function dueRequest(): ApprovalRequest | undefined {
  if (isInTime(newest)) return newest;
  return !isSheetGone && isInTime(handedOut) ? handedOut : undefined;
}

/** Returns true if the customer has to approve a purchase, even if the approval sheet is still loading. */
export const isApprovalDue = (): boolean => dueRequest() !== undefined;

/**
 * Returns the purchase that the approval sheet shows or is about to show. Undefined if there is none, or if the sheet
 * is still fetching the purchase.
 */
export function duePurchase(): PendingTransaction | undefined {
  const request = dueRequest();
  return request?.transaction ?? request?.shown;
}

/**
 * Makes `isApprovalDue` return true while the app checks if a tapped purchase still waits. The app then shows no other
 * dialog, and a second tap opens its purchase at once. Call `dropApprovalRequest` with the returned request after the
 * check.
 */
export function holdApprovalRequest(transaction: PendingTransaction): ApprovalRequest {
  handedOut = requestFor(transaction);
  isSheetGone = false;
  return handedOut;
}

/**
 * Ends a request for which the approval sheet hasn't opened, for example because no purchase waits any more. Otherwise
 * `isApprovalDue` would still return true. Returns false if another purchase has already replaced this request.
 */
export function dropApprovalRequest(request: ApprovalRequest): boolean {
  if (handedOut !== request) return false;
  handedOut = undefined;
  return true;
}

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
