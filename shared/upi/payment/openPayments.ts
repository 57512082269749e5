import { idAt, stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import { createStatusPoller, type IsSame } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { shortMoney } from '../../../ui/money/getMoney';
import { refetchBill } from '../../cardBill/refetchBill';
import { isTrue } from '../../paymentSdk/sdkMessages';
import { getVpaAccounts } from '../bridge/linkedAccounts';
import { handlePaymentStatus, type PaymentResult } from '../bridge/payments';
import { transactionPayType } from '../bridge/upiEnums';
import { getTransactionList, getTransactionStatus } from '../bridge/upiRunners';
import { useUpiLite } from '../lite/useUpiLite';
import type { Payment } from './PaymentRequest';
import { getAmountNumber } from './upiAmounts';
import { useUnreadResult } from './useUnreadResult';

/** Details of a payment. They are undefined for payments on the SDK's own pages, where the customer enters them. */
interface Order {
  payeeName?: string;
  payeeVpa?: string;
  /** Amount in rupees with two decimals: "250.00". */
  amount?: string;
  /** UPI ID that the customer pays from. */
  customerVpa?: string;
  /** Transaction id in the SDK. For a payment link, the SDK returns the id with the payment result. */
  gatewayTransactionId?: string;
}
export interface OpenPayment extends Pending, Order {}

export function orderOf({ paymentData, paymentInfo = {}, selectedAccount }: Payment): Order {
  return {
    payeeName: paymentInfo.payingTo,
    payeeVpa: paymentInfo.upiId,
    amount: getAmountNumber(paymentInfo.amount ?? '').toFixed(2),
    customerVpa: selectedAccount?.vpa,
    gatewayTransactionId: stringAt('gatewayTransactionId', paymentData),
  };
}

/**
 * Returns a function that checks if the payment `one` may repeat an earlier payment by mistake. `mayPay` then asks the
 * customer whether to pay again. The order ids may differ, because a shop that doesn't see a pending payment sends a new
 * link with another order id.
 */
export function isSameAs(one: Order): IsSame<OpenPayment> {
  return (other) => one.payeeVpa === other.payeeVpa && one.amount === other.amount;
}

/**
 * Transaction ids of payments whose result the SDK has returned. `findTransactionId` skips these payments when it
 * searches for a payment without a response.
 */
const answeredIds = new Set<string | undefined>();
onSessionEnd(() => answeredIds.clear());

const A_MINUTE = 60_000;
/** Tolerance for differences between the clocks of the backend and the bank. */
const CLOCK_TOLERANCE_MS = 5000;
const NEWEST = { offset: '0', limit: '50' };

/**
 * Searches the SDK's history for a payment whose response was lost, and returns its transaction id. If the customer has
 * paid again, ignores all payments since then, because they belong to the second attempt.
 */
async function findTransactionId(payment: OpenPayment): Promise<string | undefined> {
  const { since, paidAgain, payeeVpa, amount } = payment;
  const found = (await getTransactionList(NEWEST)).find((listed) => {
    const madeAt = new Date(stringAt('transactionTimestamp', listed) ?? '').getTime();
    const isAfter = (press: number) => madeAt > press - CLOCK_TOLERANCE_MS;
    return (
      stringAt('type', listed) === transactionPayType.PAY &&
      isTrue(listed.selfInitiated) &&
      isAfter(since) &&
      !(paidAgain && isAfter(paidAgain.at)) &&
      (!payeeVpa || stringAt('payeeVpa', listed) === payeeVpa) &&
      (!amount || Number(idAt('amount', listed)) === Number(amount)) &&
      !answeredIds.has(stringAt('gatewayTransactionId', listed))
    );
  });
  return stringAt('gatewayTransactionId', found);
}

/**
 * Results of payments that were pending, by payment id. Status pages read the result from this store, because the
 * result may arrive while another page is open.
 */
export const useLateEnds = createSessionStore<Readonly<Record<string, PaymentResult | undefined>>>(
  () => ({}),
);

/** Pending UPI payments, whose result the bank has not confirmed yet. */
export const openPayments = createStatusPoller<OpenPayment, PaymentResult>({
  async fetchStatus(payment) {
    const { payeeName, amount, customerVpa } = payment;
    const upiRequestId = payment.gatewayTransactionId ?? (await findTransactionId(payment));
    if (!upiRequestId) return { status: 'PENDING' };
    const vpa = customerVpa ?? getVpaAccounts()[0]?.vpa;
    const answer = await getTransactionStatus({ upiRequestId, vpa });
    return handlePaymentStatus(answer, { payeeName, amount, customerVpa });
  },
  outcomeOf({ status, gatewayTransactionId }, { payeeVpa }, age) {
    if (status !== 'PENDING') return status === 'SUCCESS' ? 'made' : 'not made';
    // If a payment still has neither a payee nor a transaction id after ten minutes, it failed on the SDK's own page.
    return !payeeVpa && !gatewayTransactionId && age > 10 * A_MINUTE ? 'not made' : undefined;
  },
  name(item, result) {
    const rupees = getAmountNumber(item.amount ?? result?.amount ?? '');
    const what = rupees > 0 ? shortMoney(rupees) : 'Your payment';
    return `${what} to ${item.payeeName ?? result?.payeeName ?? 'your payee'}`;
  },
  onSettled(result, { id, paidAgain, gatewayTransactionId }) {
    answeredIds.add(result.gatewayTransactionId);
    useLateEnds.setState({ [id]: result });
    refetchBill();
    useUpiLite.getState().getUpiLiteState();
    useUnreadResult.setState(({ count }) => ({ count: count + 1 }));
    // If the customer pays a collect request twice, both attempts have the same transaction id. Only the second attempt
    // shows the result, so that the customer sees a single toast.
    const isToldAgain = gatewayTransactionId && paidAgain?.by.endsWith(gatewayTransactionId);
    if (result.status === 'PENDING' || isToldAgain) return undefined;
    return result.status === 'SUCCESS' ? 'paid' : 'not paid';
  },
  keptAs: 'pendingUpiPayments',
});

/** Runs a payment and stores it until the result is known. Rejects only if nothing was paid. */
export async function remembered(order: Order, pay: () => Promise<PaymentResult>): Promise<PaymentResult> {
  const since = serverTime();
  // Contains the transaction id of a collect request, so that `onSettled` recognises a second attempt to pay the request.
  const id = `${since}${order.gatewayTransactionId ?? ''}`;
  const payment = { ...order, id, since };
  await openPayments.add(payment);
  try {
    const result = await pay();
    answeredIds.add(result.gatewayTransactionId);
    if (result.status !== 'PENDING') {
      openPayments.drop(id, result.status === 'SUCCESS');
      return result;
    }
    const { gatewayTransactionId = order.gatewayTransactionId, customerVpa, amount, payeeName } = result;
    await openPayments.add({ customerVpa, amount, payeeName, ...payment, gatewayTransactionId });
    return { ...result, openId: id };
  } catch (error) {
    openPayments.drop(id);
    throw error;
  }
}
