import { serverTime } from '../../../core/helpers/serverTime';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { pause } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import { refetchBill } from '../../cardBill/refetchBill';
import { mayPay, type PayAgainQuestion } from '../../payOnce/mayPay';
import { fetchPaidElsewhere } from './fetchPaidElsewhere';
import { isBillLower, knownBills } from './isBillLower';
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
  /** What somebody typed stays a text. */
  amount: number | string;
  /** What the payment is for; an ordinary one where nothing is said. */
  repaymentType?: string | null;
  /** What the customer reads who gives up on the SDK's pages. */
  cancelledText?: string;
  /** Whether less is owed by now than the page has shown, which it then shows. The card's bill says so unless given. */
  isLower?: () => Promise<boolean>;
  /**
   * What the payment is for, such as a conversion to EMIs. It is called once the money has arrived, even if the customer
   * has left the page or has cancelled the payment, but not after the app was closed.
   */
  onPaid?: () => void;
}

/** The page that pays. */
interface Payer {
  isFocused: () => boolean;
  /** Puts a question before the customer, or takes it away. */
  show: (question: PayAgainQuestion | null) => void;
}

/** In milliseconds, once a payment is prepared: it then waits for nothing else any longer. */
const BILL_TIMEOUT_MS = 1000;

/** The SDK's pages are closed. None of its words proves that something was paid, or that nothing was. */
async function confirm(
  txnId: string,
  sdkStatus: string | null,
  cancelledText: string,
  isFocused: () => boolean,
): Promise<ConfirmedPayment | 'open' | undefined> {
  // Following rejects for an expired session alone, of which the customer knows.
  const confirmed = await pendingRepayments.follow(txnId, isFocused).catch(() => null);
  if (confirmed === null) return undefined;
  const state = confirmed?.payment.state;
  if (state === 'success' || state === 'failed') return confirmed;
  if (state === 'aborted') {
    if (sdkStatus === 'user_aborted') toast.show(cancelledText, 'long');
    return undefined;
  }
  refetchBill();
  toast.show(`We will ${state ? 'notify about your payment' : 'update your payment status'} soon`, 'long');
  return 'open';
}

/**
 * One payment, from the press to the backend's word. Without that word the customer has read what is known: that
 * nothing was paid (undefined), or that nobody can say yet ("open"). A customer who has gone elsewhere reads the end there.
 */
export async function pay(
  {
    amount,
    repaymentType,
    cancelledText = 'Repayment Cancelled',
    isLower,
    startFailure,
    onPaid,
  }: PaymentOrder,
  { isFocused, show }: Payer,
): Promise<ConfirmedPayment | 'open' | undefined> {
  const sum = Number(amount);
  if (!(sum > 0)) return undefined;
  // As it is at the press: the backend's word on an earlier payment changes both.
  const arrivals = countArrivals();
  const shown = knownBills();
  let txnId = '';
  let hasOpened = false;
  const end = await usePaymentSdk.getState().run({
    start: JusPayHelper.initiate,
    startFailure,
    goesOn() {
      // An open payment lowers the same debt, whatever it is for. One that was made has lowered the bill, but an offer may
      // ask for its sum on.
      const isSame: IsSame<PendingRepayment> = (item, is) =>
        is === 'open' || (Boolean(repaymentType) && item.amount === sum);
      return mayPay(pendingRepayments, isSame, show, isLower ? undefined : fetchPaidElsewhere);
    },
    async prepare() {
      // Only now, or it could be older than the backend's word on an earlier payment.
      const lower = isLower?.() ?? isBillLower(shown);
      const preparing = JusPayHelper.process(amount, repaymentType);
      const isLate = preparing.then(() => pause(BILL_TIMEOUT_MS)).then(() => false);
      const [prepared, isStopped] = await Promise.all([preparing, Promise.race([lower, isLate])]);
      if (isStopped) {
        // Otherwise they have just read why.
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
