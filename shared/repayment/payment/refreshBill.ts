import { renew, renewAged } from '../../../core/requests/renew';
import { billReadings } from '../billReadings';
import { type BillLastStatus, dueOf, lastBill, lastBillWithOutstanding } from '../lastBill';
import { billSummary } from '../statements/billSummary';

/** The same for a customer who may look at what is owed already. */
export const refreshBill = (): void => renew(billReadings);

/**
 * For pages that show it, and an app that comes back to the front: money also moves in shops, at the bank and on other
 * phones.
 */
export const refreshAgedBill = (): void => renewAged(billReadings);

const bills = [lastBill, lastBillWithOutstanding, billSummary];
const dueIn = ({ billedSummary }: Pick<BillLastStatus, 'billedSummary'> = {}) =>
  billedSummary && dueOf(billedSummary);

/** Reads one of them anew. Where the amount is another than any page knew, all the others ask again, too. */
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
