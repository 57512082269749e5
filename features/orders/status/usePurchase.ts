import { useEffect } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { stateByStage } from '../../../shared/orders/orderStates';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { successDetails } from '../details/orderDetails';
import type { PaidPurchase } from '../PaidPurchase';

/**
 * A purchase whose payment has ended, for the page that says so. What was bought comes as soon as it is there; where it
 * can't be read, it is paid all the same.
 */
export function usePurchase({ orderData }: PaidPurchase, service: 'STORE' | 'FACILITIES', pageName: string) {
  const state = stateByStage(orderData);
  const isSuccess = state === 'ORDER_SUCCESS';
  const query = successDetails({ orderNo: orderData.orderNo, service });
  const { data: details, hasFailed } = query.use();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // Told once for each order.
  useEffect(() => VynStoreEvent.purchaseStatusEvent(orderData), [query]);
  useEffect(() => {
    if (isSuccess) query.fetchIfNeeded();
  }, [query, isSuccess]);
  return { state, details, isLoading: isSuccess && !details && !hasFailed };
}
