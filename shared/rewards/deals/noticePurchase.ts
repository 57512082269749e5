import { refetchBill } from '../../cardBill/refetchBill';
import { invalidatePoints } from '../points/summaries';

/**
 * Refetches the reward points and the card's bill, because a new reward means that the customer has made a purchase.
 */
export function noticePurchase(): void {
  invalidatePoints();
  refetchBill();
}
