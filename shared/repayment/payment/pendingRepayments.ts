import { createPending, UNPAID_ENDS_AFTER } from '../../../core/requests/createPending';
import type { Pending } from '../../../core/requests/pendingItems';
import { onSessionEnd } from '../../../core/session/endSession';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { nameOfPayment, outcomeTexts } from './outcomeTexts';
import { refreshBill } from './refreshBill';
import { usePaymentSdk } from './usePaymentSdk';

interface PendingRepayment extends Pending {
  /** In rupees. */
  amount: number;
}

/** The company has said how a payment stands; `isLate` when it had to be asked again. */
export interface ConfirmedPayment {
  payment: Repayment;
  isLate: boolean;
}

/** How the SDK's pages have ended in this session: the company is told it with each question. */
const sdkEnds = new Map<string, { status: string | null; questions: number }>();
onSessionEnd(() => sdkEnds.clear());

/** Null where the SDK has said nothing. */
export function noteSdkStatus(id: string, status: string | null): void {
  sdkEnds.set(id, { status, questions: 0 });
}

/** Payments for the card that were made in this app, or could have been: bills, first payments, settlements, dues. */
export const pendingRepayments = createPending<PendingRepayment, ConfirmedPayment>({
  async ask({ id }) {
    if (usePaymentSdk.getState().stage === 'withSdk') throw new Error('The customer is still paying');
    const end = sdkEnds.get(id);
    const isLate = !end || end.questions++ > 0;
    return { payment: await JusPayHelper.confirm(id, end?.status ?? null), isLate };
  },
  judge({ payment: { state } }, _, age) {
    if (state === 'pending') return undefined;
    if (state === 'aborted') return age > UNPAID_ENDS_AFTER ? 'not made' : 'idle';
    return state === 'success' ? 'made' : 'not made';
  },
  name: ({ amount }) => nameOfPayment(amount),
  end({ payment: { state } }) {
    if (state === 'success') refreshBill();
    // Who gave up on it knows.
    return state === 'aborted' ? undefined : outcomeTexts[state];
  },
  keptAs: 'pendingRepayments',
});
