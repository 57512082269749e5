import { type AnyQuery, refetchQueries, refetchStaleQueries } from '../../core/requests/refetchQueries';
import { billQueries, firstBillQueries } from './billQueries';
import { billSummary } from './billSummary';
import { type AnyBill, dueOf, lastBill, lastBillWithOutstanding } from './lastBill';

/**
 * Refetches all data about the card's bill, balance and limit. Call this function after money has moved on the card,
 * such as a purchase, payment or refund, and also if the result of a payment is unknown.
 */
export const refetchBill = (): void => refetchQueries(billQueries);

/**
 * Refetches the bill's data if it is older than a minute. Call this function when a page with the bill opens or the app
 * returns to the foreground, because purchases and payments outside the app also change the bill.
 *
 * Doesn't load missing data. Also call `fetchIfNeeded` of the query that your page shows.
 */
export const refetchStaleBill = (): void => {
  refetchStaleQueries(billQueries, firstBillQueries);
};

const amountDue = ({ billedSummary = {} }: AnyBill) => dueOf(billedSummary);

/**
 * Fetches the bill for a page on which the customer can pay. Call this function when the page opens, because the
 * customer may have paid elsewhere. `query` is the bill query that the page shows. If the amount due has changed, all
 * other data that depends on the bill is refetched too.
 */
export async function fetchBillToPay<Bill extends AnyBill>(
  query: AnyQuery & { refetch: () => Promise<Bill> },
): Promise<Bill> {
  const dues = knownBills()
    .map(amountDue)
    .filter((due) => due !== undefined);
  const bill = await query.refetch();
  if (dues.some((due) => due !== amountDue(bill)))
    refetchQueries(billQueries.filter((other) => other !== query));
  return bill;
}

/**
 * Marks all data about the card's bill, balance and limit as outdated, but sends no requests: a visible page keeps
 * showing the old bill. Only for pull to refresh on the home tab and the card tab, which then fetch what they show, and
 * for push messages, which must not send requests in the background. Otherwise, call `refetchBill`.
 */
export function invalidateBill(): void {
  for (const query of billQueries) query.invalidate();
}

/** Returns all cached versions of the bill. There can be several, because the pages use different queries. */
export const knownBills = (): AnyBill[] =>
  [lastBill, lastBillWithOutstanding, billSummary]
    .map((query) => query.getData())
    .filter((bill) => bill !== undefined);
