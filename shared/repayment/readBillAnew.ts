import { renew } from '../../core/requests/renew';
import { billReadings } from '../cardBill/billReadings';
import { type BillLastStatus, dueOf, lastBill, lastBillWithOutstanding } from './lastBill';
import { billSummary } from './statements/billSummary';

const bills = [lastBill, lastBillWithOutstanding, billSummary];
const dueIn = ({ billedSummary }: Pick<BillLastStatus, 'billedSummary'> = {}) =>
  billedSummary && dueOf(billedSummary);

/** Reads one of the bills anew. Where the amount is another than any page knew, all the others ask again, too. */
export async function readBillAnew<Answer>(
  bill: (typeof bills)[number],
  read: () => Promise<Answer>,
): Promise<Answer> {
  const before = bills.map(({ known }) => dueIn(known())).filter((due) => due !== undefined);
  const answer = await read();
  const due = dueIn(bill.known());
  if (before.some((each) => each !== due)) renew(billReadings.filter((reading) => reading !== bill));
  return answer;
}
