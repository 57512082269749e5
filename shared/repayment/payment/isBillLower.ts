import { readAtPress } from '../../../core/requests/readAtPress';
import { refetchBill } from '../../cardBill/refetchBill';
import { askForBillWithOutstanding, isLowerThan, lastBill, lastBillWithOutstanding } from '../lastBill';
import { billSummary } from '../statements/billSummary';

type Bill = Parameters<typeof isLowerThan>[0];

/** Returns all cached versions of the bill. */
export function knownBills(): Bill[] {
  const bills: (Bill | undefined)[] = [
    lastBillWithOutstanding.getData(),
    lastBill.getData(),
    billSummary.getData(),
  ];
  return bills.filter((bill) => bill !== undefined);
}

/**
 * Returns true if the bill is now lower than in all `shown` versions, because the customer may have paid on another
 * phone. The displayed bill is then updated too.
 */
export async function isBillLower(shown: readonly Bill[]): Promise<boolean> {
  if (shown.length === 0) return false;
  // Uses a separate request, because the payment page hides the amount while the query loads.
  const now = await readAtPress(askForBillWithOutstanding());
  if (!now || !shown.every((before) => isLowerThan(before, now))) return false;
  // Stores the new bill. Otherwise, if the refetch fails, the next press would be stopped again because of the same
  // payment.
  lastBillWithOutstanding.setData(now);
  refetchBill();
  return true;
}
