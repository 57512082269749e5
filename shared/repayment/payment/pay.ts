import { serverTime } from '../../../core/helpers/serverTime';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { pause } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import type { AnyBill } from '../../cardBill/lastBill';
import { knownBills, refetchBill } from '../../cardBill/refetchBill';
import { mayPay, type PayAgainQuestion } from '../../payOnce/mayPay';
import { fetchPaidElsewhere } from './fetchPaidElsewhere';
import { isBillLower } from './isBillLower';
import { JusPayHelper } from './JusPayHelper';
import {
  type ConfirmedPayment,
  countArrivals,
  noteSdkStatus,
  type PendingRepayment,
  pendingRepayments,
} from './pendingRepayments';
import { usePaymentSdk, type Visit } from './usePaymentSdk';

export interface PaymentOrder extends Pick<Visit<unknown>, 'startFailure'> {
  /** Amount in rupees. A string if the customer has typed it. */
  amount: number | string;
  /** Payment type that is sent to the backend. By default, an ordinary bill payment. */
  repaymentType?: string | null;
  /**
   * Bill that the page shows. The payment isn't made if the bill has become lower since then. Without `bill`, compares
   * with all cached versions of the bill, because it's unknown which one the customer has seen.
   */
  bill?: AnyBill;
  /** Text of the toast that appears if the customer cancels the payment in the SDK. */
  cancelledText?: string;
  /**
   * Returns true if the amount due has become lower since the page has loaded it. The payment then isn't made. Without
   * this function, `pay` checks if the card's bill has become lower.
   */
  isLower?: () => Promise<boolean>;
  /**
   * Called when the payment was successful, for example to convert a purchase to EMIs. Also called if the customer has
   * left the page meanwhile, but not after a restart of the app.
   */
  onPaid?: () => void;
}

interface Payer {
  isFocused: () => boolean;
  /** Asks the customer to confirm that they want to pay again. `null` hides the question. */
  show: (question: PayAgainQuestion | null) => void;
}

/**
 * Maximum delay of a payment while the bill is refetched, in milliseconds. After that, the payment starts without
 * checking whether the bill has become lower.
 */
const BILL_TIMEOUT_MS = 1000;

/**
 * Fetches the result of a payment after the customer has returned from the payment SDK. The SDK's own status isn't
 * reliable, so only the backend's response counts.
 */
async function confirm(
  txnId: string,
  sdkStatus: string | null,
  cancelledText: string,
  isFocused: () => boolean,
): Promise<ConfirmedPayment | 'open' | undefined> {
  // `follow` only rejects if the session has expired. The customer then sees the dialog for expired sessions.
  const confirmed = await pendingRepayments.follow(txnId, isFocused).catch(() => null);
  if (confirmed === null) return undefined;
  const state = confirmed?.payment.state;
  if (state === 'success' || state === 'failed') return confirmed;
  if (state === 'aborted') {
    if (sdkStatus === 'user_aborted') toast.show(cancelledText, 'long');
    return undefined;
  }
  refetchBill();
  toast.show(
    `We will ${state ? 'notify you about your payment' : 'update your payment status'} soon`,
    'long',
  );
  return 'open';
}

/**
 * Makes a bill payment and returns its result. Returns undefined if nothing was paid, and "open" if the result isn't
 * known yet. In both cases, the customer has already seen a message. If the customer has left the page, a toast shows
 * the result.
 */
export async function pay(
  {
    amount,
    repaymentType,
    bill,
    cancelledText = 'Repayment Cancelled',
    isLower,
    startFailure,
    onPaid,
  }: PaymentOrder,
  { isFocused, show }: Payer,
): Promise<ConfirmedPayment | 'open' | undefined> {
  const sum = Number(amount);
  if (!(sum > 0)) return undefined;
  // Stores the current bill and the number of received payments, to notice if an earlier payment arrives while this
  // payment is being prepared.
  const arrivals = countArrivals();
  const shown = bill ? [bill] : knownBills();
  let txnId = '';
  let hasOpened = false;
  const end = await usePaymentSdk.getState().run({
    start: JusPayHelper.initiate,
    startFailure,
    goesOn() {
      // Asks for confirmation if an earlier payment is pending. For a repayment offer, also asks if the same amount was
      // already paid, because the offer may still show that amount.
      const isSame: IsSame<PendingRepayment> = (item, is) =>
        is === 'open' || (Boolean(repaymentType) && item.amount === sum);
      return mayPay(pendingRepayments, isSame, show, fetchPaidElsewhere);
    },
    async prepare() {
      // Checks if an earlier payment has lowered the bill. This check comes after the customer has confirmed, because
      // the backend may need some time to add the earlier payment to the bill.
      const lower = isLower?.() ?? isBillLower(shown);
      const preparing = JusPayHelper.process(amount, repaymentType);
      const isLate = preparing.then(() => pause(BILL_TIMEOUT_MS)).then(() => false);
      const [prepared, isStopped] = await Promise.all([preparing, Promise.race([lower, isLate])]);
      if (isStopped) {
        // If an earlier payment was confirmed while this payment was being prepared, the customer has already seen a
        // toast about the earlier payment. A second toast isn't needed then.
        if (isFocused() && countArrivals() === arrivals)
          toast.show(
            'Your bill is now lower, so this payment was not made. Please check the new amount.',
            'long',
          );
        return undefined;
      }
      txnId = prepared.txnId;
      await pendingRepayments.add({ id: txnId, since: serverTime(), amount: sum });
      return prepared.sdkPayload;
    },
    follow(status) {
      hasOpened = true;
      noteSdkStatus(txnId, status, onPaid);
      return confirm(txnId, status, cancelledText, isFocused);
    },
  });
  if (txnId && !hasOpened) pendingRepayments.drop(txnId);
  return end;
}
