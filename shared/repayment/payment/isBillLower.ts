import { readAtPress } from '../../../core/requests/readAtPress';
import { refetchBill } from '../../cardBill/refetchBill';
import { askForBillWithOutstanding, isLowerThan, lastBill, lastBillWithOutstanding } from '../lastBill';
import { billSummary } from '../statements/billSummary';

type Bill = Parameters<typeof isLowerThan>[0];

/** What the pages know of the bill. */
export function knownBills(): Bill[] {
  const bills: (Bill | undefined)[] = [
    lastBillWithOutstanding.getData(),
    lastBill.getData(),
    billSummary.getData(),
  ];
  return bills.filter((bill) => bill !== undefined);
}

/** Whether less is owed by now than any page has shown, which they then show: another phone may have paid. */
export async function isBillLower(shown: readonly Bill[]): Promise<boolean> {
  if (shown.length === 0) return false;
  // A request of its own: while a page's own one runs, its figures are gone.
  const now = await readAtPress(askForBillWithOutstanding());
  if (!now || !shown.every((before) => isLowerThan(before, now))) return false;
  // Should the page's own one fail, the next press isn't stopped by the same payment.
  lastBillWithOutstanding.setData(now);
  refetchBill();
  return true;
}
