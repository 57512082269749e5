import { refetchQueries, refetchStaleQueries } from '../../core/requests/refetchQueries';
import { billQueries, firstBillQueries } from './billQueries';

/** Like `invalidateBill`, but refetches the data immediately, because the page may be showing the bill. */
export const refetchBill = (): void => refetchQueries(billQueries);

/**
 * Refetches the bill's data if it is out of date. Call this function when a page with the bill opens or the app returns
 * to the foreground, because purchases and payments outside the app also change the bill.
 */
export const refetchStaleBill = (): void => {
  refetchStaleQueries(billQueries, firstBillQueries);
};
