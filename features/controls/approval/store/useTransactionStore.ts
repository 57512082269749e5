/*
 * Keeps the purchase with the chosen tenure, and sends the customer's decision on it.
 * `authorizeTransaction` moves the sheet from the asking step to a loader and then to the result,
 * as long as no newer step has begun. `decided` lists the ids that have been answered; an id is
 * removed again when its request fails.
 */
import { createMethods } from '../../../../core/stores/storeHelpers';
import { notifications } from '../../../../platform/notifications';
import { toast } from '../../../../platform/toast';
import { type Approval, SwipeToPay } from '../service/SwipeToPay';
import { type ModalType, modalTypes, transactionState } from '../service/swipeToPayEnums';
import { noTransaction, type Transaction } from '../service/Transaction';
import type { SwipeToPayState } from './SwipeToPayState';
import { beginStep, isAsked, type Store, show } from './steps';

/** The steps that ask the customer something, and can be answered with "Cancel". */
const asking: readonly ModalType[] = [
  modalTypes.CONTROL_ACTIVATION,
  modalTypes.TRANSACTION_LIMIT,
  modalTypes.SWIPER,
];

/**
 * Adds the EMI plan only if the purchase is approved, a tenure is chosen and the purchase has EMI
 * details. In the other cases the bare decision is sent.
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

const authorizeTransaction = (store: Store) => async (result: boolean, seen: string) => {
  // Approving is possible only from the swipe step, refusing from each step in `asking`. Otherwise
  // the call ends here without a request.
  if (!isAsked(store, seen, ...(result ? [modalTypes.SWIPER] : asking))) return;

  // Starting a step makes earlier ones outdated. `isNewest` tells after the request whether this
  // one still owns the sheet.
  const isNewest = beginStep();
  const approval = approvalOf(store.get(), result);
  // Read before the request, because `transactionData` may describe another purchase by the time
  // the toast needs the name.
  const { merchantName } = store.get().transactionData;
  // Listed before the request starts, so the id is present during the whole wait.
  store.set(({ decided }) => ({ decided: [...decided, seen] }));
  const title = `${result ? 'Approving' : 'Cancelling'} your transaction..`;
  show(store, modalTypes.LOADER, { title, isFinal: true });
  try {
    await SwipeToPay.authorizeTransaction(approval);
    // The one that brought the customer here.
    notifications.cancel(seen).catch(() => {});
    const status = result ? transactionState.APPROVED : transactionState.CANCELLED;
    // If a newer step has begun, a successful result is dropped silently.
    if (isNewest()) show(store, modalTypes.TRANSACTION_STATUS, { status });
  } catch {
    // Takes out just this id, so decisions on other purchases stay listed.
    store.set(({ decided }) => ({ decided: decided.filter((id) => id !== seen) }));
    if (isNewest()) show(store, modalTypes.TRANSACTION_STATUS, { status: transactionState.DECLINED });
    // Another purchase has the sheet; the customer takes this one for settled.
    else if (store.get().isVisible) toast.show(`Verification Failed! ${merchantName}`.trim(), 'long');
  }
};

/**
 * Merges the changes, so the remaining fields of the purchase are kept.
 */
const stateChangeTransaction =
  ({ set }: Store) =>
  (changes: Partial<Transaction>) =>
    set(({ transactionData }) => ({ transactionData: { ...transactionData, ...changes } }));

const stateChangeTenureSelected =
  ({ set }: Store) =>
  (tenureSelected: number) =>
    set(() => ({ tenureSelected }));

/** The slice that holds the purchase and sends the decision. */
export const useTransactionStore = (store: Store) => ({
  transactionData: noTransaction(),
  tenureSelected: undefined,
  decided: [],
  ...createMethods(store, { stateChangeTransaction, stateChangeTenureSelected, authorizeTransaction }),
});
