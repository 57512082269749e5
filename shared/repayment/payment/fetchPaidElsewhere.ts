import { readAtPress } from '../../../core/requests/readAtPress';
import type { EarlierPayment } from '../../payOnce/mayPay';
import { askBillSummary } from '../statements/askBillSummary';
import { billSummary } from '../statements/billSummary';
import { billSummaryOf } from '../statements/billSummaryOf';
import { askPaymentState } from './askPaymentState';
import { nameOfPayment } from './outcomeTexts';
import { isOwnPayment } from './pendingRepayments';

/** Fetches pending payments that the customer made on other phones. Only the backend lists these payments. */
export async function fetchPaidElsewhere(): Promise<EarlierPayment[]> {
  const known = billSummary.getData();
  // Sends a new request, because another payment may have started since the page loaded the list.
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
