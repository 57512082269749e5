import { EventChannel } from '../../../../core/helpers/EventChannel';
import type { PendingTransaction } from './Transaction';

interface SwipeToPayEvents {
  /** Shows the approval sheet for a purchase, or for the one that waits at the backend when none is named. */
  open: PendingTransaction;
  /** The sheet is needed for something else than a purchase; its state says for what. */
  needed: undefined;
  /** The sheet has left the screen. */
  postClose: undefined;
}

interface ApprovalRequest {
  transaction?: PendingTransaction;
  until: number;
}

/** Seconds, where the purchase doesn't say how long it can be approved. */
const USUAL_LIFETIME = 180;

export const approvalChannel = new EventChannel<SwipeToPayEvents>();

let newest: ApprovalRequest | undefined;
let handedOut: ApprovalRequest | undefined;
/** The sheet has left since then. */
let isSheetGone = false;

// A request can come long before the sheet can show it: while nobody is signed in, or in a process that was only
// started to take the message. It outlives a sign-out for the same reason, but not a change of the customer.
approvalChannel.addListener('open', (transaction) => {
  const seconds = Number(transaction?.authExpiryInSeconds) || USUAL_LIFETIME;
  newest = { transaction, until: Date.now() + seconds * 1000 };
});

approvalChannel.addListener('postClose', () => {
  isSheetGone = true;
});

const isInTime = (request?: ApprovalRequest) => request !== undefined && Date.now() < request.until;

/** The newest request, for the one who can show it; nothing once its time is up. It is handed out once. */
export function takeApprovalRequest(): ApprovalRequest | undefined {
  handedOut = newest;
  newest = undefined;
  isSheetGone = false;
  return isInTime(handedOut) ? handedOut : undefined;
}

/** Whether a purchase waits for the customer, also while its sheet is still on the way. */
export const isApprovalDue = (): boolean => isInTime(newest) || (!isSheetGone && isInTime(handedOut));

/** The phone has another customer now, who must not approve what the last one buys. */
export function forgetApprovalRequests(): void {
  newest = undefined;
  handedOut = undefined;
}

/** The last request was handed out and not answered: it waits again, unless a newer one does. */
export function returnApprovalRequest(): void {
  newest ??= handedOut;
}
