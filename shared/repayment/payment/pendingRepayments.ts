import { createStatusPoller, UNPAID_ENDS_AFTER } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { onSessionEnd } from '../../../core/session/endSession';
import { refetchBill } from '../../cardBill/refetchBill';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { nameOfPayment, outcomeTexts } from './outcomeTexts';
import { usePaymentSdk } from './usePaymentSdk';

export interface PendingRepayment extends Pending {
  amount: number;
}

/** Payment with its status from the backend. `isLate` is true if the backend didn't return the result at once. */
export interface ConfirmedPayment {
  payment: Repayment;
  isLate: boolean;
}

interface SdkEnd {
  status: string | null;
  wasOpen?: boolean;
  onPaid?: () => void;
}

/** Results that the SDK has returned in this session, by payment id. They are sent with each status request. */
const sdkEnds = new Map<string, SdkEnd>();
onSessionEnd(() => sdkEnds.clear());

/** Number of payments whose money has arrived in this session. */
let arrivals = 0;
export const countArrivals = (): number => arrivals;

/**
 * Stores the status that the SDK has returned for a payment. `status` is null if the SDK has returned none. `onPaid` is
 * called when the money has arrived.
 */
export function noteSdkStatus(id: string, status: string | null, onPaid?: () => void): void {
  sdkEnds.set(id, { status, onPaid });
}

/** Calls the payment's `onPaid`, but only the first time. Call this function when the money has arrived. */
export function callOnPaid(id: string): void {
  const end = sdkEnds.get(id);
  const onPaid = end?.onPaid;
  if (end) end.onPaid = undefined;
  onPaid?.();
}

/** Polls the status of pending repayments: payments for the card's bill, for a settlement or for an EMI conversion. */
export const pendingRepayments = createStatusPoller<PendingRepayment, ConfirmedPayment>({
  async fetchStatus({ id }) {
    if (usePaymentSdk.getState().stage === 'withSdk') throw new Error('The customer is still paying');
    const end = sdkEnds.get(id);
    const payment = await JusPayHelper.confirm(id, end?.status ?? null);
    const isLate = !end || end.wasOpen === true;
    if (end && payment.state === 'pending') end.wasOpen = true;
    return { payment, isLate };
  },
  outcomeOf({ payment: { state } }, _, age) {
    if (state === 'pending') return undefined;
    if (state === 'aborted') return age > UNPAID_ENDS_AFTER ? 'not made' : 'idle';
    return state === 'success' ? 'made' : 'not made';
  },
  name: ({ amount }) => nameOfPayment(amount),
  onSettled({ payment: { state } }, { id }) {
    // Shows no toast, because the customer has cancelled the payment.
    if (state === 'aborted') return undefined;
    refetchBill();
    if (state === 'success') {
      arrivals++;
      callOnPaid(id);
    }
    return outcomeTexts[state];
  },
  keptAs: 'pendingRepayments',
});

/**
 * Returns true if the payment was made on this phone. Only works for payments of this session, and for earlier payments
 * that are still pending.
 */
export const isOwnPayment = (id: string): boolean => sdkEnds.has(id) || pendingRepayments.has(id);
