import { toast } from '../../../platform/toast';
import { getMoney } from '../../../ui/money/getMoney';
import { JusPayHelper } from './JusPayHelper';
import { type ConfirmedPayment, noteSdkStatus, pendingRepayments } from './pendingRepayments';
import { refreshBill } from './refreshBill';
import { usePaymentSdk } from './usePaymentSdk';

export interface PaymentOrder {
  /** What somebody typed stays a text. */
  amount: number | string;
  /** What the payment is for; an ordinary one where nothing is said. */
  repaymentType?: string | null;
  /** What the customer reads who gives up on the SDK's pages. */
  cancelledText?: string;
}

/** The page that pays. */
interface Payer {
  isFocused: () => boolean;
  askBefore: typeof pendingRepayments.check;
}

export interface SettledPayment extends ConfirmedPayment {
  /** The payment was made before: what was asked for now wasn't sent. */
  isEarlier?: boolean;
}

/** The SDK's pages are closed. None of its words proves that something was paid, or that nothing was. */
async function confirm(
  txnId: string,
  sdkStatus: string | null,
  cancelledText: string,
  isFocused: () => boolean,
): Promise<SettledPayment | 'open' | undefined> {
  noteSdkStatus(txnId, sdkStatus);
  // Following rejects for an expired session alone, of which the customer knows.
  const confirmed = await pendingRepayments.follow(txnId, isFocused).catch(() => null);
  if (confirmed === null) return undefined;
  const state = confirmed?.payment.state;
  if (state === 'success' || state === 'failed') return confirmed;
  if (state === 'aborted') {
    if (sdkStatus === 'user_aborted') toast.show(cancelledText, 'long');
    return undefined;
  }
  refreshBill();
  toast.show(`We will ${state ? 'notify about your payment' : 'update your payment status'} soon`, 'long');
  return 'open';
}

/**
 * One payment, from the press to the company's word. Without that word the customer has read what is known: that
 * nothing was paid (undefined), or that nobody can say yet ("open"). Who has gone elsewhere reads the end there.
 */
export async function pay(
  { amount, repaymentType, cancelledText = 'Repayment Cancelled' }: PaymentOrder,
  { isFocused, askBefore }: Payer,
): Promise<SettledPayment | 'open' | undefined> {
  if (!(Number(amount) > 0)) return undefined;
  let earlier: Awaited<ReturnType<typeof askBefore>>;
  let txnId = '';
  let hasOpened = false;
  const end = await usePaymentSdk.getState().run({
    start: JusPayHelper.initiate,
    async prepare() {
      // Whatever that was for, it lowers the same debt.
      earlier = await askBefore(() => true);
      if (earlier) return undefined;
      const prepared = await JusPayHelper.process(amount, repaymentType);
      txnId = prepared.txnId;
      await pendingRepayments.add({ id: txnId, since: Date.now(), amount: Number(amount) });
      return prepared.sdkPayload;
    },
    follow(status) {
      hasOpened = true;
      return confirm(txnId, status, cancelledText, isFocused);
    },
  });
  if (txnId && !hasOpened) pendingRepayments.drop(txnId);
  if (!earlier) return end;

  const { item } = earlier;
  if (earlier.is === 'made') {
    // That may have been another amount.
    toast.show(`${getMoney(item.amount)} for your card: paid already. Nothing more was charged.`, 'long');
    return { ...earlier.state, isEarlier: true };
  }
  // The customer waits for it.
  pendingRepayments.follow(item.id).catch(() => {});
  return 'open';
}
