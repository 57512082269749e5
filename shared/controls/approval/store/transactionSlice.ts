import { statusOf } from '../../../../core/errors/tellFailure';
import { makeChange } from '../../../../core/requests/makeChange';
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
 * What became of a decision. STILL_WAITS: it never arrived; GONE: some decision has, and nobody says which; EXPIRED: the
 * company wants to know first who it is.
 */
type Ending = TransactionState | 'STILL_WAITS' | 'GONE' | 'EXPIRED';
const settled: readonly Ending[] = ['APPROVED', 'CANCELLED', 'GONE'];

/** Whether the company waits for the customer's word on the purchase. */
async function isWaitingFor(tranId: string): Promise<boolean> {
  const newest = await SwipeToPay.getPendingTransactions(true);
  if (newest && newest.acsTransactionId !== tranId) throw new Error('A newer purchase hides it');
  return newest !== undefined;
}

/**
 * Tells the company. A refusal alone is no proof that nothing was paid: phones and browsers repeat a request by
 * themselves when a connection breaks, and the second one is refused because the first has arrived. So the purchase has
 * failed only where it still waits.
 */
async function decide(approval: Approval, onDoubt: () => void): Promise<Ending> {
  const ask = () => {
    onDoubt();
    return isWaitingFor(approval.tranId);
  };
  const outcome = await makeChange(() => SwipeToPay.authorizeTransaction(approval), ask);
  if (outcome.is === 'made') return approval.result ? 'APPROVED' : 'CANCELLED';
  const isRefused = outcome.is === 'refused';
  if (isRefused && statusOf(outcome.error) === 401) return 'EXPIRED';
  const isWaiting = isRefused ? await ask().catch(() => undefined) : outcome.holds;
  if (isWaiting) return isRefused ? 'DECLINED' : 'STILL_WAITS';
  return isWaiting === false ? 'GONE' : 'UNKNOWN';
}

/** Another purchase has the sheet; the customer takes this one for settled. */
function tellBeside(ending: Ending, merchantName: string): void {
  if (ending === 'APPROVED' || ending === 'CANCELLED') return;
  const text = ending === 'DECLINED' ? 'Verification Failed!' : 'Please check your transactions:';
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

  stateChangeTransaction: (changes) =>
    store.set(({ transactionData }) => ({ transactionData: { ...transactionData, ...changes } })),
  stateChangeTenureSelected: (tenureSelected) => store.set(() => ({ tenureSelected })),

  async authorizeTransaction(result, seen) {
    if (!isAsked(store, seen, ...(result ? [modalTypes.SWIPER] : asking))) return;

    const isNewest = beginStep();
    const { modalType, transactionData } = store.get();
    const wait = (title: string) => show(store, modalTypes.LOADER, { title, isFinal: true });
    store.set(({ decided }) => ({ decided: [...decided, seen] }));
    wait(`${result ? 'Approving' : 'Cancelling'} your transaction..`);

    const ending = await decide(approvalOf(store.get(), result), () => {
      if (isNewest()) wait('Checking your transaction..');
    });
    // The one that brought the customer here.
    if (settled.includes(ending)) notifications.cancel(seen).catch(() => {});
    else store.set(({ decided }) => ({ decided: decided.filter((id) => id !== seen) }));

    if (!isNewest()) {
      if (store.get().isVisible) tellBeside(ending, transactionData.merchantName);
    } else if (ending === 'EXPIRED') show(store, modalTypes.AUTH);
    else if (ending === 'STILL_WAITS') {
      toast.show('Your answer didn’t reach us. Please answer again.', 'long');
      show(store, modalType);
    } else show(store, modalTypes.TRANSACTION_STATUS, { status: ending === 'GONE' ? 'UNKNOWN' : ending });
  },
});
