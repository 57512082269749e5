import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { stateByStage } from '../../../shared/orders/orderStates';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { successDetails } from '../details/orderDetails';
import type { PaidPurchase } from '../PaidPurchase';

/**
 * Returns the status of a purchase after the payment, and the gift card or plan when it is loaded. The purchase also
 * counts as successful if the gift card or plan can't be loaded.
 */
export function usePurchase({ orderData }: PaidPurchase, service: 'STORE' | 'FACILITIES', pageName: string) {
  const state = stateByStage(orderData);
  const isSuccess = state === 'ORDER_SUCCESS';
  const query = successDetails({ orderNo: orderData.orderNo, service });
  const { data: details, hasFailed } = query.use();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // `query` changes with the order number, so the event is logged once for each order.
  useEffect(() => VynStoreEvent.purchaseStatusEvent(orderData), [query]);
  useEffect(() => {
    if (isSuccess) query.fetchIfNeeded();
  }, [query, isSuccess]);
  return { state, details, isLoading: isSuccess && !details && !hasFailed };
}
