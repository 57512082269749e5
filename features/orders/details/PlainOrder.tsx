import { statusTextOf } from '../../../shared/orders/Order';
import { StoreCard } from '../../../shared/store/StoreCard';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';
import { outcomeOf } from '../outcomes';
import { OrderActions } from './OrderActions';
import { OrderPage, type OrderPageProps } from './OrderPage';
import { PaymentDetailsList } from './PaymentDetailsList';
import { purchasedAt } from './writeAboutOrder';

/** An order with nothing to use: a merchant's subscription. */
export const PlainOrder = (page: OrderPageProps) => (
  <OrderPage {...page} title="Order Details" service="STORE" pageName="VoucherOrderDetails">
    {(order) => {
      const { title, description, isGood } = outcomeOf(statusTextOf(order));
      return (
        <>
          <StoreCard>
            <Message
              picture={<StatusMark isGood={isGood} size={64} />}
              title={title}
              subject={<MoneyComp amount={order.netAmount ?? '₹ –'} size="xxl" />}
              paragraphs={isGood ? [] : description}
            />
          </StoreCard>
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
      );
    }}
  </OrderPage>
);
