import { stateByTagOrStage } from '../../../shared/orders/orderStates';
import { StoreCard } from '../../../shared/store/StoreCard';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';
import { OutcomeCard } from '../OutcomeCard';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { PaymentDetailsList } from './PaymentDetailsList';
import { purchasedAt } from './writeAboutOrder';

/**
 * Page of an order for a merchant's subscription. Unlike gift cards and plans, these orders have no code or membership.
 */
export const PlainOrder = (page: OrderPageProps) => (
  <OrderPage {...page} title="Order Details" service="STORE" pageName="VoucherOrderDetails">
    {(order) => (
      <>
        <OutcomeCard
          state={stateByTagOrStage(order)}
          subject={<MoneyComp amount={order.netAmount ?? '₹ –'} size="xxl" />}
        />
        <StoreCard>
          <VynText size="s" fontStyle="bold" textAlign="left">
            {order.itemName ?? 'Your order'}
          </VynText>
          <PaymentDetailsList
            data={[
              { title: 'Order ID', value: order.orderNo },
              { title: 'Purchased on', value: purchasedAt(order) },
            ]}
          />
        </StoreCard>
        <OrderActions order={order} service="STORE" productType="Subscription" />
      </>
    )}
  </OrderPage>
);
