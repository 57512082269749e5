import { createQuery } from '../../core/requests/createQuery';
import { billQueries, firstBillQueries } from '../cardBill/billQueries';
import { isOverdue, lastBill, mayBeSettled } from '../cardBill/lastBill';
import { repaymentOffers } from './repaymentOffers';
import { settlement } from './settlement';

type LateBillHelp = 'none' | 'offers' | 'settlement';

async function findHelp(): Promise<LateBillHelp> {
  const bill = await lastBill.ensureData();
  if (!isOverdue(bill)) return 'none';
  if (mayBeSettled(bill)) {
    const { isRunning, isShown } = await settlement.fetch();
    if (isRunning) return isShown ? 'settlement' : 'none';
  }
  const { offers, offersCount } = await repaymentOffers.fetch();
  return Object.keys(offers).length > 0 && offersCount >= 1 ? 'offers' : 'none';
}

/**
 * Kind of help for a customer with an overdue bill. "settlement": the customer has agreed with the card issuer to pay a
 * lower amount. "offers": the customer can choose a repayment offer. "none": there is no help, or the bill isn't
 * overdue.
 */
export const lateBillHelp = createQuery({ request: findHelp });
billQueries.push(lateBillHelp);
// Adds the query to the list that `refetchStaleBill` always refetches, because a settlement that was agreed by phone
// doesn't change the bill. The refetch only sends requests if the bill is overdue.
firstBillQueries.push(lateBillHelp);
