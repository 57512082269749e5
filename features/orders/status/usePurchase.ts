import { useEffect } from 'react';
import { textAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { OrderStatus, type OrderStatusText } from '../../../shared/orders/OrderStatus';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { successDetails } from '../details/orderDetails';
import type { PaidPurchase } from '../PaidPurchase';

const { STATUS } = OrderStatus;

const refunds: Readonly<Record<string, OrderStatusText>> = {
  SUCCESS: STATUS.REFUND_SUCCESS,
  FAIL: STATUS.REFUND_FAIL,
  PENDING: STATUS.REFUND_PENDING,
};

/** What became of a payment, by the company's last word on its order. */
function orderStatusOf({ stage, status, ...order }: PaidPurchase['orderData']): OrderStatusText {
  // Where money goes back, whoever has paid wants to know how far it is.
  if (stage === 'REFUND' && Object.hasOwn(refunds, status)) return refunds[status];
  const reached = OrderStatus.afterOrder(stage, status);
  const isGift = reached === STATUS.ORDER_SUCCESS && textAt('tags', order) === STATUS.GIFTED;
  return isGift ? STATUS.GIFTED : reached;
}

/**
 * A purchase whose payment has ended, for the page that says so. What was bought comes as soon as it is there; where it
 * can't be read, it is paid all the same.
 */
export function usePurchase({ orderData }: PaidPurchase, service: 'STORE' | 'FACILITIES', pageName: string) {
  const status = orderStatusOf(orderData);
  const isSuccess = OrderStatus.getSuccessStatus().includes(status);
  const reading = successDetails({ orderNo: orderData.orderNo, service });
  const { data: details, hasFailed } = reading.use();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // Told once for each order.
  useEffect(() => {
    VynStoreEvent.purchaseStatusEvent(orderData);
    if (isSuccess) reading.refresh();
  }, [reading]);
  return { status, details, isLoading: isSuccess && !details && !hasFailed };
}
