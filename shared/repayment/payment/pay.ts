import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { confirmPayment } from './confirmPayment';
import { followOpenPayment } from './followOpenPayment';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { markBillPaid } from './markBillPaid';
import { usePaymentSdk } from './usePaymentSdk';

export interface PaymentOrder {
  /** What somebody typed stays a text. */
  amount: number | string;
  /** What the payment is for; an ordinary one where nothing is said. */
  repaymentType?: string | null;
  /** What the customer reads who gives up on the SDK's pages. */
  cancelledText?: string;
  /** The SDK's results after which a payment that is still pending is asked for again. */
  awaited?: readonly string[];
}

/** The company has said what became of a payment; `isLate` when it had to be asked again. */
export interface SettledPayment {
  payment: Repayment;
  isLate: boolean;
}

/** On the SDK's pages, or on its way to them. */
const cancelled: readonly unknown[] = ['user_aborted', 'backpressed'];

/**
 * One payment, from the press to the company's word. Without that word the customer has read what is known: that
 * nothing was paid (undefined), or that nobody can say yet ("open").
 */
export async function pay(order: PaymentOrder): Promise<SettledPayment | 'open' | undefined> {
  const { amount, repaymentType, cancelledText = 'Repayment Cancelled', awaited } = order;
  if (!(Number(amount) > 0)) return undefined;
  let txnId = '';
  return usePaymentSdk.getState().run({
    start: JusPayHelper.initiate,
    async prepare() {
      const prepared = await JusPayHelper.process(amount, repaymentType);
      txnId = prepared.txnId;
      return prepared.sdkPayload;
    },
    async follow(status): Promise<SettledPayment | 'open' | undefined> {
      if (status === 'user_aborted') toast.show(cancelledText, 'long');
      const { payment, isLate } = await confirmPayment(txnId, status, awaited);
      if (payment?.state !== 'failed') markBillPaid();
      if (payment ? payment.state === 'pending' : !cancelled.includes(status)) followOpenPayment(txnId);
      if (payment && (isLate ? payment.state !== 'pending' : payment.state !== 'aborted'))
        return { payment, isLate };

      const isKnownToBeNone = payment?.state === 'aborted' || (!payment && cancelled.includes(status));
      if (isKnownToBeNone || useSessionExpiry.getState().isExpired) return undefined;
      toast.show(
        `We will ${payment ? 'notify about your payment' : 'update your payment status'} soon`,
        'long',
      );
      return 'open';
    },
  });
}
