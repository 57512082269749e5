import { stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import { createStatusPoller } from '../../../core/requests/createStatusPoller';
import type { Pending } from '../../../core/requests/pendingItems';
import { getAmountNumber } from '../../../shared/upi/payment/upiAmounts';
import { shortMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';
import { askPsp, type PspAnswer, pspPayer } from './askPsp';
import { isAskedFor } from './UPI_LANDING_DATA';

/** Payment to send, or collect request to approve. */
export interface PspPayment {
  paymentMethod?: string;
  payeeVpa?: string;
  payeeName?: string;
  payeeMcc?: string;
  amount?: string;
  remarks?: string;
  /** Name of the person who sent the collect request, and the transaction id of this request. */
  name?: string;
  txnId?: string;
}

export interface PspOutcome {
  state_text: 'In Progress' | 'Success' | 'Pending' | 'Failed';
  borderColor: string;
  /** Text of the button on the status page. "Retry" only appears if the payment has definitely failed. */
  button_text: 'Done' | 'Retry';
  transactionNumber: string;
  /** True if the customer must log in again before payments can be sent. */
  isSignedOut?: boolean;
}

export const inProgress: PspOutcome = {
  state_text: 'In Progress',
  borderColor: THEME.state_pending,
  button_text: 'Done',
  transactionNumber: 'We are fetching it',
};
const success = { state_text: 'Success', borderColor: THEME.state_success, button_text: 'Done' } as const;
const pending = { state_text: 'Pending', borderColor: THEME.state_pending, button_text: 'Done' } as const;
const failed = { state_text: 'Failed', borderColor: THEME.state_failed, button_text: 'Retry' } as const;

const words = { success, pending, 'in-progress': pending, failure: failed } as const;

export const confirmCollect = (
  { amount, name: payeeName, txnId }: PspPayment,
  operation: 'APPROVED' | 'DECLINE',
): Promise<PspAnswer> => askPsp('confirmCollect', { ...pspPayer, amount, payeeName, txnId, operation });

/**
 * Converts a response into the payment status to show. An unclear response means "Pending", because the payment may
 * have been made.
 */
export function outcomeOf({ status, data }: PspAnswer, txnId?: string): PspOutcome {
  const isCollect = txnId !== undefined;
  const path = isCollect ? '' : 'upiPaymentDetails.';
  const given = status === 202 ? stringAt(`${path}txnId`, data) : undefined;
  const transactionNumber = txnId ?? given ?? 'N/A';
  if (status === 202) {
    const word = stringAt(`${path}status`, data) ?? '';
    const end = Object.hasOwn(words, word) ? words[word as keyof typeof words] : pending;
    return { ...end, transactionNumber };
  }
  const isUnknown = status === 'LOST' || (typeof status === 'number' && status >= 500);
  return { ...(isUnknown ? pending : failed), transactionNumber };
}

/** Returns true if the request may have reached the backend. */
const wasSent = ({ status }: PspAnswer) => status !== 'NOT_SENT' && status !== 'SIGNED_OUT';

export interface Unconfirmed extends Pending, Pick<PspPayment, 'payeeVpa' | 'payeeName' | 'amount'> {}

const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * Payments whose result is unknown. They are removed after a day, because the backend has no request that returns the
 * result.
 */
export const unconfirmed = createStatusPoller<Unconfirmed, undefined>({
  fetchStatus: async () => undefined,
  outcomeOf: (_, __, age) => (age > DAY_MS ? 'not made' : undefined),
  name: ({ payeeVpa, payeeName, amount = '' }) =>
    `${shortMoney(getAmountNumber(amount))} to ${payeeName || payeeVpa}`,
  onSettled: () => undefined,
  keptAs: 'pendingOlderUpiPayments',
});

async function sendMoney(payment: PspPayment): Promise<PspAnswer> {
  const { payeeVpa, payeeName, payeeMcc, amount, remarks } = payment;
  const since = serverTime();
  const id = String(since);
  await unconfirmed.add({ id, since, payeeVpa, payeeName, amount });
  const body = { ...pspPayer, payeeVpa, payeeName, payeeMcc, amount, remarks };
  const answer = await askPsp('sendMoney', body, 'PUT');
  const { state_text: end } = outcomeOf(answer);
  if (end !== 'Pending') unconfirmed.drop(id, end === 'Success');
  return answer;
}

/** Sends a payment or approves a collect request, and returns the result. */
export async function sendPayment(payment: PspPayment): Promise<PspOutcome> {
  const { paymentMethod, txnId = 'N/A' } = payment;
  const isCollect = paymentMethod === 'CollectMoney';
  const answer = await (isCollect ? confirmCollect(payment, 'APPROVED') : sendMoney(payment));
  const outcome = outcomeOf(answer, isCollect ? txnId : undefined);
  // If the collect request is no longer pending, the approval may have been successful, although the backend refused
  // it. The phone can send an approval twice if the connection breaks, and the backend then refuses the second one.
  if (isCollect && outcome.state_text === 'Failed' && wasSent(answer) && !(await isAskedFor(txnId)))
    return { ...outcome, ...pending };
  return { ...outcome, isSignedOut: answer.status === 'SIGNED_OUT' };
}
