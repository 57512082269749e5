import { refetchBill } from '../../cardBill/refetchBill';
import { invalidatePoints } from '../points/summaries';

/** A reward tells of a purchase of which the app knew nothing: it has changed what the card owes, and the points. */
export function noticePurchase(): void {
  invalidatePoints();
  refetchBill();
}
