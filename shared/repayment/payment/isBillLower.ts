import { readAtPress } from '../../../core/requests/readAtPress';
import {
  type AnyBill,
  askForBillWithOutstanding,
  isLowerThan,
  lastBillWithOutstanding,
} from '../../cardBill/lastBill';
import { refetchBill } from '../../cardBill/refetchBill';

/**
 * Fetches the bill when the customer pays. Returns true if the new bill is lower than all bills in `shown`, for example
 * because the customer has paid on another phone. The page then shows the new bill.
 */
export async function isBillLower(shown: readonly AnyBill[]): Promise<boolean> {
  if (shown.length === 0) return false;
  // Sends the request directly instead of refetching the query, because the payment page hides the amounts while the
  // query is loading.
  const now = await readAtPress(askForBillWithOutstanding());
  if (!now || !shown.every((before) => isLowerThan(before, now))) return false;
  // Caches the new bill in case the refetch fails. With the old bill in the cache, the customer's next payment would be
  // stopped again.
  lastBillWithOutstanding.setData(now);
  refetchBill();
  return true;
}
