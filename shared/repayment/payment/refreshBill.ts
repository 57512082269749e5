import { miniStatement } from '../../transactions/miniStatement';
import { balances } from '../balances';
import { lastBill, lastBillWithOutstanding } from '../lastBill';
import { billSummary } from '../statements/billSummary';

/** Money came in for the bill, or may have, while pages that show it are open: what stands there is from before. */
export function refreshBill(): void {
  for (const reading of [lastBill, lastBillWithOutstanding, billSummary, balances, miniStatement])
    if (reading.known() !== undefined) reading.refresh();
}
