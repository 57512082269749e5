import { daysLeftFromCurrentDate, localDay } from '../../../core/helpers/dates';
import { readAtPress } from '../../../core/requests/readAtPress';
import { getMoney } from '../../../ui/money/getMoney';
import { askBillSummary, billSummary, billSummaryOf } from '../../cardBill/billSummary';
import type { EarlierPayment } from '../../payOnce/mayPay';
import { autoPayStatus, useAutoDebits } from '../autoPay/autoPayStatus';
import type { AutoDebit } from '../autoPay/Mandate';
import { askPaymentState } from './askPaymentState';
import { nameOfPayment } from './outcomeTexts';
import { isOwnPayment } from './pendingRepayments';

/**
 * Statuses of a debit that the bank hasn't confirmed yet. An unknown status doesn't count as pending: if the bank has
 * returned the debit, a customer who waits for it would pay the bill too late.
 */
const pendingStatus = /pending|progress|processing|initiated/i;

/** Fetches the latest AutoPay debit. Returns undefined if it isn't pending or is more than three days old. */
async function findPendingDebit(): Promise<AutoDebit | undefined> {
  // Customers without AutoPay don't have to wait for this request.
  if (autoPayStatus.getData()?.length !== 0) await readAtPress(autoPayStatus.fetch());
  const [latest] = [...useAutoDebits.getState().debits].sort((a, b) =>
    (b.createdAt ?? '').localeCompare(a.createdAt ?? ''),
  );
  const { status = '', createdAt = '' } = latest ?? {};
  return pendingStatus.test(status) && daysLeftFromCurrentDate(createdAt) >= -3 ? latest : undefined;
}

/**
 * Fetches the pending payments that this phone doesn't know: payments that the customer has made on other phones, and
 * the latest AutoPay debit.
 */
export async function fetchPaidElsewhere(): Promise<EarlierPayment[]> {
  const known = billSummary.getData();
  // Refetches the list of payments, because the customer may have paid on another phone since the page loaded the list.
  const [summary = known, debit] = await Promise.all([
    readAtPress(askBillSummary({ validator: billSummaryOf }).sendRequest()),
    findPendingDebit(),
  ]);
  const open = (summary?.currentOutstanding?.repayments ?? []).filter(
    ({ state, transactionToken }) => state === 'pending' && !isOwnPayment(transactionToken),
  );
  const states = await Promise.all(open.map((payment) => readAtPress(askPaymentState(payment))));
  const payments = open
    .filter((_, index) => (states[index] ?? 'pending') === 'pending')
    .map(({ transactionToken: id, amount }) => ({ id, name: nameOfPayment(amount), isMade: false }));
  // The list of payments can already contain the debit.
  if (!debit || open.some(({ amount }) => amount === debit.amount)) return payments;
  const name = `Your Auto-Pay payment of ${getMoney(debit.amount)}`;
  const since = localDay(debit.createdAt ?? '').getTime() || undefined;
  return [...payments, { id: `Auto-Pay ${debit.createdAt}`, name, since, isMade: false }];
}
