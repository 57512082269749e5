import type { OrderStatusRecord } from '../../shared/store/payment/getStatus';
import type { StoreItem } from '../../shared/store/products/StoreItem';

/** What the page that sells something hands to the page that says what became of it. */
export interface PaidPurchase {
  /** The backend's last word on the order, as the payment has told it. */
  orderData: OrderStatusRecord;
  productDetails: Pick<StoreItem, 'name' | 'iconUrl'> & { label?: string };
}
