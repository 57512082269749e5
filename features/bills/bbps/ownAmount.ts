import type { Biller, FetchedBill } from '../../../shared/bills/Bill';

/** For a biller that sends no bill: the customer says how much, within its bounds. */
export const ownAmount = (
  { billerId, billerName }: Biller,
  { minAmount, maxAmount }: Pick<FetchedBill, 'minAmount' | 'maxAmount'>,
): FetchedBill => ({
  billFetchInfo: { amount: '0', billerId, billerName },
  details: {},
  minAmount,
  maxAmount,
});
