import { readAtPress } from '../../../core/requests/readAtPress';
import type { EarlierPayment } from '../../payOnce/mayPay';
import { askBillSummary } from '../statements/askBillSummary';
import { billSummary } from '../statements/billSummary';
import { billSummaryOf } from '../statements/billSummaryOf';
import { askPaymentState } from './askPaymentState';
import { nameOfPayment } from './outcomeTexts';
import { isOwnPayment } from './pendingRepayments';

/** Fetches the pending payments that the customer has made on other phones. This phone only knows its own payments. */
export async function fetchPaidElsewhere(): Promise<EarlierPayment[]> {
  const known = billSummary.getData();
  // Refetches the list of payments, because the customer may have paid on another phone since the page loaded the list.
  const { currentOutstanding } =
    (await readAtPress(askBillSummary({ validator: billSummaryOf }).sendRequest())) ?? known ?? {};
  const open = (currentOutstanding?.repayments ?? []).filter(
    ({ state, transactionToken }) => state === 'pending' && !isOwnPayment(transactionToken),
  );
  const states = await Promise.all(open.map((payment) => readAtPress(askPaymentState(payment))));
  return open
    .filter((_, index) => (states[index] ?? 'pending') === 'pending')
    .map(({ transactionToken: id, amount }) => ({ id, name: nameOfPayment(amount), isMade: false }));
}
