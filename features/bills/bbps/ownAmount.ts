import type { Biller, FetchedBill } from '../../../shared/bills/Bill';

/**
 * Creates a bill for a biller that sends no bills. The customer types the amount, between the biller's minimum and
 * maximum.
 */
export const ownAmount = (
  { billerId, billerName }: Biller,
  { minAmount, maxAmount }: Pick<FetchedBill, 'minAmount' | 'maxAmount'>,
): FetchedBill => ({
  billFetchInfo: { amount: '0', billerId, billerName },
  details: {},
  minAmount,
  maxAmount,
});
