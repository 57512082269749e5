import type { Biller, FetchedBill } from '../../../shared/bills/Bill';

/** For a biller that sends no bill: the customer says how much. */
export const ownAmount = (
  { billerId, billerName }: Biller,
  rule: Pick<FetchedBill, 'amountExactness' | 'minAmount' | 'maxAmount'>,
): FetchedBill => ({ billFetchInfo: { amount: '0', billerId, billerName }, details: {}, ...rule });
