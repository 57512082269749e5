import { refetchQueries, refetchStaleQueries } from '../../core/requests/refetchQueries';
import { billQueries, firstBillQueries } from './billQueries';
import { billSummary } from './billSummary';
import { type AnyBill, lastBill, lastBillWithOutstanding } from './lastBill';

/** Like `invalidateBill`, but refetches the data immediately, because the page may be showing the bill. */
export const refetchBill = (): void => refetchQueries(billQueries);

/**
 * Refetches the bill's data if it is out of date. Call this function when a page with the bill opens or the app returns
 * to the foreground, because purchases and payments outside the app also change the bill.
 */
export const refetchStaleBill = (): void => {
  refetchStaleQueries(billQueries, firstBillQueries);
};

/**
 * Invalidates all data about the card's bill, balance and limit. Call this function after every payment that affects
 * the card, even if its result is unknown.
 */
export function invalidateBill(): void {
  for (const query of billQueries) query.invalidate();
}

/** Returns all cached versions of the bill. There can be several, because the pages use different queries. */
export function knownBills(): AnyBill[] {
  const bills: (AnyBill | undefined)[] = [
    lastBillWithOutstanding.getData(),
    lastBill.getData(),
    billSummary.getData(),
  ];
  return bills.filter((bill) => bill !== undefined);
}
