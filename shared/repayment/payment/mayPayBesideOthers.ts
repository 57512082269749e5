import { readAtPress } from '../../../core/requests/readAtPress';
import { askToPayAgain, type PayAgainQuestion } from '../../payOnce/mayPay';
import { billSummary } from '../statements/billSummary';
import type { ListedRepayment } from '../statements/ListedRepayment';
import { askPaymentState } from './askPaymentState';
import { nameOfPayment } from './outcomeTexts';
import { isOwnPayment } from './pendingRepayments';

/** Payments of another phone that no bank has confirmed: only the backend's list has them. */
export const openElsewhere = (): ListedRepayment[] =>
  (billSummary.getData()?.currentOutstanding?.repayments ?? []).filter(
    ({ state, transactionToken }) => state === 'pending' && !isOwnPayment(transactionToken),
  );

/** Asks about them as about this phone's own. `known`: those that the customer pays again. */
export async function mayPayBesideOthers(
  others: readonly ListedRepayment[],
  known: Set<string>,
  show: (question: PayAgainQuestion | null) => void,
): Promise<boolean> {
  for (const payment of others) {
    const { transactionToken: id, state, amount } = payment;
    if (known.has(id)) continue;
    const now = (await readAtPress(askPaymentState(payment))) ?? state;
    if (now !== 'pending') continue;
    if (!(await askToPayAgain({ name: nameOfPayment(amount), isMade: false }, show))) return false;
    known.add(id);
  }
  return true;
}
