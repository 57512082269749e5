/*
 * Keeps the purchase and sends the customer's approval or refusal of it. `authorizeTransaction`
 * shows a loader, waits for `makeChange`, and lets `endingOf` turn the outcome into the next step.
 * Two lists of purchase ids support this: `decided` for answers that are under way or settled, and
 * `unsettled` for those whose outcome was unknown at least once. If another step has begun
 * meanwhile, the sheet is left alone and at most a toast appears.
 */
import { statusOf } from '../../../../core/errors/tellFailure';
import { makeChange, type Outcome } from '../../../../core/requests/makeChange';
import { notifications } from '../../../../platform/notifications';
import { toast } from '../../../../platform/toast';
import { type Approval, SwipeToPay } from '../service/SwipeToPay';
import { type ModalType, modalTypes, type TransactionState } from '../service/swipeToPayEnums';
import { noTransaction } from '../service/Transaction';
import type { ApprovalActions, SwipeToPayState, TransactionSlice } from './SwipeToPayState';
import { beginStep, isAsked, type Store, show } from './steps';

/** The steps that ask the customer something, and can be answered with "Cancel". */
const asking: readonly ModalType[] = [
  modalTypes.CONTROL_ACTIVATION,
  modalTypes.TRANSACTION_LIMIT,
  modalTypes.SWIPER,
];

/**
 * Builds the request body. The plan is added only to an approval for which a tenure was chosen and
 * the purchase has EMI details; a refusal never carries one.
 */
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

/** What became of a decision. STILL_WAITS: the company never got it; EXPIRED: nor did it take it without a sign-in. */
type Ending = TransactionState | 'STILL_WAITS' | 'EXPIRED';

/** `isRepeated`: an earlier decision on the purchase may have arrived, so a refusal can mean that it did. */
function endingOf(outcome: Outcome<unknown, boolean>, result: boolean, isRepeated: boolean): Ending {
  if (outcome.is === 'made') return result ? 'APPROVED' : 'CANCELLED';
  // `holds` is the answer of the check in `authorizeTransaction`: true means that the purchase is
  // still pending, so the customer can be asked again. If it is no longer pending, that doesn't
  // say how it ended.
  if (outcome.is === 'unknown') return outcome.holds ? 'STILL_WAITS' : 'UNKNOWN';
  if (statusOf(outcome.error) === 401) return 'EXPIRED';
  // Example: the first answer ends as unknown, so its id goes into `unsettled`. If the second
  // answer is refused, the first may have counted, and the customer sees UNKNOWN instead of
  // DECLINED.
  return isRepeated ? 'UNKNOWN' : 'DECLINED';
}

/** Another purchase has the sheet; the customer takes this one for settled. */
function tellBeside(ending: Ending, merchantName: string): void {
  if (ending === 'APPROVED' || ending === 'CANCELLED') return;
  const isOpen = ending === 'UNKNOWN' || ending === 'STILL_WAITS';
  const text = isOpen ? 'Please check your transactions:' : 'Verification Failed!';
  toast.show(`${text} ${merchantName || 'your purchase'}`, 'long');
}

type Actions = Pick<
  ApprovalActions,
  'stateChangeTransaction' | 'stateChangeTenureSelected' | 'authorizeTransaction'
>;

/** The purchase in hand, and the customer's decision on it. */
export const transactionSlice = (store: Store): TransactionSlice & Actions => ({
  transactionData: noTransaction(),
  tenureSelected: undefined,
  decided: [],
  unsettled: [],

  // Merges into the current purchase, so fields that aren't in `changes` keep their values.
  stateChangeTransaction: (changes) =>
    store.set(({ transactionData }) => ({ transactionData: { ...transactionData, ...changes } })),
  stateChangeTenureSelected: (tenureSelected) => store.set(() => ({ tenureSelected })),

  async authorizeTransaction(result, seen) {
    // An approval counts only from the swipe step, a refusal from each of the asking steps. `seen`
    // ties the answer to the purchase that was on screen.
    if (!isAsked(store, seen, ...(result ? [modalTypes.SWIPER] : asking))) return;

    const isNewest = beginStep();
    // Taken before the loader replaces `modalType`, because STILL_WAITS has to return to the step
    // that was open. `transactionData` may also belong to another purchase once the request is
    // over.
    const { modalType, transactionData, unsettled } = store.get();
    const approval = approvalOf(store.get(), result);
    const wait = (title: string) => show(store, modalTypes.LOADER, { title, isFinal: true });
    // Marked before the request starts, so the id is already listed while the answer is under way.
    store.set(({ decided }) => ({ decided: [...decided, seen] }));
    wait(`${result ? 'Approving' : 'Cancelling'} your transaction..`);

    const outcome = await makeChange(
      () => SwipeToPay.authorizeTransaction(approval),
      async () => {
        if (isNewest()) wait('Checking your transaction..');
        // True if the purchase waiting now is this one. With nothing pending, the comparison gives
        // false.
        return (await SwipeToPay.getPendingTransactions(true))?.acsTransactionId === seen;
      },
    );
    const ending = endingOf(outcome, result, unsettled.includes(seen));
    // Compares with `false` explicitly, so that a check without a result doesn't count as settled.
    // Otherwise the id leaves `decided` again below, and the notification stays.
    const isSettled = outcome.is === 'made' || (outcome.is === 'unknown' && outcome.holds === false);
    // The one that brought the customer here.
    if (isSettled) notifications.cancel(seen).catch(() => {});
    else store.set(({ decided }) => ({ decided: decided.filter((id) => id !== seen) }));
    // Remembered for the next attempt, where `endingOf` reads a refusal differently for an id in
    // this list.
    if (outcome.is === 'unknown') store.set(() => ({ unsettled: [...unsettled, seen] }));

    // When a newer step has taken over, this result must not replace it. The toast is skipped too
    // if the sheet is closed.
    if (!isNewest()) {
      if (store.get().isVisible) tellBeside(ending, transactionData.merchantName);
    } else if (ending === 'EXPIRED') show(store, modalTypes.AUTH);
    else if (ending === 'STILL_WAITS') {
      toast.show('Your answer didn’t reach us. Please answer again.', 'long');
      show(store, modalType);
    } else show(store, modalTypes.TRANSACTION_STATUS, { status: ending });
  },
});
