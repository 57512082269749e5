import type { OrderStatusRecord } from '../../shared/store/payment/getStatus';
import type { StoreItem } from '../../shared/store/products/StoreItem';

/** Data for the page that shows the order status after the payment of a gift card or plan. */
export interface PaidPurchase {
  /** Latest status of the order in the backend. */
  orderData: OrderStatusRecord;
  productDetails: Pick<StoreItem, 'name' | 'iconUrl'> & { label?: string };
}
