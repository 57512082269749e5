import { useEffect } from 'react';
import type { Order } from '../../../shared/orders/Order';
import { Reading } from '../../../ui/placeholders/Reading';
import { OrderActions } from '../details/OrderActions';
import { OrderPage, type OrderPageProps } from '../details/OrderPage';
import { OrderStatusContainer } from './OrderStatusContainer';
import { PhysicalGoodOrderNo } from './PhysicalGoodOrderNo';
import { PhysicalOrderPaymentDetails } from './PhysicalOrderPaymentDetails';
import { RatingBox } from './RatingBox';
import { shipments } from './shipments';

/** Only what was bought is sent. */
const isBought = ({ stage, status }: Order) => stage === 'PURCHASED' && status === 'SUCCESS';

/** Something that a courier brings: where it is, where it goes, and what it cost. */
export function PhysicalGoodOrderDetails({ orderNo, onBack }: OrderPageProps) {
  const reading = shipments(orderNo);
  const { data: shipment, isLoading, hasFailed } = reading.use();
  useEffect(() => void reading.readAgain().catch(() => {}), [reading]);
  const isDelivered = shipment?.history.at(-1)?.status === 'complete';
  return (
    <OrderPage
      orderNo={orderNo}
      onBack={onBack}
      title="Your Order"
      service="PHYSICAL_GOODS"
      pageName="PhysicalOrderDetails"
      isLoading={isLoading && !shipment}
    >
      {(order) => (
        <>
          <PhysicalGoodOrderNo orderDetails={order} />
          {isBought(order) && (
            <Reading
              what="where your parcel is"
              hasFailed={hasFailed}
              onRetry={reading.refresh}
              placeholder={null}
            >
              {shipment &&
                (isDelivered ? <RatingBox /> : <OrderStatusContainer order={order} shipment={shipment} />)}
            </Reading>
          )}
          <PhysicalOrderPaymentDetails orderDetails={order} />
          <OrderActions order={order} service="PHYSICAL_GOODS" productType={order.itemName ?? 'order'} />
        </>
      )}
    </OrderPage>
  );
}
