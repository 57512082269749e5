import type { Order } from '../../../shared/orders/Order';
import { stateByStage, stateByTag } from '../../../shared/orders/orderStates';
import { StoreCard } from '../../../shared/store/StoreCard';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';
import { OutcomeCard } from '../OutcomeCard';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { PaymentDetailsList } from './PaymentDetailsList';
import { purchasedAt } from './writeAboutOrder';

/** The company's own word; without one its stage tells. */
function stateOf(order: Order) {
  const told = stateByTag(order);
  return told === 'UNKNOWN' ? stateByStage(order) : told;
}

/** An order with nothing to use: a merchant's subscription. */
export const PlainOrder = (page: OrderPageProps) => (
  <OrderPage {...page} title="Order Details" service="STORE" pageName="VoucherOrderDetails">
    {(order) => (
      <>
        <OutcomeCard
          state={stateOf(order)}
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
