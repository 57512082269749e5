import { refetchQueries, refetchStaleQueries } from '../../core/requests/refetchQueries';
import { billQueries, firstBillQueries } from './billQueries';

/** The same as `invalidateBill` for a customer who may look at what is owed already. */
export const refetchBill = (): void => refetchQueries(billQueries);

/**
 * For pages that show it, and an app that comes back to the front: money also moves in shops, at the bank and on other
 * phones.
 */
export const refetchStaleBill = (): void => {
  refetchStaleQueries(billQueries, firstBillQueries);
};
