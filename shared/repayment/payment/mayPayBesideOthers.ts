import { readAtPress } from '../../../core/requests/readAtPress';
import { askToPayAgain, type PayAgainQuestion } from '../../payOnce/mayPay';
import { billSummary } from '../statements/billSummary';
import { askPaymentState } from './askPaymentState';
import { nameOfPayment } from './outcomeTexts';
import { pendingRepayments } from './pendingRepayments';

/**
 * Asks about payments of another phone that no bank has confirmed: only the company's list has them. `known`: those that
 * the customer pays again.
 */
export async function mayPayBesideOthers(
  known: Set<string>,
  show: (question: PayAgainQuestion | null) => void,
): Promise<boolean> {
  for (const payment of billSummary.known()?.currentOutstanding?.repayments ?? []) {
    const { transactionToken: id, state, amount } = payment;
    if (state !== 'pending' || known.has(id) || pendingRepayments.has(id)) continue;
    const now = (await readAtPress(askPaymentState(payment))) ?? state;
    if (now !== 'pending') continue;
    if (!(await askToPayAgain({ name: nameOfPayment(amount), isMade: false }, show))) return false;
    known.add(id);
  }
  return true;
}
