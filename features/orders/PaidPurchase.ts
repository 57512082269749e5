import type { OrderStatusRecord } from '../../shared/store/payment/getStatus';
import type { StoreItem } from '../../shared/store/products/StoreItem';

/** After the payment of a gift card or plan, the order status page gets this data. */
export interface PaidPurchase {
  /** Latest status of the order in the backend. */
  orderData: OrderStatusRecord;
  productDetails: Pick<StoreItem, 'name' | 'iconUrl'> & { label?: string };
}
