import { idAt, stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import { createStatusPoller } from '../../../core/requests/createStatusPoller';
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
import { parseIntentUrl } from './parseIntentUrl';
import { getAmountNumber } from './upiAmounts';
import { useUnreadResult } from './useUnreadResult';

/** What is paid, as far as the app knows: on the SDK's own pages the customer says it there. */
interface Order {
  payeeName?: string;
  payeeVpa?: string;
  /** With both decimals: "250.00". */
  amount?: string;
  /** Of the merchant's order, where a link names one, or of somebody's request for money. */
  reference?: string;
  /** The UPI ID that pays. */
  customerVpa?: string;
  /** By which the SDK knows the payment. That of a link comes with the SDK's answer. */
  gatewayTransactionId?: string;
}
export interface OpenPayment extends Pending, Order {}

export function orderOf({ paymentData, paymentInfo = {}, selectedAccount }: Payment): Order {
  const { intentUrl } = paymentData;
  const gatewayTransactionId = stringAt('gatewayTransactionId', paymentData);
  return {
    payeeName: paymentInfo.payingTo,
    payeeVpa: paymentInfo.upiId,
    amount: getAmountNumber(paymentInfo.amount ?? '').toFixed(2),
    reference: intentUrl ? parseIntentUrl(intentUrl).params.tr : gatewayTransactionId,
    customerVpa: selectedAccount?.vpa,
    gatewayTransactionId,
  };
}

/** The same sum to the same payee; of what has a number of its own only that very order or request. */
export const isSameAs = (one: Order) => (other: Order) =>
  one.payeeVpa === other.payeeVpa && one.amount === other.amount && one.reference === other.reference;

/** The numbers of payments whose answers came: none of them is one that is looked for. */
const answered = new Set<string | undefined>();
onSessionEnd(() => answered.clear());

const A_MINUTE = 60_000;
/** As far as the clocks of the backend and of the bank may be apart, in milliseconds. */
const TOLERANCE = 5000;
const NEWEST = { offset: '0', limit: '50' };

/**
 * Finds a payment whose answer was lost in the SDK's history: it was made after the press. What was made after the
 * customer has paid again is the second payment.
 */
async function findNumber(payment: OpenPayment): Promise<string | undefined> {
  const { since, paidAgain, payeeVpa, amount } = payment;
  const found = (await getTransactionList(NEWEST)).find((listed) => {
    const madeAt = new Date(stringAt('transactionTimestamp', listed) ?? '').getTime();
    const isAfter = (press: number) => madeAt > press - TOLERANCE;
    return (
      stringAt('type', listed) === transactionPayType.PAY &&
      isTrue(listed.selfInitiated) &&
      isAfter(since) &&
      !(paidAgain && isAfter(paidAgain.at)) &&
      (!payeeVpa || stringAt('payeeVpa', listed) === payeeVpa) &&
      (!amount || Number(idAt('amount', listed)) === Number(amount)) &&
      !answered.has(stringAt('gatewayTransactionId', listed))
    );
  });
  return stringAt('gatewayTransactionId', found);
}

/** How payments ended that were pending, by their ids. Their pages may lie below others by then. */
export const useLateEnds = createSessionStore<Readonly<Record<string, PaymentResult | undefined>>>(
  () => ({}),
);

/** UPI payments of which the bank hasn't told the end. */
export const openPayments = createStatusPoller<OpenPayment, PaymentResult>({
  async fetchStatus(payment) {
    const { payeeName, amount, customerVpa } = payment;
    const upiRequestId = payment.gatewayTransactionId ?? (await findNumber(payment));
    if (!upiRequestId) return { status: 'PENDING' };
    const vpa = customerVpa ?? getVpaAccounts()[0]?.vpa;
    const answer = await getTransactionStatus({ upiRequestId, vpa });
    return handlePaymentStatus(answer, { payeeName, amount, customerVpa });
  },
  outcomeOf({ status, gatewayTransactionId }, { payeeVpa }, age) {
    if (status !== 'PENDING') return status === 'SUCCESS' ? 'made' : 'not made';
    // The SDK's own page failed, perhaps before anybody was to be paid there.
    return !payeeVpa && !gatewayTransactionId && age > 10 * A_MINUTE ? 'not made' : undefined;
  },
  name(item, result) {
    const rupees = getAmountNumber(item.amount ?? result?.amount ?? '');
    const what = rupees > 0 ? shortMoney(rupees) : 'Your payment';
    return `${what} to ${item.payeeName ?? result?.payeeName ?? 'your payee'}`;
  },
  onSettled(result, { id, paidAgain, reference, gatewayTransactionId }) {
    answered.add(result.gatewayTransactionId);
    useLateEnds.setState({ [id]: result });
    refetchBill();
    useUpiLite.getState().getUpiLiteState();
    useUnreadResult.setState(({ count }) => ({ count: count + 1 }));
    // Somebody's request keeps its number and is paid once: the second payment tells of it.
    const isToldAgain = paidAgain && reference && reference === gatewayTransactionId;
    if (result.status === 'PENDING' || isToldAgain) return undefined;
    return result.status === 'SUCCESS' ? 'paid' : 'not paid';
  },
  keptAs: 'pendingUpiPayments',
});

/** Runs a payment, which rejects only where nothing was paid. It is remembered until its end is known. */
export async function remembered(order: Order, pay: () => Promise<PaymentResult>): Promise<PaymentResult> {
  const since = serverTime();
  const payment = { ...order, id: String(since), since };
  const { id } = payment;
  await openPayments.add(payment);
  try {
    const result = await pay();
    answered.add(result.gatewayTransactionId);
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
