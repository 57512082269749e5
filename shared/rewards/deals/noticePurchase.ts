import { refetchBill } from '../../cardBill/refetchBill';
import { invalidatePoints } from '../points/summaries';

/**
 * Refetches the reward points and the card's bill. Call this function when a reward arrives, because a new reward means
 * that the customer has bought something.
 */
export function noticePurchase(): void {
  invalidatePoints();
  refetchBill();
}
