import { shortMoney } from '../../ui/money/getMoney';
import { onSdk } from '../provider';
import { type Bill, sumOf } from '../records/bill';
import { billPayment, book } from '../records/ledger';
import type { Person } from '../records/person';
import { settleDues } from '../records/settling';
import { BACK } from '../sdkPages';
import { perPerson } from '../state';

interface End {
  /** Payment status that the payment SDK returns to the app. */
  status: string;
  /** Payment status that the backend returns to the app. */
  state: 'success' | 'failed' | 'aborted';
  /**
   * Time until the backend knows the result of the payment, in milliseconds. Until then, the backend returns "pending".
   */
  after?: number;
}

/** Results of the payment SDK's simulated page. Each key is the label of a button on this page. */
const ends: Readonly<Record<string, End>> = {
  Pay: { status: 'charged', state: 'success' },
  'Pay by UPI': { status: 'success', state: 'success' },
  'Pay, known in 5 seconds': { status: 'charged', state: 'success', after: 5000 },
  'Pay, known in a minute': { status: 'charged', state: 'success', after: 60_000 },
  'Fail at the bank': { status: 'authorization_failed', state: 'failed' },
  'Fail at the check': { status: 'authentication_failed', state: 'failed' },
  'Be declined': { status: 'juspay_declined', state: 'failed' },
  Cancel: { status: 'user_aborted', state: 'aborted' },
  [BACK]: { status: 'backpressed', state: 'aborted' },
};

interface BillPayment {
  txnId: string;
  amount: number;
  repaymentType?: string;
  /** Customer's latest bill when the payment was started. */
  bill: Bill;
  end?: End & { knownAt: number };
  isBooked?: boolean;
}

/** Returns the bill payments that the customer has started, by id. */
export const billPayments = perPerson(() => new Map<string, BillPayment>());

/**
 * Returns the status of a bill payment. If the payment was successful, the first call also deducts the amount from the
 * bill.
 */
export function stateOf(person: Person, payment: BillPayment): string {
  const { end } = payment;
  if (!end) return 'aborted';
  if (Date.now() < end.knownAt) return 'pending';
  if (end.state === 'success' && !payment.isBooked) {
    payment.isBooked = true;
    const { amount, repaymentType: kind } = payment;
    book(person, billPayment(amount));
    const alike = [...billPayments(person).values()].filter(
      ({ isBooked, repaymentType, bill }) => isBooked && repaymentType === kind && bill === person.bill,
    );
    settleDues(person, { amount, kind, paid: sumOf(...alike.map((each) => each.amount)) });
  }
  return end.state;
}

/** Returns the payments since the latest bill, in the backend's format. */
export const repaymentsOf = (person: Person) =>
  [...billPayments(person).values()]
    .filter(({ end, bill }) => end && bill === person.bill)
    .map((payment) => ({
      transactionToken: payment.txnId,
      state: stateOf(person, payment),
      provider: 'JUSPAY',
      amount: payment.amount,
    }));

onSdk<{ txnId: string }>('payBill', (person, { txnId }, [choice]) => {
  const payment = billPayments(person).get(txnId);
  if (!payment) return { error: true, errorMessage: 'There is no such payment' };
  if (!choice) {
    const choices = Object.keys(ends).filter((each) => each !== BACK);
    return { page: { title: shortMoney(payment.amount), text: 'Your card bill', choices } };
  }
  const end = ends[choice];
  payment.end = { ...end, knownAt: Date.now() + (end.after ?? 0) };
  stateOf(person, payment);
  return { payload: { status: end.status } };
});

onSdk('deleteCards', (_, __, [choice]) =>
  choice
    ? { payload: { status: choice === 'Remove them' ? 'success' : 'user_aborted' } }
    : {
        page: {
          title: 'Remove your saved cards?',
          text: 'You can save them again later.',
          choices: ['Remove them'],
        },
      },
);
