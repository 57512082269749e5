import { notifications } from '../../../../platform/notifications';
import { toast } from '../../../../platform/toast';
import {
  approvalChannel,
  dropApprovalRequest,
  duePurchase,
  holdApprovalRequest,
  isApprovalDue,
} from './approvalRequests';
import { SwipeToPay } from './SwipeToPay';
import { type PendingTransaction, readTransaction } from './Transaction';
import { writtenAmount } from './writtenAmount';

/**
 * Returns the id of the notification about a purchase. Notifications about purchases at one store share one id. If the
 * customer changes the cart and the store asks again, the new notification replaces the old one, so that the customer
 * doesn't pay for both.
 */
const noticeId = ({ merchantName, acsTransactionId }: PendingTransaction): string =>
  merchantName || acsTransactionId;

/** Returns true if `second` is another purchase at the store of `first`. */
const isOtherPurchaseAtStore = (first: PendingTransaction, second: PendingTransaction): boolean =>
  first.acsTransactionId !== second.acsTransactionId && noticeId(first) === noticeId(second);

/** Shows a notification about a purchase. A tap opens the app, which asks the customer to approve this purchase. */
export async function showNotice(purchase: PendingTransaction): Promise<void> {
  const { acsTransactionId, amount, currency, merchantName } = purchase;
  await notifications.display({
    id: noticeId(purchase),
    title: 'Approve your purchase',
    body: [amount && writtenAmount({ amount, currency }), merchantName].filter(Boolean).join(' at '),
    data: {
      redirectionType: 'SWIPE2PAY',
      redirectionValue: 'SWIPE2PAY',
      purchase,
      // `clearPendingTap` compares notifications by this id. Without the id, dismissing this notification would also
      // discard a stored tap on the notification of another purchase.
      transactionId: acsTransactionId,
    },
    android: { channelId: 'transactional' },
  });
}

/**
 * Removes the notification about the purchase `decided`. `shown` is the purchase in the approval sheet. If `shown` is
 * another purchase at this store, the notification stays, because it may already be about `shown`.
 */
export async function removeNotice(decided: PendingTransaction, shown: PendingTransaction): Promise<void> {
  if (!isOtherPurchaseAtStore(decided, shown)) await notifications.cancel(noticeId(decided));
}

/**
 * Opens the approval sheet for `newest` and returns true if the store of the tapped notification has asked again.
 * Otherwise, the customer would pay for an old cart while the store waits for another amount.
 */
function openNewRequest(tapped: PendingTransaction, newest?: PendingTransaction): boolean {
  if (!newest || !isOtherPurchaseAtStore(tapped, newest)) return false;
  approvalChannel.emitEvent('open', newest);
  toast.show(`${newest.merchantName} has sent a new request. Please check the amount.`, 'long');
  return true;
}

/**
 * Opens the approval sheet after a tap on a notification. `data` is the data of the notification. If `data` contains no
 * purchase, the sheet fetches the newest purchase from the backend.
 */
export async function openTapped(data?: Record<string, unknown>): Promise<void> {
  const tapped = data?.purchase ? readTransaction(data.purchase) : undefined;
  if (tapped && openNewRequest(tapped, duePurchase())) return;
  // If the sheet is already open, the tapped purchase must replace the other purchase at once. Otherwise, the customer
  // could approve the other purchase while this function waits for the backend.
  if (!tapped || isApprovalDue()) return approvalChannel.emitEvent('open', tapped);
  const request = holdApprovalRequest(tapped);
  const newest = await SwipeToPay.getPendingTransactions(true).catch(() => tapped);
  // The sheet has meanwhile opened for a new push message or for another tapped notification.
  if (!dropApprovalRequest(request)) return void openNewRequest(tapped, duePurchase());
  // Without a purchase, the event leads to a toast that no purchase needs approval.
  if (!openNewRequest(tapped, newest)) approvalChannel.emitEvent('open', newest && tapped);
}
