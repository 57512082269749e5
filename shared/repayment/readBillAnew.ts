import { refetchQueries } from '../../core/requests/refetchQueries';
import { billQueries } from '../cardBill/billQueries';
import { billSummary } from '../cardBill/billSummary';
import { type BillLastStatus, dueOf, lastBill, lastBillWithOutstanding } from '../cardBill/lastBill';

const bills = [lastBill, lastBillWithOutstanding, billSummary];
const dueIn = ({ billedSummary }: Pick<BillLastStatus, 'billedSummary'> = {}) =>
  billedSummary && dueOf(billedSummary);

/**
 * Refetches one of the bill queries with `read`. If the amount due has changed, also refetches all other queries that
 * depend on the bill.
 */
export async function readBillAnew<Answer>(
  bill: (typeof bills)[number],
  read: () => Promise<Answer>,
): Promise<Answer> {
  const before = bills.map(({ getData }) => dueIn(getData())).filter((due) => due !== undefined);
  const answer = await read();
  const due = dueIn(bill.getData());
  if (before.some((each) => each !== due)) refetchQueries(billQueries.filter((query) => query !== bill));
  return answer;
}
