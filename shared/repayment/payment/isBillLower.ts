import { readAtPress } from '../../../core/requests/readAtPress';
import {
  askForBillWithOutstanding,
  type BillLastStatus,
  isLowerThan,
  lastBillWithOutstanding,
} from '../lastBill';
import { refreshBill } from './refreshBill';

/** Whether less is owed by now than the page has shown, which it then shows: another phone may have paid. */
export async function isBillLower(shown: BillLastStatus | undefined): Promise<boolean> {
  if (!shown) return false;
  // A request of its own: while the page's own one runs, its figures are gone.
  const now = await readAtPress(askForBillWithOutstanding());
  if (!now || !isLowerThan(shown, now)) return false;
  // Should the page's own one fail, the next press isn't stopped by the same payment.
  lastBillWithOutstanding.accept(now);
  refreshBill();
  return true;
}
