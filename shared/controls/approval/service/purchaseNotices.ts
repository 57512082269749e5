import { stringsAt } from '../../../../core/helpers/lookups';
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
 * Ids of the purchases in the order in which they first arrived. A repeated push message doesn't change the order. The
 * ids aren't cleared at a logout, because purchases still wait for approval after the next login.
 */
const arrivedIds = new Set<string>();

approvalChannel.addListener('open', (purchase) => {
  if (purchase) arrivedIds.add(purchase.acsTransactionId);
});

/** Returns the ids of the purchases that arrived before the purchase `id`. */
function idsBefore(id: string): string[] {
  const ids = [...arrivedIds.add(id)];
  return ids.slice(0, ids.indexOf(id));
}

/**
 * Returns the id of the notification about a purchase. Notifications about purchases at one store share one id. If the
 * customer changes the cart and the store asks again, the new notification replaces the old one, so that the customer
 * doesn't pay for both.
 */
const noticeId = ({ merchantName, acsTransactionId }: PendingTransaction): string =>
  merchantName || acsTransactionId;

/** Time at which the newest push message of each store was sent, in milliseconds. The keys come from `noticeId`. */
const newestSentTimes = new Map<string, number>();

/**
 * Returns true if the store has sent a newer push message than the one about `purchase`. Push messages can arrive in the
 * wrong order, for example after the phone was offline. Also stores `sentTime` for the next call. `sentTime` is 0 if
 * the time is unknown, as on iPhones: the function then returns false.
 */
export function isReplaced(purchase: PendingTransaction, sentTime = 0): boolean {
  const store = noticeId(purchase);
  const newest = Math.max(sentTime, newestSentTimes.get(store) ?? 0);
  newestSentTimes.set(store, newest);
  return sentTime > 0 && sentTime < newest;
}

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
      // Stored in the notification, because Android may end the app before the customer taps the notification.
      earlierIds: idsBefore(acsTransactionId),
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
 * If `other` is another purchase at the store of the tapped notification, opens the approval sheet for the newer of the
 * two purchases and returns true. Otherwise, the customer could pay for an old cart while the store waits for another
 * amount. `earlierIds` contains the ids of the purchases that arrived before the tapped one.
 */
function openNewer(
  tapped: PendingTransaction,
  earlierIds: readonly string[],
  other?: PendingTransaction,
): boolean {
  if (!other || !isOtherPurchaseAtStore(tapped, other)) return false;
  const isNew = !earlierIds.includes(other.acsTransactionId);
  approvalChannel.emitEvent('open', isNew ? other : tapped);
  if (isNew) toast.show(`${other.merchantName} has sent a new request. Please check the amount.`, 'long');
  return true;
}

/**
 * Opens the approval sheet after a tap on a notification. `data` is the data of the notification. If `data` contains no
 * purchase, the sheet fetches the newest purchase from the backend.
 */
export async function openTapped(data?: Record<string, unknown>): Promise<void> {
  const tapped = data?.purchase ? readTransaction(data.purchase) : undefined;
  const earlierIds = stringsAt('earlierIds', data) ?? [];
  if (tapped && openNewer(tapped, earlierIds, duePurchase())) return;
  // If the sheet is already open, the tapped purchase must replace the other purchase at once. Otherwise, the customer
  // could approve the other purchase while this function waits for the backend.
  if (!tapped || isApprovalDue()) return approvalChannel.emitEvent('open', tapped);
  const request = holdApprovalRequest(tapped);
  const newest = await SwipeToPay.getPendingTransactions(true).catch(() => tapped);
  // The sheet has meanwhile opened for a new push message or for another tapped notification.
  if (!dropApprovalRequest(request)) return void openNewer(tapped, earlierIds, duePurchase());
  // Without a purchase, the event leads to a toast that no purchase needs approval.
  if (!openNewer(tapped, earlierIds, newest)) approvalChannel.emitEvent('open', newest && tapped);
}
