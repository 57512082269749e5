import { notifications } from '../../../../platform/notifications';
import { approvalChannel, dropApprovalRequest, holdApprovalRequest, isApprovalDue } from './approvalRequests';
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
  const id = noticeId(decided);
  const isReplaced = shown.acsTransactionId !== decided.acsTransactionId && noticeId(shown) === id;
  if (!isReplaced) await notifications.cancel(id);
}

/**
 * Opens the approval sheet after a tap on a notification. `data` is the data of the notification. If `data` contains no
 * purchase, the sheet fetches the newest purchase from the backend.
 */
export async function openTapped(data?: Record<string, unknown>): Promise<void> {
  const purchase = data?.purchase ? readTransaction(data.purchase) : undefined;
  // If the sheet is already open, the tapped purchase must replace the other purchase at once. Otherwise, the customer
  // could approve the other purchase while this function waits for the backend.
  if (!purchase || isApprovalDue()) return approvalChannel.emitEvent('open', purchase);
  const request = holdApprovalRequest(purchase);
  const mayStillWait = await isAnyPurchaseWaiting();
  // Does nothing if the customer has meanwhile tapped another notification. Without a purchase, the event leads to a
  // toast that no purchase needs approval.
  if (dropApprovalRequest(request)) approvalChannel.emitEvent('open', mayStillWait ? purchase : undefined);
}

/** Returns true if a purchase waits for approval, or if this is unknown because the request failed. */
const isAnyPurchaseWaiting = (): Promise<boolean> =>
  SwipeToPay.getPendingTransactions(true).then(
    (newest) => newest !== undefined,
    () => true,
  );
