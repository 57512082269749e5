import { transactionStates } from '../../../shared/bills/transactionStates';
import { type Order, statusOf } from '../../../shared/orders/Order';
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

function outcomeOfOrder(order: Order): ReturnType<typeof outcomeOf> {
  const { billHistoryDetails, stage, status } = order;
  const state = billHistoryDetails && transactionStates(billHistoryDetails.subCategory)[`${stage}_${status}`];
  if (!state) return outcomeOf(statusOf(order));
  const { description, noteDescription, tone } = state;
  return {
    title: description,
    description: noteDescription ? [noteDescription] : [],
    isGood: tone === 'open' ? null : tone === 'good',
  };
}

interface PlainOrderProps extends OrderPageProps {
  service: 'STORE' | 'BILL';
  /** For the letter to the support. */
  productType: string;
}

/** An order with nothing to use: a bill, a recharge, a merchant's subscription. */
export const PlainOrder = ({ service, productType, ...page }: PlainOrderProps) => (
  <OrderPage {...page} title="Order Details" service={service} pageName="VoucherOrderDetails">
    {(order) => {
      const { title, description, isGood } = outcomeOfOrder(order);
      const { name, billerName, mobileNumber, identifier } = order.billHistoryDetails ?? {};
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
              {billerName ?? order.itemName ?? name ?? 'Your order'}
            </VynText>
            <PaymentDetailsList
              data={[
                { title: 'Name', value: name },
                { title: 'Number', value: mobileNumber ?? identifier },
                { title: 'Order Id', value: order.orderNo },
                { title: 'Purchased on', value: purchasedAt(order) },
              ]}
            />
          </StoreCard>
          <OrderActions order={order} service={service} productType={productType} />
        </>
      );
    }}
  </OrderPage>
);
