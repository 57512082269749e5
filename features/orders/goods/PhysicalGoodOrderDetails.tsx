/*
 * Shows the page of a physical order from two sources: the order, which OrderPage passes to the
 * render functions, and the shipment, which is queried here by order number. The order's state is
 * checked first, and only "ORDER_SUCCESS" leads to the shipment. Then the newest delivery step
 * chooses between the rating box and the list of steps. The shipment is requested before the
 * order's state is known, because hooks can't wait for the render function.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { orderStates, stateByStage } from '../../../shared/orders/orderStates';
import { VynButton } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { OrderActions } from '../details/OrderActions';
import { OrderPage, type OrderPageProps } from '../details/OrderPage';
import { OutcomeCard } from '../OutcomeCard';
import { OrderStatusContainer } from './OrderStatusContainer';
import { PhysicalGoodOrderNo } from './PhysicalGoodOrderNo';
import { PhysicalOrderPaymentDetails } from './PhysicalOrderPaymentDetails';
import { RatingBox } from './RatingBox';
import { shipments } from './shipments';

export function PhysicalGoodOrderDetails({ orderNo, onBack }: OrderPageProps) {
  const navigation = useNavigation();
  // `shipments` is memoized, so the same order number gives the same query object on each render.
  // The effect below depends on that: a new object each time would make it refetch after every
  // render.
  const query = shipments(orderNo);
  // The page counts as loading only while there is no shipment yet, so a refetch doesn't hide
  // details that are already on screen.
  const { data: shipment, isLoading, hasFailed } = query.useData();
  // Refetches when the page opens and when the order number changes. `void` keeps the promise from
  // being returned to React, which expects a cleanup function or nothing. The empty catch prevents
  // an unhandled rejection; the page takes failures from `hasFailed`.
  useEffect(() => void query.refetch().catch(() => {}), [query]);
  // False while the shipment is missing or has no steps. A "complete" that is followed by another
  // status also gives false, so the steps are shown instead of the rating box.
  const isDelivered = shipment?.history.at(-1)?.status === 'complete';
  return (
    <OrderPage
      orderNo={orderNo}
      onBack={onBack}
      title="Your Order"
      service="PHYSICAL_GOODS"
      pageName="PhysicalOrderDetails"
      isLoading={isLoading && !shipment}
      footer={({ itemNo, ...order }) =>
        itemNo !== undefined &&
        orderStates[stateByStage(order)].means === 'not bought' && (
          <VynButton
            text="Try Again"
            onPress={() => navigation.navigate('PhysicalGoodDetails', { itemNo })}
          />
        )
      }
    >
      {(order) => (
        <>
          <PhysicalGoodOrderNo orderDetails={order} />
          {stateByStage(order) === 'ORDER_SUCCESS' ? (
            <QueryContent
              what="your parcel’s status"
              hasFailed={hasFailed}
              onRetry={query.fetchIfNeeded}
              placeholder={null}
            >
              {shipment &&
                (isDelivered ? <RatingBox /> : <OrderStatusContainer order={order} shipment={shipment} />)}
            </QueryContent>
          ) : (
            // If the order wasn't successful, shows the payment status instead of the delivery status.
            <OutcomeCard state={stateByStage(order)} />
          )}
          <PhysicalOrderPaymentDetails orderDetails={order} />
          <OrderActions order={order} service="PHYSICAL_GOODS" productType={order.itemName ?? 'order'} />
        </>
      )}
    </OrderPage>
  );
}
