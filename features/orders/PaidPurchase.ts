import type { OrderStatusRecord } from '../../shared/store/payment/getStatus';
import type { StoreItem } from '../../shared/store/products/StoreItem';

/** Purchase that the page where the customer paid passes to the order status page. */
export interface PaidPurchase {
  /** Latest status of the order in the backend. */
  orderData: OrderStatusRecord;
  productDetails: Pick<StoreItem, 'name' | 'iconUrl'> & { label?: string };
}
