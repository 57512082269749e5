/*
 * Merges the payments made during the session with the customer's sample history, and serves them
 * filtered and in portions. New payments are converted to the history's format first, then
 * reversed and put before the history, so person.upi.payments must be in order from oldest to
 * newest. The backend endpoint only wraps the query in a prepared request, and the
 * upiTransactionList handler does the filtering.
 */
import { on } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import type { Person } from '../records/person';
import type { UpiPayment } from '../records/upi';
import type { ListedPayment } from '../records/upiHistory';

// Simulates the UPI payment history.

const listed = (person: Person, payment: UpiPayment): ListedPayment => ({
  ...(payment.action === 'upiApproveCollect'
    ? { type: 'COLLECT', selfInitiated: 'false' }
    : { type: 'PAY', selfInitiated: 'true' }),
  gatewayResponseCode: payment.gatewayResponseCode,
  gatewayResponseMessage: payment.gatewayResponseMessage,
  gatewayReferenceId: payment.gatewayReferenceId,
  gatewayTransactionId: payment.gatewayTransactionId,
  amount: payment.amount,
  transactionTimestamp: payment.transactionTimestamp,
  payerVpa: payment.customerVpa,
  payerName: `${person.firstName} ${person.lastName}`,
  payeeVpa: payment.payeeVpa ?? '',
  payeeName: payment.payeeName,
  remarks: payment.remarks ?? '',
  maskedAccountNumber: payment.maskedAccountNumber ?? '',
  bankCode: payment.bankCode ?? '',
  payerAccType: payment.payerAccType ?? '',
  transactionType: payment.payerAccType === 'SAVINGS||LITE' ? 'LITE_PAY' : 'P2P_PAY',
});

/** Returns all UPI payments of a customer, newest first. */
export const paymentsOf = (person: Person): ListedPayment[] => [
  ...person.upi.payments.map((payment) => listed(person, payment)).reverse(),
  ...person.upi.history,
];

/**
 * The offset and limit may arrive as text, so they must be converted before any addition.
 */
interface Query {
  offset: number | string;
  limit: number | string;
  startDate?: string;
  endDate?: string;
  accountTypes?: string[];
  statuses?: string[];
}

/**
 * Any code other than '00' and '01' counts as a failure.
 */
const statusOf = ({ gatewayResponseCode }: ListedPayment) =>
  ({ '00': 'SUCCESS', '01': 'PENDING' })[gatewayResponseCode] ?? 'FAILURE';
/**
 * Payments from UPI Lite get the kind LITE instead of their account type, so a filter for them
 * must say 'LITE' and not 'SAVINGS||LITE'.
 */
const kindOf = ({ transactionType, payerAccType }: ListedPayment) =>
  transactionType === 'LITE_PAY' ? 'LITE' : payerAccType;

on<Query>('getTransactionListPayload', 'POST', ({ person, body }) => ({
  RESPONSE: preparedRequest(person, 'upiTransactionList', body),
}));
onSdk<Query>('upiTransactionList', (person, { offset, limit, ...filter }) => {
  // The defaults leave a side of the range open: the empty string sorts before every date, and '~'
  // sorts after all digits.
  const { startDate = '', endDate = '~', accountTypes, statuses } = filter;
  // Cuts the timestamp to its first ten characters, the day. With the time attached, a payment on
  // the end date would sort after endDate and be lost.
  const found = paymentsOf(person).filter((payment) => {
    const day = payment.transactionTimestamp.slice(0, 10);
    const isKind = !accountTypes || accountTypes.includes(kindOf(payment));
    return (
      day >= startDate && day <= endDate && isKind && (!statuses || statuses.includes(statusOf(payment)))
    );
  });
  // Cuts the portion after filtering, so offset counts matching payments only. Offset '20' and
  // limit '10' give the entries 20 to 29, whereas adding the texts would give '2010'.
  return { payload: { transactions: found.slice(Number(offset), Number(offset) + Number(limit)) } };
});
