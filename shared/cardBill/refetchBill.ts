import { refetchQueries, refetchStaleQueries } from '../../core/requests/refetchQueries';
import { billQueries, firstBillQueries } from './billQueries';

/** Like `invalidateBill`, but refetches the data immediately, because the page may be showing the bill. */
export const refetchBill = (): void => refetchQueries(billQueries);

/**
 * Refetches the bill's data if it is out of date. Call this function when a page with the bill opens or the app returns
 * to the foreground, because money also moves in shops, at the bank and on other phones.
 */
export const refetchStaleBill = (): void => {
  refetchStaleQueries(billQueries, firstBillQueries);
};
