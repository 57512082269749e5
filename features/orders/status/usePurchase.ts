import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { stateByStage } from '../../../shared/orders/orderStates';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { successDetails } from '../details/orderDetails';
import type { PaidPurchase } from '../PaidPurchase';

/**
 * Returns the status of a purchase after the payment. If the payment was successful, also loads the gift card or plan
 * that the customer has bought. An error while loading leaves `details` undefined and doesn't change the status.
 */
export function usePurchase({ orderData }: PaidPurchase, service: 'STORE' | 'FACILITIES', pageName: string) {
  const state = stateByStage(orderData);
  const isSuccess = state === 'ORDER_SUCCESS';
  const query = successDetails({ orderNo: orderData.orderNo, service });
  const { data: details, hasFailed } = query.useData();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // `query` changes with the order number, so the event is logged once for each order.
  useEffect(() => VynStoreEvent.purchaseStatusEvent(orderData), [query]);
  useEffect(() => {
    if (isSuccess) query.fetchIfNeeded();
  }, [query, isSuccess]);
  return { state, details, isLoading: isSuccess && !details && !hasFailed };
}
