import { renew, renewAged } from '../../core/requests/renew';
import { billReadings } from './billReadings';

/** The same as `markBillPaid` for a customer who may look at what is owed already. */
export const refreshBill = (): void => renew(billReadings);

/**
 * For pages that show it, and an app that comes back to the front: money also moves in shops, at the bank and on other
 * phones.
 */
export const refreshAgedBill = (): void => renewAged(billReadings);
