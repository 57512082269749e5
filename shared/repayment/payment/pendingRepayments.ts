import { createStatusPoller, UNPAID_ENDS_AFTER } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { onSessionEnd } from '../../../core/session/endSession';
import { refetchBill } from '../../cardBill/refetchBill';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { nameOfPayment, outcomeTexts } from './outcomeTexts';
import { usePaymentSdk } from './usePaymentSdk';

export interface PendingRepayment extends Pending {
  /** In rupees. */
  amount: number;
}

/** The backend has said how a payment stands; `isLate` when it had to be asked again. */
export interface ConfirmedPayment {
  payment: Repayment;
  isLate: boolean;
}

interface SdkEnd {
  status: string | null;
  wasOpen?: boolean;
  onPaid?: () => void;
}

/** How the SDK's pages have ended in this session: the backend is told it with each question. */
const sdkEnds = new Map<string, SdkEnd>();
onSessionEnd(() => sdkEnds.clear());

/** Of how many payments the app has said that they have come in. */
let arrivals = 0;
export const countArrivals = (): number => arrivals;

/** Null where the SDK has said nothing. `onPaid` is called once the payment has arrived. */
export function noteSdkStatus(id: string, status: string | null, onPaid?: () => void): void {
  sdkEnds.set(id, { status, onPaid });
}

/** Calls the `onPaid` of a payment that has arrived, once. */
export function callOnPaid(id: string): void {
  const end = sdkEnds.get(id);
  const onPaid = end?.onPaid;
  if (end) end.onPaid = undefined;
  onPaid?.();
}

/** Payments for the card that were made in this app, or could have been: bills, first payments, settlements, dues. */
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
    // A customer who gave up on it knows.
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

/** Whether this phone has made it: in this session, or before it while no bank has confirmed it. */
export const isOwnPayment = (id: string): boolean => sdkEnds.has(id) || pendingRepayments.has(id);
