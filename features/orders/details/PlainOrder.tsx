import { type Order, statusTextOf } from '../../../shared/orders/Order';
import { OrderStatus } from '../../../shared/orders/OrderStatus';
import { StoreCard } from '../../../shared/store/StoreCard';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';
import { OutcomeCard } from '../OutcomeCard';
import { orderStatusOf } from '../outcomes';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { PaymentDetailsList } from './PaymentDetailsList';
import { purchasedAt } from './writeAboutOrder';

/** The company's own word; without one its stage tells. */
function statusOf(order: Order) {
  const told = statusTextOf(order);
  return told === OrderStatus.STATUS.DEFAULT ? orderStatusOf(order) : told;
}

/** An order with nothing to use: a merchant's subscription. */
export const PlainOrder = (page: OrderPageProps) => (
  <OrderPage {...page} title="Order Details" service="STORE" pageName="VoucherOrderDetails">
    {(order) => (
      <>
        <OutcomeCard
          status={statusOf(order)}
          subject={<MoneyComp amount={order.netAmount ?? '₹ –'} size="xxl" />}
        />
        <StoreCard>
          <VynText size="s" fontStyle="bold" textAlign="left">
            {order.itemName ?? 'Your order'}
          </VynText>
          <PaymentDetailsList
            data={[
              { title: 'Order Id', value: order.orderNo },
              { title: 'Purchased on', value: purchasedAt(order) },
            ]}
          />
        </StoreCard>
        <OrderActions order={order} service="STORE" productType="Subscription" />
      </>
    )}
  </OrderPage>
);
