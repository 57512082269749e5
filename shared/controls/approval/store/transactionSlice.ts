import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { serverTime } from '../../../../core/helpers/serverTime';
import { sendOnce } from '../../../../core/requests/sendOnce';
import { pause, timeSince } from '../../../../core/requests/timing';
import { toast } from '../../../../platform/toast';
import { removeNotice } from '../service/purchaseNotices';
import { type Approval, SwipeToPay } from '../service/SwipeToPay';
import { type ModalType, modalTypes, type TransactionState } from '../service/swipeToPayEnums';
import { noTransaction } from '../service/Transaction';
import type { ApprovalActions, SwipeToPayState, TransactionSlice } from './SwipeToPayState';
import { beginStep, isAsked, restart, type Store, show, withOwnExpiry } from './steps';
import {
  keepChanges,
  MAX_WAIT_MS,
  restoreChanges,
  showUndone,
  type Undone,
  undoChanges,
} from './undoChanges';

/** Steps of the approval sheet in which the customer can cancel the purchase. */
const asking: readonly ModalType[] = [
  modalTypes.CONTROL_ACTIVATION,
  modalTypes.TRANSACTION_LIMIT,
  modalTypes.SWIPER,
];

function approvalOf({ transactionData, tenureSelected }: SwipeToPayState, result: boolean): Approval {
  const { acsTransactionId, emiDetails } = transactionData;
  const approval: Approval = { tranId: acsTransactionId, result, authMode: 'SWIPE2PAY' };
  if (!result || !tenureSelected || !emiDetails) return approval;
  const plan = emiDetails.instlDetails.find(({ tenure }) => tenure === tenureSelected);
  const emiPlanDetails = {
    plan_id: emiDetails.planId,
    tenure: tenureSelected,
    instalment_amount: plan?.instalmentAmount,
  };
  return { ...approval, emiPlanDetails };
}

/**
 * Result of sending the decision of the customer. STILL_WAITS: the backend hasn't received the decision. GONE: the
 * purchase no longer needs a decision, but its result is unknown. EXPIRED: the session has expired.
 */
type Ending = TransactionState | 'STILL_WAITS' | 'GONE' | 'EXPIRED';
const settled: readonly Ending[] = ['APPROVED', 'CANCELLED', 'GONE'];

/**
 * If the backend hasn't received the customer's decision after this time in milliseconds, the customer can decide
 * again. The time is short, because stores don't wait long for a payment.
 */
const DELIVERY_TIMEOUT_MS = 5000;

/** Returns true if the backend hasn't received a decision on the purchase yet. */
async function isWaitingFor(tranId: string): Promise<boolean> {
  const newest = await withOwnExpiry(SwipeToPay.getPendingTransactions(true));
  if (newest && newest.acsTransactionId !== tranId)
    throw new Error('Another purchase is waiting for approval');
  return newest !== undefined;
}

const purchaseAt = (merchantName: string): string =>
  merchantName ? `your purchase at ${merchantName}` : 'your purchase';
const checkText = (merchantName: string): string =>
  `Please check your transactions to see if ${purchaseAt(merchantName)} went through`;

/**
 * Sends the customer's decision on a purchase to the backend. If the request fails, checks whether the backend still
 * waits for a decision, because the decision may have arrived anyway.
 */
async function decide(approval: Approval, merchantName: string, onDoubt: () => void): Promise<Ending> {
  const { tranId, result } = approval;
  let firstAsked: number | undefined;
  const check = checkText(merchantName);
  const sent = await sendOnce<Ending>({
    id: `purchase ${tranId}`,
    async send() {
      await SwipeToPay.authorizeTransaction(approval);
      return result ? 'APPROVED' : 'CANCELLED';
    },
    async find() {
      onDoubt();
      if (!(await isWaitingFor(tranId))) return 'GONE';
      firstAsked ??= serverTime();
      return timeSince(firstAsked) > DELIVERY_TIMEOUT_MS ? 'STILL_WAITS' : undefined;
    },
    texts: { made: check, notMade: check },
  });
  // `sendOnce` can return the result of an earlier decision instead of sending the current one. "STILL_WAITS" means
  // that the earlier decision never reached the backend, so the current decision must still be sent.
  if (sent.is === 'made' && sent.isEarlier && sent.made === 'STILL_WAITS')
    return decide(approval, merchantName, onDoubt);
  if (sent.is === 'made') return sent.made;
  if (sent.is === 'unknown') return 'UNKNOWN';
  return isSessionExpired(sent.error) ? 'EXPIRED' : 'DECLINED';
}

/**
 * Tells the customer in a toast if the decision on a purchase may have failed. Used if the approval sheet already shows
 * the next purchase.
 */
function showDoubtInToast(ending: Ending, merchantName: string): void {
  if (ending === 'APPROVED' || ending === 'CANCELLED') return;
  const text =
    ending === 'DECLINED' ? `We couldn’t verify ${purchaseAt(merchantName)}` : checkText(merchantName);
  toast.show(text, 'long');
}

type Actions = Pick<
  ApprovalActions,
  'stateChangeTransaction' | 'stateChangeTenureSelected' | 'authorizeTransaction'
>;

/**
 * Part of the store behind the approval sheet. Contains the purchase that the customer must approve, and sends the
 * customer's decision to the backend.
 */
export const transactionSlice = (store: Store): TransactionSlice & Actions => ({
  transactionData: noTransaction(),
  tenureSelected: undefined,
  decided: [],

  stateChangeTransaction: (changes) =>
    store.set(({ transactionData }) => ({ transactionData: { ...transactionData, ...changes } })),
  stateChangeTenureSelected: (tenureSelected) => store.set(() => ({ tenureSelected })),

  async authorizeTransaction(result, seen) {
    if (!isAsked(store, seen, ...(result ? [modalTypes.SWIPER] : asking))) return;

    const isNewest = beginStep();
    const { modalType, transactionData, unlocked, switchedOn } = store.get();
    const wait = (title: string) => show(store, modalTypes.LOADER, { title, isFinal: true });
    store.set(({ decided }) => ({ decided: [...decided, seen] }));
    wait(`${result ? 'Approving' : 'Cancelling'} your transaction..`);

    if (result) keepChanges(store);
    const undoing: Promise<Undone> = result ? Promise.resolve({}) : undoChanges(store);
    const ending = await decide(approvalOf(store.get(), result), transactionData.merchantName, () => {
      // Called if the response was lost and the app must check whether the backend has received the decision. Changes
      // the text of the loader, unless the sheet already shows that the result is unknown.
      if (isNewest() && store.get().modalType === modalTypes.LOADER) wait('Checking your transaction..');
    });
    // Undefined if undoing the changes takes longer than `MAX_WAIT_MS`.
    const undone = await Promise.race([undoing, pause(MAX_WAIT_MS)]);
    if (ending === 'EXPIRED' || ending === 'STILL_WAITS')
      restoreChanges(store, { unlocked, switchedOn }, undone ?? {});
    if (settled.includes(ending)) removeNotice(transactionData, store.get().transactionData).catch(() => {});
    else store.set(({ decided }) => ({ decided: decided.filter((id) => id !== seen) }));

    if (!isNewest()) {
      if (store.get().isVisible) showDoubtInToast(ending, transactionData.merchantName);
      undoing.then(showUndone);
    } else if (ending === 'EXPIRED') show(store, modalTypes.AUTH);
    else if (ending === 'STILL_WAITS') {
      toast.show('We didn’t get your reply. Please approve or cancel the purchase again.', 'long');
      if (!result && (unlocked || switchedOn.length > 0)) restart(store);
      else show(store, modalType);
    } else {
      const status = ending === 'GONE' ? 'UNKNOWN' : ending;
      show(store, modalTypes.TRANSACTION_STATUS, { status, ...undone });
      if (undone) return;
      undoing.then((late) => {
        if (isNewest()) show(store, modalTypes.TRANSACTION_STATUS, { status, ...late });
        // The customer may already have closed the sheet.
        showUndone(late);
      });
    }
  },
});
