import type { OrderStatusRecord } from '../../shared/store/payment/getStatus';
import type { StoreItem } from '../../shared/store/products/StoreItem';

/** Data that the selling page passes to the order status page. */
export interface PaidPurchase {
  /** Latest status of the order from the backend. */
  orderData: OrderStatusRecord;
  productDetails: Pick<StoreItem, 'name' | 'iconUrl'> & { label?: string };
}
